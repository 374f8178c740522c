/** How far a vote is. Whatever else the server sends counts as ended. */
export const VoteStatus = { ready: "1", open: "2", cancelled: "3", ended: "4" } as const;

/** A vote in the list; all texts are shown as they come. */
export interface VoteListRow {
  id: string | number;
  title: string;
  status: string;
  subTitle: string;
  beginTime: string;
  endTime: string;
  scope: string;
  progress: string;
}

/** Integers and flags come as numbers or as texts. */
type Figure = number | string;

/** A vote in full, as the server sends it. */
export interface VoteRecord {
  /** The estate that votes. */
  unitId?: Figure;
  title?: string;
  /** HTML; may be empty. */
  detail?: string;
  status: Figure;
  /** In milliseconds, on the server's clock. */
  beginTime: Figure;
  endTime: Figure;
  serverTimeStamp: Figure;
  ownerOnly?: Figure | boolean;
  /** The vote has options of its own; otherwise it is a motion, to agree with or not. */
  enableOption?: Figure | boolean;
  enableMulselect?: Figure | boolean;
  mulselectMin?: Figure;
  mulselectMax?: Figure;
  /** 1: this resident has voted. */
  selected?: Figure;
  voteOptions?: VoteOptionRecord[];

  /** 1: enough have taken part. */
  isValid?: Figure;
  /** Residents who may vote, who have and who haven't, and the floor area of their houses in square metres. */
  totalNum?: Figure;
  votedNum?: Figure;
  notVoteNum?: Figure;
  totalAreaNum?: Figure;
  votedAreaNum?: Figure;
  notVoteAreaNum?: Figure;
  voteRateDesc?: string;
  voteAreaRateDesc?: string;
  agreeRateDesc?: string;
  agreeAreaRateDesc?: string;
}

export interface VoteOptionRecord {
  id: Figure;
  title: string;
  voteCount: Figure;
  /** 1: agree, disagree or abstain, rather than one of the vote's own options. */
  sys?: Figure;
  /** 1: this one abstains. */
  waiver?: Figure;
  /** HTML; may be empty. */
  detail?: string;
  selected?: Figure | boolean;
}
