import { listFrom } from "../../common/replies";

/** Codes come as numbers or as texts, whichever the server likes. */
export type Code = number | string;

/** Who applied for a strip, approves it, or wrote an entry of its log. */
export interface ReleaseStripPerson {
  id?: Code;
  name?: string;
  icon?: string;
  /** A `ReleaseStripUserType`. */
  type?: Code;
  /** Only the applicant and the approver can be called. */
  telephone?: string;
}

export interface ReleaseStripLog {
  id: Code;
  /** What was done; `stepMark` has it in words. */
  type: Code;
  time: string;
  content?: string;
  user?: ReleaseStripPerson;
  images?: string[];
  /** Whom the author asked to read it. */
  remind?: { userName: string }[];
}

/** Leave to carry goods out of the estate on a day, as lists have it. */
export interface ReleaseStrip {
  id: Code;
  /** A `ReleaseStripStatus`. */
  status: Code;
  statusStr: string;
  user?: ReleaseStripPerson;
  /** The names of community, building and room in one. */
  fullAddress: string;
  items: string;
  releaseDate: string;
  postponeDays?: string;
}

export interface ReleaseStripRecord extends ReleaseStrip {
  /** Who approves it. */
  owner?: ReleaseStripPerson;
  /** 0 where there is none. */
  releaseDateStamp: number;
  reason: string;
  images?: string[];
  requestTime: string;
  /** The latest entries. */
  logs?: ReleaseStripLog[];
}

export const remindText = ({ remind }: ReleaseStripLog): string =>
  listFrom(remind)
    .map(({ userName = "" }) => `@${userName}`)
    .join(" ");
