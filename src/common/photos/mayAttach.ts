import { NetworkManager } from "../../host/NetworkManager";
import { cameraPermission } from "../../phone/cameraPermission";
import { isAndroid } from "../../phone/device";
import { mayOpen, offerSettings, PhotoSource } from "./photoPermission";

interface Rules {
  /** Asks for the camera where only the settings help. */
  cameraText?: string;
  /** The album opens right after Android's question, without another tap. */
  albumAtOnce?: boolean;
}

/**
 * Whether the camera or the album may open, for forms that make sure of Android's camera. Where only the settings help,
 * the resident is led there.
 */
export async function mayAttach(source: PhotoSource, rules: Rules = {}): Promise<boolean> {
  const { cameraText = "请授予相机权限，否则无法扫码添加设备。现在授权？", albumAtOnce } = rules;
  if (source === PhotoSource.album || !isAndroid()) return mayOpen(source, albumAtOnce);
  const permission = await cameraPermission(NetworkManager);
  if (permission === "never") offerSettings(cameraText);
  return permission === "granted";
}
