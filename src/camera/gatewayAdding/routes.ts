import type { RouteTable } from "../../common/RouteTable";
import { XMAddCameraPage } from "./XMAddCameraPage";
import { XMAddCameraResultPage } from "./XMAddCameraResultPage";
import { XMConnectCamera } from "./XMConnectCamera";
import { XMSetPasswordPage } from "./XMSetPasswordPage";

const added = () => ({ sn: "c5d20a17", name: "客厅摄像机", deviceNo: "c5d20a17" });

export const gatewayAddingRoutes = {
  XMAddCameraPage: { screen: () => XMAddCameraPage },
  XMConnectCamera: { screen: () => XMConnectCamera },
  XMSetPasswordPage: { screen: () => XMSetPasswordPage, example: added },
  XMAddCameraResultPage: { screen: () => XMAddCameraResultPage, example: added },
} satisfies RouteTable;
