import { runInAction } from "mobx";
import { DateFormat } from "../../../../common/DateFormat";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import type { Answer, Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import type { LinkageDC } from "./LinkageDC";
import type { LinkageKind } from "./LinkageKind";
import type { GarageLinkage, IoType } from "./passages";

export type Progress = "asking" | "failed" | "known";

interface Source {
  dataController: LinkageDC;
  ask(carLicense?: string): Promise<Answer<GarageLinkage[] | null>>;
  /** Tells the resident, in these words where the server has none. */
  refused(answer: Refused, otherwise: string): void;
}

/** The linkages of the car, or of the resident, that a screen shows. Answers about an earlier car are dropped. */
export class PassageStore {
  /** None for the resident. */
  carLicense: string | undefined = undefined;
  progress: Progress = "asking";
  /** When one of the linkages ran last; empty when none has. */
  currentDate = "";
  dateProgress: Progress = "asking";

  private linkages: GarageLinkage[] = [];
  private readonly question = new LatestQuestion();

  constructor(
    private readonly kind: LinkageKind,
    private readonly source: Source,
  ) {
    makeStore(this, { plain: ["kind", "source", "question"] });
  }

  /** What runs on one of the two ways. Whatever isn't the way back counts as the way out. */
  linkageOn(ioType: IoType): GarageLinkage | undefined {
    const { back } = this.kind;
    return this.linkages.findLast(({ type }) => (String(type) === String(back)) === (ioType === back));
  }

  /** The ids of the linkages back and out, each an empty text where there is none. */
  get ids(): [back: string, leave: string] {
    const { back, leave } = this.kind;
    const idOn = (ioType: IoType) => this.linkageOn(ioType)?.linkageAutoId ?? "";
    return [idOn(back), idOn(leave)];
  }

  show(carLicense: string): Promise<void> {
    Object.assign(this, { carLicense, linkages: [], currentDate: "" });
    return this.load();
  }

  async load(): Promise<void> {
    const isLatest = this.question.ask();
    this.progress = "asking";
    this.dateProgress = "asking";
    const answer = await this.source.ask(this.carLicense);
    if (!isLatest()) return;
    runInAction(() => {
      this.progress = answer.ok ? "known" : "failed";
      if (answer.ok) this.linkages = listFrom(answer.data).filter(({ type }) => type);
    });
    if (answer.ok) await this.loadDate();
    else this.source.refused(answer, this.kind.failure);
  }

  async loadDate(): Promise<void> {
    const isLatest = this.question.ask();
    if (!this.ids.some(Boolean)) {
      this.takeDate("known");
      return;
    }
    this.dateProgress = "asking";
    const answer = await this.source.dataController._requestRecentDailyRecord(this.ids);
    if (!isLatest()) return;
    const runs = answer.ok ? listFrom(answer.data?.content) : [];
    this.takeDate(answer.ok ? "known" : "failed", runs.length === 1 ? runs[0].createTime : undefined);
    if (!answer.ok) this.source.refused(answer, "获取触发记录失败");
  }

  private takeDate(progress: Progress, time?: number | string): void {
    this.dateProgress = progress;
    this.currentDate = time === undefined ? "" : DateFormat.formatDate(time, "MM月dd日 hh:mm");
  }
}
