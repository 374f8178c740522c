import { aiotUserId } from "../../smartHome/FB";
import type { FamilyGroupStore } from "../base/family/FamilyGroupStore";

/** A load of something that belongs to the current family group. Several parts of the home may want it at once. */
export class GroupLoad {
  private underWay?: { groupId: string; answer: Promise<void> };

  constructor(
    private readonly groupVm: FamilyGroupStore,
    private readonly load: (userId: string, groupId: string) => Promise<void>,
  ) {}

  /** Waits for the load that is on its way, or starts one. Without a current group nothing is asked. */
  join(): Promise<void> {
    const { underWay, groupVm } = this;
    const joins = underWay && underWay.groupId === groupVm.currentHomeGroup?.groupId;
    return joins ? underWay.answer : this.renew();
  }

  /** What has changed may be missing in a load that is on its way: that one starts anew. */
  async correct(): Promise<void> {
    if (this.underWay) await this.renew();
  }

  /** Starts anew after something has changed: a load that is on its way may not know of it. */
  async renew(): Promise<void> {
    const groupId = this.groupVm.currentHomeGroup?.groupId;
    if (!groupId) return;
    const started = { groupId, answer: this.load(aiotUserId(), groupId) };
    this.underWay = started;
    try {
      await started.answer;
    } finally {
      if (this.underWay === started) this.underWay = undefined;
    }
  }
}
