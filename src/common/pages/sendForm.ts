import type { Answer } from "../Requests";
import type { RefusalWording } from "../refusals";
import type { BasePage } from "./BasePage";

interface Sending extends RefusalWording {
  /** What the resident still has to fill in. Nothing is sent then. */
  missing?: string;
  send(): Promise<Answer<unknown>>;
  /** Tells the opener, also when the form has been left meanwhile: after a success, … */
  done?(): void;
  /** … and also when no answer came, for lists that may hold it by now. */
  reload?(): void;
  /** After each failure: somebody else may have been faster. */
  lookAgain?(): void;
  /** The toast after it. */
  success?: string;
}

/** Sends a form and closes it, or tells the resident why it doesn't go out. */
export async function sendForm(
  page: Pick<BasePage, "showToast" | "submit" | "closeScreen">,
  { missing, send, success, ...how }: Sending,
): Promise<void> {
  if (missing) {
    page.showToast(missing);
    return;
  }
  if (!(await page.submit(send(), how))) return;
  page.showToast(success);
  page.closeScreen();
}
