import { NetworkManager } from "../../host/NetworkManager";
import { isAndroid } from "../../phone/device";
import { requestStorage } from "../../phone/photos";
import { systemAlert } from "../dialogs/SystemAlert";
import { fromHost } from "../Requests";

/** Where a photo comes from, by its place in the sheet that asks. */
export const PhotoSource = { camera: 0, album: 1 } as const;
export type PhotoSource = (typeof PhotoSource)[keyof typeof PhotoSource];

/** What the host says of the permission, after asking the resident if need be. */
export async function photoPermission(source: PhotoSource): Promise<"granted" | "refused" | "unknown"> {
  const { error, result } = await fromHost(
    answer =>
      source === PhotoSource.camera
        ? NetworkManager.isOpenCameraPermission(answer)
        : NetworkManager.isOpenPhotoPermission(answer),
    { as: "text", limit: Number.POSITIVE_INFINITY },
  );
  if (error) return "unknown";
  return String(result) === "1" ? "granted" : "refused";
}

/**
 * Whether the camera or the album may open now. Where only Android's settings help, the resident is led there. Who agrees
 * to Android's question about the storage taps once more, or with `atOnce` gets the album right away.
 */
export async function mayOpen(source: PhotoSource, atOnce = false): Promise<boolean> {
  const permission = await photoPermission(source);
  if (permission === "refused" && source === PhotoSource.album && isAndroid())
    return (await askForStorage()) && atOnce;
  return permission === "granted";
}

async function askForStorage(): Promise<boolean> {
  const decision = await requestStorage().catch(() => "denied");
  if (decision !== "granted") offerSettings("请授予存储权限，否则无法添加相片。现在授权？");
  return decision === "granted";
}

/** Asks the resident for a permission that only the phone's settings can give. */
export const offerSettings = (message: string): void =>
  systemAlert({
    title: "提示",
    message,
    buttons: [{ text: "取消" }, { text: "确认", onPress: () => NetworkManager.gotoSysSettingActivity() }],
  });
