import { makeAutoObservable } from "mobx";
import { Refusal } from "../../../estate/service";

export const VoteStatus = { ready: "1", open: "2", cancelled: "3", ended: "4" } as const;

/** The households of the estate, their average floor area, and the resident's own, in square metres. */
export const HOUSEHOLDS = 486;
const AREA = 95;
const OWN_AREA = 96.5;

/** Papers that can't be read count for this option. There are a few in each vote. */
export const SPOILT = "-1";
const SPOILT_PAPERS = 3;

/** Which option each of ten neighbours prefers. */
const leanings = [0, 0, 1, 0, 2, 1, 0, 3, 1, 2];

export interface VoteOption {
  id: string;
  title: string;
  /** HTML. */
  detail: string;
  voteCount: number;
  /** 1: agree, disagree or abstain rather than a proposal; `waiver` marks the abstention. */
  sys: 0 | 1;
  waiver: 0 | 1;
}

export interface Question {
  title: string;
  /** In short, and in full as HTML. */
  content: string;
  detail: string;
  beginTime: number;
  endTime: number;
  ownerOnly: 0 | 1;
  /** 0: a motion, to agree with or not. */
  enableOption: 0 | 1;
  /** How many options one may choose, where several. */
  several?: { least: number; most: number };
  options: VoteOption[];
}

export interface StoredVote extends Question {
  id: number;
  cancelled: boolean;
  /** How many households have voted, and their floor area. */
  voted: number;
  votedArea: number;
  /** The resident's own choice. */
  chosen: string[];
}

/** The votes of the estate, the newest first. */
export class Votes {
  all: StoredVote[] = [];
  /** Whether the resident owns a house here, as the land register has it. */
  owner = true;

  constructor() {
    makeAutoObservable(this);
  }

  setOwner(owner: boolean): void {
    this.owner = owner;
  }

  ask(question: Question): StoredVote {
    const id = 301 + this.all.length;
    this.all.unshift({ ...question, id, cancelled: false, voted: 0, votedArea: 0, chosen: [] });
    return this.all[0];
  }

  statusOf({ cancelled, beginTime, endTime }: StoredVote, now: number): string {
    if (cancelled) return VoteStatus.cancelled;
    if (now < beginTime) return VoteStatus.ready;
    return now < endTime ? VoteStatus.open : VoteStatus.ended;
  }

  /** The resident votes. */
  cast(vote: StoredVote, chosen: string[], now: number): void {
    if (this.statusOf(vote, now) !== VoteStatus.open) throw new Refusal("500", "当前不在投票时间内");
    if (vote.chosen.length > 0) throw new Refusal("500", "您已投过票");
    if (vote.ownerOnly && !this.owner) throw new Refusal("500", "仅限业主投票");
    const options = vote.options.filter(({ id }) => chosen.includes(id) && id !== SPOILT);
    const { least, most } = vote.several ?? { least: 1, most: 1 };
    const alone = options.length === 1 && options[0].sys === 1;
    const fits = options.every(({ sys }) => !sys) && options.length >= least && options.length <= most;
    if (options.length !== chosen.length || !(alone || fits)) throw new Refusal("500", "投票选项有误");
    for (const option of options) option.voteCount += 1;
    vote.chosen = chosen;
    this.count(vote, 1, OWN_AREA);
  }

  /** Some of the households that haven't yet, in tens. */
  neighboursVote(vote: StoredVote, households: number): void {
    const spoilt = vote.options.find(({ id }) => id === SPOILT);
    if (spoilt?.voteCount === 0) {
      spoilt.voteCount = SPOILT_PAPERS;
      this.count(vote, SPOILT_PAPERS, SPOILT_PAPERS * AREA);
    }
    const count = Math.min(households, Math.floor((HOUSEHOLDS - vote.voted) / 10) * 10);
    const options = vote.options.filter(({ id }) => id !== SPOILT);
    const marks = (count / leanings.length) * (vote.several?.least ?? 1);
    for (const leaning of leanings) options[leaning % options.length].voteCount += marks;
    this.count(vote, count, count * AREA);
  }

  startNow(vote: StoredVote, now: number): void {
    vote.beginTime = now;
  }

  endNow(vote: StoredVote, now: number): void {
    vote.endTime = now;
  }

  cancel(vote: StoredVote): void {
    vote.cancelled = true;
  }

  private count(vote: StoredVote, households: number, area: number): void {
    vote.voted += households;
    vote.votedArea += area;
  }
}
