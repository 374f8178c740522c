import type { CommunityBasePage } from "./pages/CommunityBasePage";
import { whenSeenAgain } from "./whenSeenAgain";

/** How often an open screen asks for what others may have changed. */
export const MINUTE = 60_000;

/** Runs a step in each minute that the resident looks at a screen, and another one whenever it comes into view. */
export function keepFresh(
  { life, props: { navigation } }: Pick<CommunityBasePage, "life" | "props">,
  step: () => unknown,
  onSight = step,
): void {
  whenSeenAgain(life, navigation, onSight);
  life.every(MINUTE, () => navigation.isFocused() && step());
}
