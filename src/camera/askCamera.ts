import type { Params } from "../common/Navigation";
import { type Answer, callBackKey, fromHost, NO_REPLY, type ServerReply } from "../common/Requests";
import { CameraXMManager } from "../host/CameraXMManager";
import type { NativeSdkModule } from "../host/NativeSdk";
import { XMRequestCode, type XMRequestId } from "../host/XMRequestCode";

/** How long a request may take, where that is longer than usual. */
const limits: Partial<Record<XMRequestId, number>> = {
  // The resident may still be bringing the camera near: the screen counts the time, and ends it.
  [XMRequestCode.ADD_XMDEVICE]: Number.POSITIVE_INFINITY,
  // A large card takes minutes.
  [XMRequestCode.FORMAT_STORAGE]: 10 * 60_000,
};

/** Tells the SDK from which smart home a camera is added, changed or deleted. Both may be open at once. */
export const UsedType = { gateway: "1", cloud: "2" } as const;

/** What the SDK says of a camera that wants its access password. */
const PASSWORD_WANTED = "-11301";
/** What the resident reads then. */
export const LOCKED = "摄像机需要验证访问密码";

export const wantsPassword = (answer: Answer<unknown>): boolean =>
  !answer.ok && answer.reply?.code === PASSWORD_WANTED;

/** The camera whose settings are open, as their screens hand it on. */
export interface OpenCamera extends Params {
  /** The SDK's serial. */
  sn: string;
  /** Meanwhile the camera wants its access password again. */
  onPasswordWanted?(): void;
}

/** A request of the settings of one camera. */
export async function askOpenCamera<T>(
  { onPasswordWanted }: Pick<OpenCamera, "onPasswordWanted">,
  requestId: XMRequestId,
  parameters: Record<string, unknown>,
): Promise<Answer<T>> {
  const answer = await askCamera<T>(CameraXMManager, requestId, parameters);
  if (wantsPassword(answer)) onPasswordWanted?.();
  return answer;
}

/**
 * A request to the camera SDK, through the module of the smart home that the screen belongs to. Results of the SDK have no
 * `code`: whatever isn't an error is a success. An error has a `desc`.
 */
export async function askCamera<T>(
  module: NativeSdkModule,
  requestId: XMRequestId,
  parameters: Record<string, unknown> = {},
): Promise<Answer<T>> {
  const request = { requestId, callBackKey: callBackKey(), parameters };
  const { error, result } = await fromHost(answer => module.request(request, answer), {
    limit: limits[requestId],
  });
  if (error) {
    const isLocked = String(error.desc) === PASSWORD_WANTED;
    const reply = isLocked ? { code: PASSWORD_WANTED, desc: LOCKED } : error;
    return { ok: false, reply, desc: reply.desc || NO_REPLY };
  }
  return { ok: true, data: result as T, reply: result as ServerReply<T> };
}
