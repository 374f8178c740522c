import { runInAction } from "mobx";
import { makeStore } from "../../common/makeStore";
import { type Answer, isUnanswered } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import { askStrips } from "../strips/askStrips";
import type { ReleaseStripRecord } from "../strips/ReleaseStrip";

const CHANGED = "放行条已变更，请重新查看";

/** What leaves the estate, when and why. Each answer may have photos under addresses with another signature. */
const contentOf = ({ reason, items, releaseDate, images }: ReleaseStripRecord): string =>
  JSON.stringify([reason, items, releaseDate, listFrom(images).map(address => address.split("?")[0])]);

/** The strip that a form is about, as the resident has read it. Somebody else may have changed it since then. */
export class ReadStrip {
  /** What has become of it meanwhile. The form shows it. */
  changed?: ReleaseStripRecord = undefined;

  /** `follow` takes over what has changed. */
  constructor(
    private readonly xid: string | undefined,
    private read?: ReleaseStripRecord,
    private readonly follow?: (before: ReleaseStripRecord, now: ReleaseStripRecord) => void,
  ) {
    makeStore(this, { plain: ["xid", "read", "follow"], ref: ["changed"] });
  }

  /** Sends what the resident wants done with the strip, unless they would find another one than they have read. */
  async ifUnchanged(send: () => Promise<Answer<unknown>>): Promise<Answer<unknown>> {
    const { xid, read } = this;
    if (!read) return send();
    const answer = await askStrips<ReleaseStripRecord>("releasescrip/detail", { xid, id: read.id });
    if (!answer.ok) return answer;
    const now = answer.data ?? read;
    if (contentOf(now) !== contentOf(read)) {
      runInAction(() => {
        this.read = now;
        this.changed = now;
        this.follow?.(read, now);
      });
      return { ok: false, reply: { code: "changed", desc: CHANGED }, desc: CHANGED };
    }
    const sent = await send();
    // What has changed by the next try may be the resident's own work.
    if (isUnanswered(sent)) this.read = undefined;
    return sent;
  }
}
