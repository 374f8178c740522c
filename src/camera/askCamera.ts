import { type Answer, callBackKey, fromHost, NO_REPLY, type ServerReply } from "../common/Requests";
import type { HostCallback } from "../host/hostModule";
import type { NativeSdkModule } from "../host/NativeSdk";
import { XMRequestCode, type XMRequestId } from "../host/XMRequestCode";

/** How long a request may take, where that is longer than usual. */
const limits: Partial<Record<XMRequestId, number>> = {
  // The resident may still be bringing the camera near: the screen counts the time, and ends it.
  [XMRequestCode.ADD_XMDEVICE]: Number.POSITIVE_INFINITY,
  // A large card takes minutes.
  [XMRequestCode.FORMAT_STORAGE]: 10 * 60_000,
};

/** A request to the camera SDK, through the module of the smart home that the screen belongs to. */
export function askCamera<T>(
  module: NativeSdkModule,
  requestId: XMRequestId,
  parameters: Record<string, unknown> = {},
): Promise<Answer<T>> {
  return cameraAnswer(
    answer => module.request({ requestId, callBackKey: callBackKey(), parameters }, answer),
    limits[requestId],
  );
}

/** Results of the SDK have no `code`: whatever isn't an error is a success. An error has a `desc`. */
export async function cameraAnswer<T>(
  call: (answer: HostCallback) => void,
  limit?: number,
): Promise<Answer<T>> {
  const { error, result } = await fromHost(call, { limit });
  if (error) return { ok: false, reply: error, desc: error.desc || NO_REPLY };
  return { ok: true, data: result as T, reply: result as ServerReply<T> };
}
