import { runInAction } from "mobx";
import type { Answer, ServerReply } from "../../../common/Requests";
import { AIoTManager } from "../../../host/AIoTManager";

export type Found<T> = (data: T) => void;
/** The reply always has a `msg` that can be shown, also when none came from the server. */
export type Failed = (reply: ServerReply & { msg: string }) => void;

/** Hands a request's outcome to one of two callbacks. What a callback changes in the stores shows as one change. */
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

export const toast = (desc: string): void => AIoTManager.logErrorMsg({ desc });

/** A callback for success that toasts a text first. */
export const saying = (text: string, ok?: () => void) => (): void => {
  toast(text);
  ok?.();
};

/** A callback for failure that toasts the reply's message first. */
export const toasting =
  (fail?: Failed): Failed =>
  reply => {
    toast(reply.msg);
    fail?.(reply);
  };
