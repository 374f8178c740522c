import { AppState } from "react-native";
import { onReachable } from "../phone/reachability";
import type { ScreenLife } from "./ScreenLife";

/** Runs a step when the phone finds its network again while somebody looks: one in a pocket finds networks, too. */
export function whenReachable(life: ScreenLife, step: () => void): void {
  life.whenClosed(
    onReachable(isReachable => {
      if (isReachable && AppState.currentState !== "background") step();
    }),
  );
}
