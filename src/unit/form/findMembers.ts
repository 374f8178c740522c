import type { BasePage } from "../../common/pages/BasePage";
import type { PassHolder } from "../PassHolder";

/** Asks who in the chosen house may have the pass. Answers whether there is anybody; the resident reads why not. */
export async function findMembers(
  page: Pick<BasePage, "waitFor" | "tell" | "showToast">,
  holder: PassHolder,
): Promise<boolean> {
  if (!holder.house.chosen) {
    page.showToast("请先选择房屋");
    return false;
  }
  const answer = await page.waitFor(holder.loadMembers());
  if (!answer) return false;
  if (!answer.ok) page.tell(answer);
  else if (answer.data.length === 0) page.showToast(holder.nobodyLeft);
  else return true;
  return false;
}
