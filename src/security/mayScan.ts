import { offerSettings } from "../common/photos/photoPermission";
import { NetworkManager } from "../host/NetworkManager";
import { cameraPermission } from "../phone/cameraPermission";

/** Whether the camera may read a terminal's code. Where only Android's settings help, the resident is led there. */
export async function mayScan(): Promise<boolean> {
  const permission = await cameraPermission(NetworkManager);
  if (permission === "never") offerSettings("请授予相机权限，否则无法扫码添加设备。现在授权？");
  return permission === "granted";
}
