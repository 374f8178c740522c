import type { Navigation } from "../../../../common/Navigation";
import type { ScreenLife } from "../../../../common/ScreenLife";

export interface LockPage {
  life: ScreenLife;
  props: { navigation: Navigation };
}

/** Has a lock's screen lead to the first screen of the stack when the lock is deleted. */
export function leaveWithLock({ life, props: { navigation } }: LockPage): void {
  life.listen("kNotify_deleteWifiDoorLock", () => {
    // With several of them open, the first one has left for all.
    if (navigation.getState().index > 0) navigation.popToTop();
  });
}
