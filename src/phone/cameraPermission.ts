import { AIoTManager } from "../host/AIoTManager";
import { requestCamera } from "./cameraRequest";
import { isAndroid } from "./device";

/** After "never" the phone asks no more: only its settings help. */
export type CameraPermission = "granted" | "refused" | "never";

const CAMERA = "android.permission.CAMERA";

/** Whether the camera may be used. The resident is asked where the phone still does so. */
export async function cameraPermission(): Promise<CameraPermission> {
  try {
    return isAndroid() ? await askAndroid() : await askIphone();
  } catch {
    return isAndroid() ? "never" : "refused";
  }
}

async function askAndroid(): Promise<CameraPermission> {
  if (await told(answer => AIoTManager.hasCameraPermission(CAMERA, answer))) return "granted";
  const decision = await requestCamera();
  if (decision === "denied") return "refused";
  const opens =
    decision === "granted" &&
    (await told(answer => AIoTManager.ensureRequestCameraPermission(CAMERA, answer)));
  return opens ? "granted" : "never";
}

const askIphone = (): Promise<CameraPermission> =>
  new Promise(resolve =>
    AIoTManager.getCameraPermissions((error, result) =>
      resolve(!error && result === "1" ? "granted" : "refused"),
    ),
  );

const told = (ask: (answer: (yes: boolean) => void) => void): Promise<boolean> => new Promise(ask);
