/*
 * Sends requests about strips to one service: the path is joined to the service's address, the
 * parameters go along unchanged, and the answer returns to the caller whole, whether or not it
 * holds a reply.
 */
import { log } from "../../common/log";
import { type Answer, askHost } from "../../common/Requests";
import type { NativeRequest } from "../../host/NetworkManager";

const SERVICE = "tessel-ecommunity-api/outapi/switchapi/app/wygl";

/**
 * What a caller may add; address and parameters have arguments of their own.
 */
type More = Partial<Omit<NativeRequest, "requestUrl" | "callBackKey" | "parameters">>;

/** A request about strips, such as "releasescrip/detail". Photos may go with it. */
export async function askStrips<T>(path: string, parameters: object, more?: More): Promise<Answer<T>> {
  // `more` is spread last, so a `way` in it replaces the "1".
  const answer = await askHost<T>(`${SERVICE}/${path}`, parameters, { way: "1", ...more });
  // Just code and message are logged, not the data of the reply.
  if (answer.reply) log(path, { code: answer.reply.code, msg: answer.reply.msg });
  return answer;
}
