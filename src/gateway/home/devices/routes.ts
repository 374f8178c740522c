import type { RouteTable } from "../../../common/RouteTable";
import type { FeebiDevice } from "../base/records";
import { FeebiModifyDeviceInfo } from "./info/FeebiModifyDeviceInfo";
import { FeebiDeviceManagePage } from "./list/FeebiDeviceManagePage";

const device: FeebiDevice = { deviceName: "单元门铃", deviceNo: "80012340", deviceType: 999, srcType: 3 };

export const deviceRoutes = {
  FeebiDeviceManagePage: { screen: () => FeebiDeviceManagePage, title: "设备管理" },
  FeebiModifyDeviceInfo: {
    screen: () => FeebiModifyDeviceInfo,
    title: "修改设备信息",
    example: () => ({ device: { ...device } }),
  },
} satisfies RouteTable;
