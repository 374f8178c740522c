import type { AIoTManagerModule } from "../host/AIoTManager";
import type { PlainCallback, YesCallback } from "../host/hostModule";
import { NetworkManager } from "../host/NetworkManager";
import { requestCamera } from "../phone/cameraRequest";
import { isAndroid } from "../phone/device";
import { requestStorage } from "../phone/photos";
import { systemAlert } from "./dialogs/SystemAlert";
import { fromHost } from "./Requests";

/** When it opens. After "later" the resident taps once more, after "never" only the phone's settings help. */
type Opening = "now" | "later" | "never";

/** What a resident allows the app, by the operations of the host that the screen asks. */
export interface Permission {
  /** An iPhone's host asks the resident if need be, which the phone does only once. */
  isGranted(): Promise<boolean>;
  /** Android's own question. */
  request(): Promise<Opening>;
  /** Asks for it over the way to the settings. */
  readonly text: string;
  host: Pick<AIoTManagerModule, "gotoSysSettingActivity">;
  /** Where the resident is led when nobody could be asked; to the phone's settings unless told otherwise. */
  openAppSettings?(): void;
}

/** Whether the camera or the album may open now. After a final refusal the resident is led to the phone's settings. */
export async function mayUse(permission: Permission): Promise<boolean> {
  const { text, host, openAppSettings } = permission;
  let openSettings = () => host.gotoSysSettingActivity();
  let opening: Opening = "never";
  try {
    if (await permission.isGranted()) return true;
    if (isAndroid()) opening = await permission.request();
  } catch {
    openSettings = openAppSettings ?? openSettings;
  }
  if (opening === "never") {
    const confirm = { text: "确认", onPress: openSettings };
    systemAlert({ title: "提示", message: text, buttons: [{ text: "取消" }, confirm] });
  }
  return opening === "now";
}

/** The camera for codes. Either smart home asks the module of the host that is its own. */
export const scanner = (host: CameraHost): Permission => ({
  isGranted: () => (isAndroid() ? hasCamera(host) : isOne(answer => host.getCameraPermissions(answer))),
  request: () => requestCameraOf(host),
  text: "请授予相机权限，否则无法扫码添加设备。现在授权？",
  host,
});

/** The camera for photos. */
export const camera: Permission = {
  isGranted: () => isOne(answer => NetworkManager.isOpenCameraPermission(answer)),
  request: () => requestCameraOf(NetworkManager),
  text: "请授予相机权限，否则无法添加图片和拍照功能。现在授权？",
  host: NetworkManager,
};

/** The same for forms that ask the host about Android's camera by the permission's name. */
export const namedCamera: Permission = {
  ...camera,
  isGranted: () => (isAndroid() ? hasCamera(NetworkManager) : camera.isGranted()),
};

export const album: Permission = {
  isGranted: () => isOne(answer => NetworkManager.isOpenPhotoPermission(answer)),
  request: async () => ((await requestStorage()) === "granted" ? "later" : "never"),
  get text() {
    return `请授予${isAndroid() ? "存储" : "照片"}权限，否则无法添加相片。现在授权？`;
  },
  host: NetworkManager,
};

type CameraHost = Pick<
  AIoTManagerModule,
  "getCameraPermissions" | "hasCameraPermission" | "ensureRequestCameraPermission" | "gotoSysSettingActivity"
>;

const CAMERA = "android.permission.CAMERA";

const hasCamera = (host: CameraHost) => isYes(answer => host.hasCameraPermission(CAMERA, answer));

async function requestCameraOf(host: CameraHost): Promise<Opening> {
  const decision = await requestCamera();
  if (decision === "denied") return "later";
  const opens =
    decision === "granted" && (await isYes(answer => host.ensureRequestCameraPermission(CAMERA, answer)));
  return opens ? "now" : "never";
}

/** The resident may take their time to answer. */
async function isOne(ask: (answer: PlainCallback) => void): Promise<boolean> {
  const { result } = await fromHost(ask, { as: "text", limit: Number.POSITIVE_INFINITY });
  return String(result) === "1";
}

async function isYes(ask: (answer: YesCallback) => void): Promise<boolean> {
  const { unheard, result } = await fromHost(ask, { as: "value" });
  if (unheard) throw new Error("The host can't be asked");
  return Boolean(result);
}
