import { type Answer, any200, callBackKey, fromHost, NO_REPLY, type ServerReply } from "../common/Requests";
import { NetworkManager } from "../host/NetworkManager";

interface Road {
  /** Ends the key that marks the request, which tells apart those that go out together. */
  suffix?: string;
  way?: "0" | "1";
}

/**
 * Asks life payment's services through the host. Only a server has a word for the resident: what the host says of its
 * own failures counts as no reply.
 */
export async function askLifePay<T>(
  requestUrl: string,
  parameters: object,
  { suffix = "", way = "0" }: Road = {},
): Promise<Answer<T>> {
  const request = { requestUrl, callBackKey: callBackKey() + suffix, way, parameters: { ...parameters } };
  const { result } = await fromHost(answer => NetworkManager.request(request, answer));
  if (!result || typeof result !== "object") return { ok: false, desc: NO_REPLY };
  const reply = result as ServerReply<T>;
  if (any200(reply)) return { ok: true, data: reply.data as T, reply };
  return { ok: false, reply, desc: String(reply.msg || reply.desc || NO_REPLY) };
}
