import type { RefObject } from "react";
import type { CardModal } from "../../../components/CardModal";
import type { LockPage } from "./leaveWithLock";

/**
 * Has dialogs that take a password close when another screen comes over theirs. A visitor's request opens by itself: what
 * is typed for it must neither open the door nor change who can.
 */
export function closeWhenCovered(
  { life, props: { navigation } }: LockPage,
  ...dialogs: RefObject<Pick<CardModal, "visible" | "hide"> | null>[]
): void {
  const close = () => {
    for (const { current: dialog } of dialogs) if (dialog?.visible) dialog.hide();
  };
  life.whenClosed(navigation.addListener("blur", close));
}
