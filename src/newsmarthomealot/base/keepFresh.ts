import type { AIoTBasePage } from "../../common/pages/AIoTBasePage";
import { whenSeenAgain } from "../../common/whenSeenAgain";

/** How often the home asks for what others may have changed. */
export const MINUTE = 60_000;

/** Runs a step in each minute that the resident looks at a screen, and another one when they come back to it. */
export function keepFresh(screen: AIoTBasePage, step: () => unknown, onReturn = step): void {
  const { life, props } = screen;
  // Its opening is no return.
  screen.afterOpening(() => {
    whenSeenAgain(life, props.navigation, onReturn);
    life.every(MINUTE, () => props.navigation.isFocused() && step());
  });
}
