/*
 * Finds out whether a photo source may be used: Android's camera is asked for here, and the rest
 * is left to `mayOpen`. The host is asked first, and the phone's own request comes only if the
 * host has no permission yet. A grant counts once the host confirms it too.
 */
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import { mayOpen, PhotoSource } from "../../../common/photos/photoPermission";
import { fromHost } from "../../../common/Requests";
import { NetworkManager } from "../../../host/NetworkManager";
import { requestCamera } from "../../../phone/cameraRequest";
import { isAndroid } from "../../../phone/device";

const CAMERA = "android.permission.CAMERA";

/** Whether the camera or the album may open. Where only Android's settings help, the resident is led there. */
export async function mayAttach(source: PhotoSource): Promise<boolean> {
  if (source === PhotoSource.album || !isAndroid()) return mayOpen(source);
  if (await told(answer => NetworkManager.hasCameraPermission(CAMERA, answer))) return true;
  // A request that fails is treated like a lasting refusal, so it ends in the way to the settings
  // and not in an error.
  const decision = await requestCamera().catch(() => "never_ask_again");
  // After a plain refusal the next attempt can ask again, so the settings aren't offered.
  if (decision === "denied") return false;
  const opens =
    decision === "granted" &&
    (await told(answer => NetworkManager.ensureRequestCameraPermission(CAMERA, answer)));
  if (!opens) offerSettings();
  return opens;
}

async function told(ask: (answer: (yes: boolean) => void) => void): Promise<boolean> {
  const { result } = await fromHost(ask, { as: "value", limit: Number.POSITIVE_INFINITY });
  // A missing or failed answer counts as no.
  return result === true;
}

const offerSettings = (): void =>
  systemAlert({
    title: "提示",
    message: "请授予相机权限，否则无法扫码添加设备。现在授权？",
    buttons: [{ text: "取消" }, { text: "确认", onPress: () => NetworkManager.gotoSysSettingActivity() }],
  });
