/** What a pass is for. */
export const PassType = { entryAndExit: 1, returnHome: 2, returnToWork: 3 } as const;
export type PassType = (typeof PassType)[keyof typeof PassType];

/** Who applies: the resident for themself, or for somebody of the family. */
export const ApplyType = { self: 1, family: 2 } as const;
export type ApplyType = (typeof ApplyType)[keyof typeof ApplyType];

export const PassStatus = { underReview: 0, valid: 1, refused: 2, deleted: 3, expired: 4 } as const;

/** A pass, or an application for one. Some servers send its numbers as texts. */
export interface PassVoucher {
  id: number | string;
  passType: number | string;
  applyType?: number | string;
  /** A `PassStatus`. */
  entryRecordStatus?: number | string;
  failReason?: string;
  /** The house, as residents read it. */
  address?: string;
  name?: string;
  telephone?: string;
  /** How often a day its holder goes out: a number, or in words. */
  frequency?: string;
  /** Epoch milliseconds. */
  createTime?: number | string;
  buildingName?: string;
  unitName?: string;
  roomName?: string;
  /** Only of a journey to work: its days ("2020-02-10"), and from when until when on each ("08:30:00"). */
  outDateBegin?: string;
  outDateEnd?: string;
  outTimeBegin?: string;
  outTimeEnd?: string;
  /** 1 for somebody who has to stay at home. */
  homeIsolation?: number | string;
  driveCarPlate?: string;
  /** Addresses of photos, with commas between. */
  proveImg?: string;
  userId?: string;
}
