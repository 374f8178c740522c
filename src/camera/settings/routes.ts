import type { RouteTable } from "../../common/RouteTable";
import { XMDeviceInfoPage } from "./XMDeviceInfoPage";
import { XMModifyCameraInfo } from "./XMModifyCameraInfo";
import { XMPasswordManage } from "./XMPasswordManage";

const camera = () => ({ sn: "c5d20a17", deviceName: "客厅摄像机", deviceNo: "c5d20a17" });

export const settingsRoutes = {
  XMModifyCameraInfo: { screen: () => XMModifyCameraInfo, example: camera },
  XMPasswordManage: { screen: () => XMPasswordManage, example: camera },
  XMDeviceInfoPage: { screen: () => XMDeviceInfoPage },
} satisfies RouteTable;
