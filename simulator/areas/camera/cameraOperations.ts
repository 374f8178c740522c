import { XMRequestCode } from "../../../src/host/XMRequestCode";
import type { Camera } from "./Camera";
import type { CameraSdk } from "./CameraSdk";

/** An error that the SDK tells as `desc`. */
export class SdkError extends Error {}

/** What the SDK says of a camera that wants its password. */
const PASSWORD_WANTED = "-11301";

const DONE = { desc: "设置成功" };

type Operation = (camera: Camera, parameters: Record<string, string>, sdk: CameraSdk) => unknown;

/** Those that the camera itself answers, and only to whoever has got its password. */
const ofCamera: Record<string, Operation> = {
  [XMRequestCode.VALIDATE_DEVICE_LOGIN]: () => ({}),
  [XMRequestCode.UPDATE_DEVICEPASSWORD](camera, { oldPsw, newPsw }) {
    if (oldPsw !== camera.password) throw new SdkError("旧密码错误");
    camera.password = newPsw;
    return DONE;
  },
  [XMRequestCode.GET_ADDITIONAL_CONFIGURE]: ({ recording }) => recording,
  [XMRequestCode.ADDITIONAL_CONFIGURE](camera, { Resolution, Quality, FPS, AudioEnable, ...same }) {
    const { record, recordTime, preRecord } = same;
    const named = { resolution: Resolution, quality: Quality, fps: FPS, audioEnable: AudioEnable };
    camera.recording = { ...named, record, recordTime, preRecord };
    return DONE;
  },
  [XMRequestCode.GET_STORAGE_CONFIG]: ({ storage }) => storage,
  [XMRequestCode.CHANGE_RECORD_STYLE](camera, { recordStyle }) {
    camera.recordStyle = recordStyle;
    return DONE;
  },
  [XMRequestCode.FORMAT_STORAGE](camera) {
    if (!camera.card) throw new SdkError("未检测到存储卡");
    camera.format();
    return { desc: "格式化成功" };
  },
  [XMRequestCode.GET_LIGHT_STATE]: ({ light }) => ({ state: light }),
  [XMRequestCode.SET_LIGHT_STATE](camera, { status }) {
    camera.light = status;
    return DONE;
  },
};

/** Those that the account answers, whether the camera can be reached or not. */
const ofAccount: Record<string, Operation> = {
  [XMRequestCode.UPDATE_DEVICENAME](camera, { newName }) {
    camera.name = newName;
    return DONE;
  },
  [XMRequestCode.DELETE_XMDEVICE](camera, _, sdk) {
    sdk.remove(camera);
    return { desc: "删除成功" };
  },
};

/** The result of a request, or an `SdkError`. */
export function perform(sdk: CameraSdk, requestId: string, parameters: Record<string, string>): unknown {
  if (requestId === XMRequestCode.REQUEST_XMACCOUNT || requestId === XMRequestCode.LOGININ_XMACCOUNT)
    return {};
  const camera = sdk.find(parameters.sn ?? parameters.deviceSN);
  if (!camera) throw new SdkError("设备不存在");
  if (requestId in ofAccount) return ofAccount[requestId](camera, parameters, sdk);

  if (camera.reach === "none") throw new SdkError("设备不在线");
  if (requestId === XMRequestCode.LOGININ_XMDEVICE) {
    camera.loggedIn = parameters.password === camera.password;
    if (!camera.loggedIn) throw new SdkError("密码错误");
    return {};
  }
  if (!camera.loggedIn) throw new SdkError(PASSWORD_WANTED);
  return ofCamera[requestId](camera, parameters, sdk);
}
