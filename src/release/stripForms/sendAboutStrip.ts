import type { Params } from "../../common/Navigation";
import type { BasePage } from "../../common/pages/BasePage";
import type { Answer } from "../../common/Requests";
import type { ReleaseStripRecord } from "../strips/ReleaseStrip";

export interface StripFormParams extends Params {
  /** The strip as the resident has read it. */
  strip?: ReleaseStripRecord;
  /** Has the strip's page look at it again, without a word to the resident. */
  lookAgain?(): void;
  /** What the resident seems to be to the strip's house. */
  userType?: number;
}

/**
 * Sends what somebody does about a strip, and closes the form. `reload` loads anew what shows the change. Who is refused
 * has mostly come too late: the strip has moved on meanwhile, and its page should show so.
 */
export async function sendAboutStrip(
  page: Pick<BasePage<StripFormParams>, "submit" | "closeScreen" | "params">,
  request: Promise<Answer<unknown>>,
  reload: () => void,
): Promise<void> {
  if (await page.submit(request, { reload, lookAgain: page.params.lookAgain })) page.closeScreen();
}
