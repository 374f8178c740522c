/*
 * Sends requests to the older gateway SDK in two ways that share one request shape. askOlderSdk
 * gives an Answer of a type the caller names, while replyOfOlderSdk gives the bare reply.
 */
import { type Answer, askSdk, callBackKey, fromHost, type ServerReply } from "../../../common/Requests";
import type { OriboRequestCode } from "../../../host/OriboRequestCode";
import { VezavaManager } from "../../../host/VezavaManager";

type Code = (typeof OriboRequestCode)[keyof typeof OriboRequestCode];

const requestOf = (requestId: Code, parameters: Record<string, unknown>) => ({
  requestId,
  callBackKey: callBackKey(),
  parameters,
});

/** Asks the older gateway SDK. */
export const askOlderSdk = <T>(code: Code, parameters: Record<string, unknown> = {}): Promise<Answer<T>> =>
  askSdk<T>(VezavaManager, requestOf(code, parameters));

/** What it replies, well or not; nothing when it couldn't be asked. */
export async function replyOfOlderSdk(
  code: Code,
  parameters: Record<string, unknown> = {},
): Promise<ServerReply | undefined> {
  // Only an error or an empty result becomes undefined. A reply with a failing code is returned
  // whole, so callers have to look at its code.
  const { error, result } = await fromHost(answer =>
    VezavaManager.request(requestOf(code, parameters), answer),
  );
  return error ? undefined : ((result as ServerReply | null) ?? undefined);
}
