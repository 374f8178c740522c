import { useState } from "react";
import { IrPageMode } from "../../../../host/GatewayKitConstants";
import { tell } from "../../remotes/tellOutcome";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "../keys/FeebiIrKeyUtils";

/** What a remote's page makes of its keys. */
export interface IrKeyHandlers {
  /** An `IrPageMode`. */
  mode: number;
  onSendCode(key: FeebiIrKey): void;
  /** The key hasn't been learned. */
  onSendCodeWithNoCode(key: FeebiIrKey): void;
  /** A press while the keys are edited. */
  onClick(key: FeebiIrKey): void;
  onActionChosen(key: FeebiIrKey): void;
  onDelete(key: FeebiIrKey): unknown;
  onAddIrKey(): unknown;
  onKeyLongClick?(key: FeebiIrKey): void;
}

interface KeyPress {
  /** Whether a key can be sent: it has a code, or its remote was matched to a whole set of them. */
  isLearned(key?: FeebiIrKey): boolean;
  press(key: FeebiIrKey): unknown;
  /** Without an act of its own a long press does nothing: it isn't a press that comes late. */
  hold(key: FeebiIrKey): void;
}

/** What a press on a key does, by the mode of the page. `refusal` tells that a key can't be chosen yet. */
export function useKeyPress(handlers: IrKeyHandlers, refusal: string): KeyPress {
  const { mode } = handlers;
  const [isMatching] = useState(mode === IrPageMode.ADD);
  const isLearned = (key?: FeebiIrKey) => isMatching || FeebiIrKeyUtils.hasIrCode(key);

  const choose = (key: FeebiIrKey): void => {
    if (isLearned(key)) handlers.onActionChosen(key);
    else tell(refusal);
  };
  const press = (key: FeebiIrKey): unknown => {
    const isEdited = mode === IrPageMode.EDIT;
    if (FeebiIrKeyUtils.isAddBtn(key.keyCode)) return isEdited ? undefined : handlers.onAddIrKey();
    if (isEdited) return handlers.onClick(key);
    if (mode === IrPageMode.CHOSEN_ACTION) return choose(key);
    return isLearned(key) ? handlers.onSendCode(key) : handlers.onSendCodeWithNoCode(key);
  };
  return { isLearned, press, hold: handlers.onKeyLongClick ?? (() => {}) };
}

/** The name that a key shows, and says. */
export const nameOf = ({ keyCode, keyName }: FeebiIrKey): string =>
  FeebiIrKeyUtils.getKeyName(keyCode) ?? keyName;
