import type { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { whenSeenAgain } from "../../common/whenSeenAgain";

/** How often an open screen asks for what others may have changed. */
export const MINUTE = 60_000;

/** Runs a step when a screen opens, when the resident comes back to it, and in each minute that they look at it. */
export function keepFresh(
  { life, props: { navigation } }: Pick<CommunityBasePage, "life" | "props">,
  step: () => unknown,
): void {
  whenSeenAgain(life, navigation, step);
  life.every(MINUTE, () => navigation.isFocused() && step());
}
