import { observable } from "mobx";
import { makeStore } from "../../common/makeStore";
import { listFrom } from "../../common/replies";
import { type VoteOptionRecord, type VoteRecord, VoteStatus } from "./VoteRecord";

export interface VoteOption {
  id: string;
  title: string;
  detail: string;
  voteCount: number;
  sys: boolean;
  waiver: boolean;
  selected: boolean;
}

/** What a choice comes to: what is wrong with it, or a question to put before it is sent. */
type Ballot = { wrong: string } | { question: string; voteOptionIds: string };

/** Papers that couldn't be read are counted for this option, and nobody can choose it. */
const SPOILT = "-1";

/** A flag comes as a number, a text or a truth value. */
const isSet = (flag: unknown): boolean => Boolean(Number(flag));

/** In milliseconds; no number is no time. */
const instantFrom = (sent?: number | string): number => Number(sent) || Number.NaN;

/** An address in the HTML may have another signature in each answer. */
const wordsOf = (html: string): string => html.replace(/<[^>]*>/g, "");

const optionFrom = ({ id, title, detail, voteCount, sys, waiver, selected }: VoteOptionRecord): VoteOption =>
  observable({
    id: String(id),
    title,
    detail: detail || "",
    voteCount: Math.trunc(Number(voteCount)) || 0,
    sys: isSet(sys),
    waiver: isSet(sys) && isSet(waiver),
    selected: isSet(selected),
  });

/** A vote as the server last told of it, with the resident's choice. */
export class VoteInfo {
  readonly voteTitle: string;
  readonly voteDetail: string;
  readonly voteStatus: string;
  readonly voteBeginTime: number;
  readonly voteEndTime: number;
  /** How far the server's clock was ahead of the phone's, in milliseconds. */
  readonly voteTimeRemain: number;
  readonly voteOwnerOnly: boolean;
  readonly voteEnableOption: boolean;
  readonly voteEnableMulselect: boolean;
  readonly voteMulselectMin: number;
  readonly voteMulselectMax: number;
  readonly voteOptions: VoteOption[];
  /** This resident has voted. */
  voteSelected: boolean;

  constructor(readonly record: VoteRecord) {
    const several = isSet(record.enableMulselect);
    this.voteTitle = record.title || "";
    this.voteDetail = record.detail || "";
    this.voteStatus = String(record.status);
    this.voteBeginTime = instantFrom(record.beginTime);
    this.voteEndTime = instantFrom(record.endTime);
    this.voteTimeRemain = instantFrom(record.serverTimeStamp) - Date.now();
    this.voteOwnerOnly = isSet(record.ownerOnly);
    this.voteEnableOption = isSet(record.enableOption);
    this.voteEnableMulselect = several;
    this.voteOptions = listFrom(record.voteOptions).map(optionFrom);
    this.voteMulselectMin = (several && Number(record.mulselectMin)) || 1;
    this.voteMulselectMax = several ? Number(record.mulselectMax) || this.voteOptions.length : 1;
    this.voteSelected = isSet(record.selected);
    makeStore(this, { plain: ["record", "voteOptions"] });
  }

  /** What residents read before they vote, in whatever order the options come. */
  get question(): string {
    const { voteTitle, voteDetail, voteMulselectMin, voteMulselectMax, choices } = this;
    const options = choices.map(({ id, title, detail }) => [id, title, wordsOf(detail)].join()).sort();
    return [voteTitle, wordsOf(voteDetail), voteMulselectMin, voteMulselectMax, ...options].join("\n");
  }

  /** What can be chosen. */
  get choices(): VoteOption[] {
    return this.voteOptions.filter(({ id }) => id !== SPOILT);
  }

  get hasDescriptions(): boolean {
    return this.choices.some(({ detail }) => detail);
  }

  /** The resident can vote now. */
  get isAwaited(): boolean {
    return this.voteStatus === VoteStatus.open && !this.voteSelected;
  }

  get showsChoice(): boolean {
    return this.voteStatus === VoteStatus.ready || this.isAwaited;
  }

  get showsCounts(): boolean {
    return (
      this.voteStatus === VoteStatus.ended || (this.voteSelected && this.voteStatus !== VoteStatus.cancelled)
    );
  }

  /** Several of the vote's own options may be chosen. */
  get takesSeveral(): boolean {
    return this.voteEnableOption && this.voteEnableMulselect;
  }

  /** Chooses an option or drops it, along with what can't stand beside it. */
  selectOption(option: VoteOption): void {
    if (this.voteStatus !== VoteStatus.open) return;
    for (const other of this.choices) {
      const standsBeside = this.takesSeveral && !option.waiver && !other.waiver;
      if (other !== option && !standsBeside) other.selected = false;
    }
    this.flip(option);
  }

  /** On an option's own page, where the others aren't seen: none of them changes. What can't stand is told later. */
  flip(option: VoteOption): void {
    option.selected = !option.selected;
  }

  markCast(): void {
    this.voteSelected = true;
  }

  get ballot(): Ballot {
    const chosen = this.choices.filter(({ selected }) => selected);
    const { voteMulselectMin: least, voteMulselectMax: most } = this;
    if (chosen.length === 0) return { wrong: "您至少要选择1项" };
    // Agreeing, disagreeing and abstaining each stand alone, whatever else is chosen.
    const answer = chosen.findLast(({ sys }) => sys);
    if (answer) {
      const abstains = this.voteEnableOption || chosen.some(({ waiver }) => waiver);
      return { question: abstains ? "您确定要弃权吗？" : "您确定要提交吗？", voteOptionIds: answer.id };
    }
    if (chosen.length < least) return { wrong: `您至少要选择${least}项` };
    if (chosen.length > most) return { wrong: `您最多可以选择${most}项` };
    return { question: "您确定要提交吗？", voteOptionIds: chosen.map(({ id }) => `${id},`).join("") };
  }
}
