/*
 * Maps the route name of the alarm log to its screen, title and sample parameters, ready to be
 * spread.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTWifiLockAlarmLogListPage } from "./AIoTWifiLockAlarmLogListPage";

export const recordsRoutes = {
  AIoTWifiLockAlarmLogListPage: {
    screen: () => AIoTWifiLockAlarmLogListPage,
    title: "报警记录",
    example: () => ({ deviceAlarmInfo: { deviceId: "wifi-lock", automaticName: "开锁记录" }, isPush: false }),
  },
} satisfies RouteTable;
