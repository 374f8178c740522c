import type { RouteTable } from "../../common/RouteTable";
import { XMAddCameraPage } from "./XMAddCameraPage";
import { XMAddCameraResultPage } from "./XMAddCameraResultPage";
import { XMConnectCamera } from "./XMConnectCamera";
import { XMSetPasswordPage } from "./XMSetPasswordPage";

const added = () => ({ sn: "c5d20a17", name: "客厅摄像机", deviceNo: "c5d20a17" });

export const gatewayAddingRoutes = {
  XMAddCameraPage: { screen: () => XMAddCameraPage, title: "添加网络摄像机" },
  XMConnectCamera: { screen: () => XMConnectCamera, title: "连接无线网络" },
  XMSetPasswordPage: { screen: () => XMSetPasswordPage, title: "设置密码", example: added },
  XMAddCameraResultPage: { screen: () => XMAddCameraResultPage, title: "添加摄像机", example: added },
} satisfies RouteTable;
