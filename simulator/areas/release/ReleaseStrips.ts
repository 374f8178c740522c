import { makeAutoObservable } from "mobx";
import { DateFormat } from "../../../src/common/DateFormat";
import type { HouseRecord } from "../../../src/host/HouseRecord";
import { Refusal } from "../../estate/service";

/**
 * What somebody did with a request to carry goods out. A strip's status is the last step that moved it on; after an edit
 * it starts over.
 */
export const Step = {
  applied: 1,
  ownerAgreed: 2,
  ownerRefused: 3,
  officeAgreed: 4,
  officeRefused: 5,
  letOut: 6,
  gateRefused: 7,
  commented: 8,
  withdrawn: 9,
  edited: 10,
} as const;

/** What the next to decide makes of a status by agreeing. A refusal is one more. */
const agreements: Record<number, number> = {
  [Step.applied]: Step.ownerAgreed,
  [Step.ownerAgreed]: Step.officeAgreed,
  [Step.officeAgreed]: Step.letOut,
};

/** In these the applicant may edit a strip and take it back. */
const changeable: number[] = [Step.applied, Step.ownerRefused, Step.officeRefused];

export interface Person {
  id: string;
  name: string;
  icon: string;
  /** The role in a house, as `HouseRecord` has it, or at the estate: 4 office, 5 gate. */
  type: number;
  telephone: string;
}

interface LogEntry {
  id: number;
  type: number;
  time: string;
  content: string;
  user: Person;
  images: string[];
  remind: { userName: string }[];
}

/** What comes with a step. */
interface Remarks {
  content?: string;
  images?: string[];
  remind?: { userName: string }[];
  at?: number;
}

export interface StripWish {
  reason: string;
  items: string;
  images: string[];
  /** Local midnight. */
  releaseDateStamp: number;
}

export interface StoredStrip extends StripWish {
  id: number;
  status: number;
  user: Person;
  /** Who approves for the house. */
  owner: Person;
  house: HouseRecord;
  requestTime: string;
  /** Newest first. */
  logs: LogEntry[];
}

/** The midnight before. */
export const dayOf = (at: number): number => new Date(at).setHours(0, 0, 0, 0);

/** Whether somebody still has to decide about it. */
export const isOpen = ({ status }: StoredStrip): boolean => status in agreements;

/** Requests to carry goods out of the estate on a day, the newest first. */
export class ReleaseStrips {
  all: StoredStrip[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  apply(
    wish: StripWish,
    { user, owner, house }: Pick<StoredStrip, "user" | "owner" | "house">,
    at = Date.now(),
  ): StoredStrip {
    if (!wish.reason || !wish.items) throw new Refusal("500", "请填写完整");
    const requestTime = DateFormat.formatDate(at);
    const id = 60_001 + this.all.length;
    this.all.unshift({ ...wish, id, status: Step.applied, user, owner, house, requestTime, logs: [] });
    const [strip] = this.all;
    this.note(strip, Step.applied, user, { at });
    return strip;
  }

  /** Whoever has agreed so far is asked again. */
  edit(strip: StoredStrip, wish: StripWish): void {
    this.checkChangeable(strip);
    Object.assign(strip, wish, { status: Step.applied });
    this.note(strip, Step.edited, strip.user);
  }

  withdraw(strip: StoredStrip, content: string, at?: number): void {
    this.checkChangeable(strip);
    strip.status = Step.withdrawn;
    this.note(strip, Step.withdrawn, strip.user, { content, at });
  }

  decide(strip: StoredStrip, agreed: boolean, by: Person, remarks?: Remarks): void {
    if (!isOpen(strip)) throw new Refusal("500", "该放行条已处理");
    strip.status = agreements[strip.status] + (agreed ? 0 : 1);
    this.note(strip, strip.status, by, remarks);
  }

  note(
    strip: StoredStrip,
    type: number,
    user: Person,
    { content = "", images = [], remind = [], at = Date.now() }: Remarks = {},
  ): void {
    const id = strip.id * 100 + strip.logs.length;
    strip.logs.unshift({ id, type, time: DateFormat.formatDate(at), content, user, images, remind });
  }

  private checkChangeable({ status }: StoredStrip): void {
    if (!changeable.includes(status)) throw new Refusal("500", "当前状态不能修改或撤回");
  }
}
