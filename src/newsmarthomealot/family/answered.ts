import { type Answer, NO_REPLY, type ServerReply } from "../../common/Requests";

/** The answer of an operation that gives it to a callback, so that a screen can `submit` it. */
export const answered = <T>(
  operation: (callback: (error: ServerReply | null, result: T | null) => void) => unknown,
): Promise<Answer<T>> =>
  new Promise(resolve => {
    operation((error, result) => {
      if (result !== null) resolve({ ok: true, data: result, reply: {} });
      else resolve({ ok: false, reply: error ?? undefined, desc: String(error?.msg ?? NO_REPLY) });
    });
  });
