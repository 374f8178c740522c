import { DateFormat } from "../../../../common/DateFormat";
import { Loaded } from "../../../../common/Loaded";
import type { Answer, Refused } from "../../../../common/Requests";
import { listed, listFrom } from "../../../../common/replies";
import type { LinkageDC } from "./LinkageDC";
import type { LinkageKind } from "./LinkageKind";
import type { GarageLinkage, IoType } from "./passages";

interface Source {
  dataController: LinkageDC;
  ask(): Promise<Answer<GarageLinkage[] | null>>;
  /** Tells the resident, in these words where the server has none. */
  refused(answer: Refused, otherwise: string): void;
}

/** The linkages of a car, or of the resident. */
export class PassageStore {
  readonly linkages: Loaded<GarageLinkage[]>;
  /** When one of the linkages ran last; empty when none has. */
  readonly lastRun: Loaded<string>;

  constructor(
    private readonly kind: LinkageKind,
    private readonly source: Source,
    /** None for the resident. */
    readonly carLicense?: string,
  ) {
    const { ask, refused } = source;
    this.linkages = new Loaded(
      () => listed(ask()),
      answer => refused(answer, kind.failure),
    );
    this.lastRun = new Loaded(
      () => this.askLastRun(),
      answer => refused(answer, "获取触发记录失败"),
    );
  }

  /** What runs on one of the two ways. Whatever isn't the way back counts as the way out. */
  linkageOn(ioType: IoType): GarageLinkage | undefined {
    const { back } = this.kind;
    return this.linkages.data?.findLast(
      ({ type }) => type && (String(type) === String(back)) === (ioType === back),
    );
  }

  /** The ids of the linkages back and out, each an empty text where there is none. */
  get ids(): [back: string, leave: string] {
    const { back, leave } = this.kind;
    const idOn = (ioType: IoType) => this.linkageOn(ioType)?.linkageAutoId ?? "";
    return [idOn(back), idOn(leave)];
  }

  async ask(how: "load" | "lookAgain"): Promise<void> {
    await this.linkages[how]();
    if (!this.linkages.hasFailed) await this.lastRun[how]();
  }

  private async askLastRun(): Promise<Answer<string>> {
    if (!this.ids.some(Boolean)) return { ok: true, reply: {}, data: "" };
    const answer = await this.source.dataController._requestRecentDailyRecord(this.ids);
    if (!answer.ok) return answer;
    const [run] = listFrom(answer.data?.content);
    return { ...answer, data: run ? DateFormat.formatDate(run.createTime, "MM月dd日 hh:mm") : "" };
  }
}
