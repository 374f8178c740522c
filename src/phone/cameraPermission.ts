import { AIoTManager, type AIoTManagerModule } from "../host/AIoTManager";
import { requestCamera } from "./cameraRequest";
import { isAndroid } from "./device";

/** After "never" the phone asks no more: only its settings help. */
export type CameraPermission = "granted" | "refused" | "never";

const CAMERA = "android.permission.CAMERA";

/** A module of the host that knows of the camera's permission. */
type CameraHost = Pick<
  AIoTManagerModule,
  "getCameraPermissions" | "hasCameraPermission" | "ensureRequestCameraPermission"
>;

/** Whether the camera may be used. The resident is asked where the phone still does so. */
export async function cameraPermission(host: CameraHost = AIoTManager): Promise<CameraPermission> {
  try {
    return isAndroid() ? await askAndroid(host) : await askIphone(host);
  } catch {
    return isAndroid() ? "never" : "refused";
  }
}

async function askAndroid(host: CameraHost): Promise<CameraPermission> {
  if (await told(answer => host.hasCameraPermission(CAMERA, answer))) return "granted";
  const decision = await requestCamera();
  if (decision === "denied") return "refused";
  const opens =
    decision === "granted" && (await told(answer => host.ensureRequestCameraPermission(CAMERA, answer)));
  return opens ? "granted" : "never";
}

const askIphone = (host: CameraHost): Promise<CameraPermission> =>
  new Promise(resolve =>
    host.getCameraPermissions((error, result) => resolve(!error && result === "1" ? "granted" : "refused")),
  );

const told = (ask: (answer: (yes: boolean) => void) => void): Promise<boolean> => new Promise(ask);
