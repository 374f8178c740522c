import { runInAction } from "mobx";
import { DateFormat } from "../../common/DateFormat";
import { makeStore } from "../../common/makeStore";
import { type Answer, isUnanswered } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import { askStrips } from "../strips/askStrips";
import type { ReleaseStripRecord } from "../strips/ReleaseStrip";

const CHANGED = "放行条已变更，请重新查看";

type Words = Pick<ReleaseStripRecord, "reason" | "items" | "releaseDate">;

/** What leaves the estate, when and why. */
const wordsOf = ({ reason, items, releaseDate }: Words): string =>
  JSON.stringify([reason, items, DateFormat.parserDateString(releaseDate)]);

/** The same with its photos. Each answer may have them under addresses with another signature. */
const contentOf = (strip: ReleaseStripRecord): string =>
  wordsOf(strip) + listFrom(strip.images).map(address => address.split("?")[0]);

/** The strip that a form is about, as the resident has read it. Somebody else may have changed it since then. */
export class ReadStrip {
  /** What has become of it meanwhile. The form shows it. */
  changed?: ReleaseStripRecord = undefined;
  /** What the resident may have made of it, with a change that got no answer. */
  private own?: Words = undefined;

  /** `follow` takes over what has changed. */
  constructor(
    private readonly xid: string | undefined,
    private read?: ReleaseStripRecord,
    private readonly follow?: (before: ReleaseStripRecord, now: ReleaseStripRecord) => void,
  ) {
    makeStore(this, { plain: ["xid", "read", "follow", "own"], ref: ["changed"] });
  }

  /**
   * Sends what the resident wants done with the strip, unless they would find another one than they have read. A change
   * gives what it makes of the strip.
   */
  async ifUnchanged(send: () => Promise<Answer<unknown>>, change?: Words): Promise<Answer<unknown>> {
    const { xid, read, own } = this;
    if (!read) return send();
    const answer = await askStrips<ReleaseStripRecord>("releasescrip/detail", { xid, id: read.id });
    if (!answer.ok) return answer;
    const now = answer.data ?? read;
    const isOwn = own !== undefined && wordsOf(now) === wordsOf(own);
    if (!isOwn && contentOf(now) !== contentOf(read)) {
      runInAction(() => {
        this.read = now;
        this.changed = now;
        this.follow?.(read, now);
      });
      return { ok: false, reply: { code: "changed", desc: CHANGED }, desc: CHANGED };
    }
    const sent = await send();
    if (isUnanswered(sent)) this.own = change;
    return sent;
  }
}
