import { makeAutoObservable } from "mobx";
import { Refusal } from "../../estate/service";

export const PassType = { entryAndExit: 1, returnHome: 2, returnToWork: 3 } as const;
export const PassStatus = { waiting: 0, valid: 1, refused: 2, deleted: 3, expired: 4 } as const;

/** What is applied for, by the names under which screens get it back. */
export interface PassWish {
  /** The applicant's account. */
  userId: string;
  unitId: string;
  passType: number;
  /** 1 for the applicant, 2 for somebody of the family. */
  applyType: number;
  familyMemberId?: string;
  name: string;
  telephone: string;
  address: string;
  unitName: string;
  buildingName: string;
  roomName: string;
  frequency: string;
  proveImg: string;
  driveCarPlate?: string;
  outDateBegin?: string;
  outDateEnd?: string;
  outTimeBegin?: string;
  outTimeEnd?: string;
  homeIsolation?: number;
}

export interface StoredPass extends PassWish {
  id: number;
  entryRecordStatus: number;
  failReason?: string;
  createTime: number;
}

/** How a community controls who comes and goes. */
export interface PassControl {
  /** 0: passes for going out and in; 1: applications for travelling to work. */
  controlModel: number;
  /** 0: a pass needs a photo of the face, and the number of an identity card. */
  needPic: number;
  authRealname: number;
}

export const isPending = ({ entryRecordStatus }: StoredPass): boolean =>
  entryRecordStatus === PassStatus.waiting;

/** The passes of the estate, the newest first. */
export class Passes {
  all: StoredPass[] = [];
  /** By community. */
  readonly controls: Record<string, PassControl>;

  constructor(controls: Record<string, PassControl>) {
    this.controls = controls;
    makeAutoObservable(this);
  }

  controlOf(unitId: string): PassControl {
    const control = this.controls[unitId];
    if (!control) throw new Refusal("404", "小区不存在");
    return control;
  }

  /** Whoever waits for a pass or has one gets no second one of its kind. */
  holds(memberId: string, passType: number): boolean {
    return this.all.some(
      pass => pass.familyMemberId === memberId && pass.passType === passType && pass.entryRecordStatus < 2,
    );
  }

  apply(wish: PassWish, createTime = Date.now()): StoredPass {
    const { familyMemberId, passType } = wish;
    if (familyMemberId && this.holds(familyMemberId, passType)) throw new Refusal("500", "该成员已有凭证");
    const id = 5001 + this.all.length;
    this.all.unshift({ ...wish, id, entryRecordStatus: PassStatus.waiting, createTime });
    return this.all[0];
  }

  approve(pass: StoredPass): void {
    pass.entryRecordStatus = PassStatus.valid;
  }

  refuse(pass: StoredPass, reason: string): void {
    pass.entryRecordStatus = PassStatus.refused;
    pass.failReason = reason;
  }

  expire(pass: StoredPass): void {
    pass.entryRecordStatus = PassStatus.expired;
  }

  remove(pass: StoredPass): void {
    if (pass.entryRecordStatus !== PassStatus.valid) throw new Refusal("500", "该凭证不能删除");
    pass.entryRecordStatus = PassStatus.deleted;
  }
}
