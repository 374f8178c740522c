import type { Params } from "../common/Navigation";
import type { CommunityBasePage } from "../common/pages/CommunityBasePage";
import { type Answer, callBackKey, fromHost, NO_REPLY, refused, type ServerReply } from "../common/Requests";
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
const LOCKED = "摄像机需要验证访问密码";

export const wantsPassword = (answer: Answer<unknown>): boolean =>
  !answer.ok && answer.reply?.code === PASSWORD_WANTED;

/** The camera whose settings are open, as their screens hand it on. */
export interface OpenCamera extends Params {
  /** The SDK's serial. */
  sn: string;
  /** Meanwhile the camera wants its access password again. */
  onPasswordWanted?(): void;
}

/**
 * A request of a screen over the settings. Only there can the access password be entered: when it is wanted again this
 * screen closes. By the time that a closed one hears of it, the resident may be typing the password, or have entered it.
 */
export async function askOpenCamera<T>(
  page: CommunityBasePage<OpenCamera>,
  requestId: XMRequestId,
  parameters: Record<string, unknown>,
): Promise<Answer<T>> {
  const answer = await askCamera<T>(CameraXMManager, requestId, parameters);
  const { onPasswordWanted } = page.params;
  if (wantsPassword(answer) && onPasswordWanted && !page.life.closed) {
    page.closeScreen();
    page.showToast(LOCKED);
    onPasswordWanted();
  }
  return answer;
}

/**
 * A request to the camera SDK, through the module of the smart home that the screen belongs to. Results of the SDK have no
 * `code`: whatever isn't an error is a success, an empty text too. An error has a `desc`.
 */
export async function askCamera<T>(
  module: NativeSdkModule,
  requestId: XMRequestId,
  parameters: Record<string, unknown> = {},
): Promise<Answer<T>> {
  const request = { requestId, callBackKey: callBackKey(), parameters };
  const { error, unheard, result } = await fromHost(
    answer => module.request(request, (failure, text) => answer(failure, text || null)),
    { limit: limits[requestId] },
  );
  if (unheard) return { ok: false, desc: NO_REPLY };
  if (error) {
    const isLocked = String(error.desc) === PASSWORD_WANTED;
    return refused(isLocked ? { code: PASSWORD_WANTED, desc: LOCKED } : error, "desc");
  }
  return { ok: true, data: result as T, reply: result as ServerReply<T> };
}
