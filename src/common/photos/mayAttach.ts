import { NetworkManager } from "../../host/NetworkManager";
import { requestCamera } from "../../phone/cameraRequest";
import { isAndroid } from "../../phone/device";
import { fromHost } from "../Requests";
import { mayOpen, offerSettings, PhotoSource } from "./photoPermission";

const CAMERA = "android.permission.CAMERA";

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
  if (await told(answer => NetworkManager.hasCameraPermission(CAMERA, answer))) return true;
  const decision = await requestCamera().catch(() => "never_ask_again");
  if (decision === "denied") return false;
  const opens =
    decision === "granted" &&
    (await told(answer => NetworkManager.ensureRequestCameraPermission(CAMERA, answer)));
  if (!opens) offerSettings(cameraText);
  return opens;
}

async function told(ask: (answer: (yes: boolean) => void) => void): Promise<boolean> {
  const { result } = await fromHost(ask, { as: "value", limit: Number.POSITIVE_INFINITY });
  return result === true;
}
