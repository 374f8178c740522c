import { makeAutoObservable } from "mobx";
import { people } from "../../../estate/home/people";
import { timeText } from "../../../estate/replies/timeText";
import { Step } from "../../release/ReleaseStrips";

/** Who has to let the goods go next, or how it ended. */
const SheetStatus = { owner: 1, office: 2, refused: 3, gate: 4, released: 5, expired: 6 } as const;

interface Decider {
  role: "owner" | "office" | "gate";
  name: string;
  /** The step that they take by agreeing. A refusal is one more. */
  agreed: number;
  /** The status after they have agreed. */
  next: number;
}

/** Who decides about a sheet of a status. */
export const deciders: Record<number, Decider> = {
  [SheetStatus.owner]: {
    role: "owner",
    name: people.resident.username,
    agreed: Step.ownerAgreed,
    next: SheetStatus.office,
  },
  [SheetStatus.office]: {
    role: "office",
    name: "孙丽华",
    agreed: Step.officeAgreed,
    next: SheetStatus.gate,
  },
  [SheetStatus.gate]: { role: "gate", name: "赵国庆", agreed: Step.letOut, next: SheetStatus.released },
};

export interface SheetWish {
  xid: string;
  reason: string;
  items: string;
  imgList: string[];
  userName: string;
  userIcon?: string;
  userPhone: string;
  unitId: string;
  unitName: string;
  buildingCode?: string;
  buildingName: string;
  roomCode: string;
  roomName: string;
  /** "2024-05-31 00:00:00". */
  releaseDate: string;
}

interface SheetLogEntry {
  id: number;
  rcId: number;
  fromUserName: string;
  opType: number;
  opTime: string;
  content: string;
}

interface StoredSheet extends SheetWish {
  id: number;
  status: number;
  reqTime: string;
  /** Oldest first. */
  log: SheetLogEntry[];
}

/** Requests to carry goods out of the estate, the newest first. */
export class ReleaseSheets {
  all: StoredSheet[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  apply(wish: SheetWish, at = Date.now()): StoredSheet {
    const id = 801 + this.all.length;
    this.all.unshift({ ...wish, id, status: SheetStatus.owner, reqTime: timeText(at), log: [] });
    const [sheet] = this.all;
    this.note(sheet, Step.applied, wish.userName, "", at);
    return sheet;
  }

  note(sheet: StoredSheet, opType: number, fromUserName: string, content = "", at = Date.now()): void {
    const id = sheet.id * 100 + sheet.log.length;
    sheet.log.push({ id, rcId: sheet.id, fromUserName, opType, opTime: timeText(at), content });
  }

  /** Whoever's turn it is decides; a remark says why not. */
  decide(sheet: StoredSheet, agreed: boolean, remark = "", at?: number): void {
    const decider = deciders[sheet.status];
    if (!decider) return;
    sheet.status = agreed ? decider.next : SheetStatus.refused;
    this.note(sheet, decider.agreed + (agreed ? 0 : 1), decider.name, remark, at);
  }

  /** The day for which a sheet was has passed. */
  expire(now: number): void {
    const today = timeText(now).slice(0, 10);
    for (const sheet of this.all)
      if (sheet.status in deciders && sheet.releaseDate.slice(0, 10) < today)
        sheet.status = SheetStatus.expired;
  }
}
