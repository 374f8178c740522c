import type { Navigation } from "./Navigation";
import type { ScreenLife } from "./ScreenLife";
import { whenReachable } from "./whenReachable";

/**
 * Runs a step when a screen opens, and whenever the resident comes back to it: from one that lay over it, from another
 * function, or from another app. Somebody else may have changed meanwhile what it shows. It runs as well when the phone
 * finds its network again, which may be later. Nobody has asked for it, so it shows no more than what it learns.
 */
export function whenSeenAgain(
  life: ScreenLife,
  navigation: Pick<Navigation, "addListener" | "isFocused">,
  step: () => void,
): void {
  const comeBack = () => {
    if (navigation.isFocused()) step();
  };
  life.whenClosed(navigation.addListener("focus", step));
  whenReachable(life, comeBack);
  life.listen("functionClosed", comeBack);
  life.listen("currentViewWillAppear", comeBack);
  life.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
    if (nativeEventNotifyType === "appBecomeActive") comeBack();
  });
}
