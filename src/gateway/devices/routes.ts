/*
 * Ties two route names to the device list and to the screen of a single device.
 */
import type { RouteTable } from "../../common/RouteTable";
import type { FeebiDevice } from "../base/records";
import { FeebiModifyDeviceInfo } from "./info/FeebiModifyDeviceInfo";
import { FeebiDeviceManagePage } from "./list/FeebiDeviceManagePage";

const device: FeebiDevice = { deviceName: "单元门铃", deviceNo: "80012340", deviceType: 999, srcType: 3 };

/**
 * `example` gives a copy each time, so changes to it don't reach the constant.
 */
export const deviceRoutes = {
  FeebiDeviceManagePage: { screen: () => FeebiDeviceManagePage },
  FeebiModifyDeviceInfo: { screen: () => FeebiModifyDeviceInfo, example: () => ({ device: { ...device } }) },
} satisfies RouteTable;
