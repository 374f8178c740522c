/*
 * Ties two route names to their screens, titles and sample parameters. `satisfies` checks the
 * table's shape while keeping the exact route names in its type.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTWifiLockSelectValidTimeListPage } from "./AIoTWifiLockSelectValidTimeListPage";
import { AIoTWifiLockTempPassCodeListPage } from "./AIoTWifiLockTempPassCodeListPage";

/**
 * A function, so each call makes a fresh object.
 */
const example = () => ({ deviceId: "wifi-lock" });

export const passwordsRoutes = {
  AIoTWifiLockTempPassCodeListPage: {
    screen: () => AIoTWifiLockTempPassCodeListPage,
    title: "门锁临时密码",
    example,
  },
  AIoTWifiLockSelectValidTimeListPage: {
    screen: () => AIoTWifiLockSelectValidTimeListPage,
    title: "生成临时密码",
    example,
  },
} satisfies RouteTable;
