/*
 * Plays an applicant's change to a strip that still stands at the first step. It adds cartons to
 * the goods and hands the other fields back unchanged, because `edit` takes a whole wish.
 */
import type { Act } from "../Area";
import { chosen } from "../chosen";
import { Step } from "./ReleaseStrips";

export const acts: Record<string, Act> = {
  "changes a release strip that awaits approval"({ estate: { releaseStrips } }, which) {
    const strip = chosen(
      releaseStrips.all.filter(({ status }) => status === Step.applied),
      which,
    );
    const { reason, images, releaseDateStamp } = strip;
    const items = `${strip.items}、纸箱三个`;
    releaseStrips.edit(strip, { reason, items, images, releaseDateStamp });
  },
};
