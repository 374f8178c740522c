import type { Failed } from "../../common/callbacks";
import { toast as toastOn } from "../../common/indicator";
import { AIoTManager } from "../../host/AIoTManager";

export const toast = (desc: string): void => toastOn(AIoTManager, desc);

/** A callback for success that toasts a text first. */
export const toastSuccess = (text: string, ok?: () => void) => (): void => {
  toast(text);
  ok?.();
};

/** A callback for failure that toasts the reply's message first. */
export const toastFailure =
  (fail?: Failed): Failed =>
  reply => {
    toast(reply.msg);
    fail?.(reply);
  };
