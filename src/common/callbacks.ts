import { runInAction } from "mobx";
import type { Answer, ServerReply } from "./Requests";

// Operations that another area calls in a fixed form answer through callbacks. Everything else awaits an `Answer`. What
// a callback changes in the stores shows at once, as one change.

export type Found<T> = (data: T) => void;
/** The reply always has a `msg` that can be shown, also when none came from the server. */
export type Failed = (reply: ServerReply & { msg: string }) => void;

/** Two callbacks: one for the payload, one for the failure. */
export async function settle<T>(
  request: Promise<Answer<T>>,
  onSuccess: Found<T>,
  onFailure: Failed,
): Promise<void> {
  const answer = await request;
  runInAction(() => {
    if (answer.ok) onSuccess(answer.data);
    else onFailure({ ...answer.reply, msg: answer.desc });
  });
}

/** The other way round: the answer of an operation that has two callbacks, for those who await it. */
export const answerOf = <T>(
  operation: (ok: (data?: T) => void, fail: Failed) => unknown,
): Promise<Answer<T>> =>
  new Promise(resolve => {
    operation(
      data => resolve({ ok: true, data: data as T, reply: {} }),
      reply => resolve({ ok: false, reply, desc: reply.msg }),
    );
  });
