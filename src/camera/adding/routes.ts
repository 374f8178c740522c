import type { RouteTable } from "../../common/RouteTable";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { AIoTCatEyePage } from "./AIoTCatEyePage";
import { AIotCatEyeWifiPage } from "./AIotCatEyeWifiPage";
import { AIotXMCameraPage } from "./AIotXMCameraPage";
import { AIotXMDoorBellPage } from "./AIotXMDoorBellPage";

export const addingRoutes = {
  AIoTCatEyePage: { screen: () => AIoTCatEyePage, title: "修改设备信息" },
  AIotXMDoorBellPage: { screen: () => AIotXMDoorBellPage, title: "添加雄迈WIFI可视门铃" },
  AIotXMCameraPage: { screen: () => AIotXMCameraPage, title: "添加WIFI智能摄像头" },
  AIotCatEyeWifiPage: {
    screen: () => AIotCatEyeWifiPage,
    title: "添加雄迈智能设备",
    example: () => ({ xmType: DeviceCategory.CAT_EYE }),
  },
} satisfies RouteTable;
