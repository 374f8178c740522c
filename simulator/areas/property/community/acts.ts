/*
 * Lets a partner add a paragraph to an open vote's text, leaving the votes already cast as they
 * are.
 */
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { VoteStatus } from "./Votes";

export const acts: Record<string, Act> = {
  "changes what an open vote asks"({ estate: { votes, clockAhead } }, which) {
    // Uses the servers' clock, so "open" means the same here as in the controls.
    const now = Date.now() + clockAhead;
    const open = votes.all.filter(vote => votes.statusOf(vote, now) === VoteStatus.open);
    chosen(open, which).detail += "<p>费用改由全体业主分摊。</p>";
  },
};
