/*
 * Registers the lock's main screen. `screen` is a function, so the page class is read when it is
 * called and not while the modules load.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { AIoTWifiLockDetailPage } from "./AIoTWifiLockDetailPage";

export const wifiLockRoutes = {
  AIoTWifiLockDetailPage: {
    screen: () => AIoTWifiLockDetailPage,
    title: "门锁详情",
    example: () => ({
      device: {
        deviceId: "wifi-lock",
        deviceName: "后门智能锁",
        deviceType: AIoTDeviceType.ID_DOOR_LOCK,
      },
    }),
  },
} satisfies RouteTable;
