import { runInAction } from "mobx";
import { FormHouse } from "../common/houses/FormHouse";
import { makeStore } from "../common/makeStore";
import type { Answer } from "../common/Requests";
import { listFrom } from "../common/replies";
import type { HostParams } from "../host/HostLaunchProps";
import type { HouseRecord } from "../host/HouseRecord";
import { askUnit } from "./askUnit";
import type { HouseholdMember } from "./HouseholdMember";
import { houseCodes } from "./houseCodes";

/** The kind of the pass, as `PassType` and `ApplyType` have it; some requests want texts. */
interface PassKind {
  passType: number | string;
  applyType: number | string;
}

/** Whom a pass is for: somebody in one of the resident's houses. */
export class PassHolder {
  readonly house: FormHouse;
  members: readonly HouseholdMember[] = [];
  chosen?: HouseholdMember = undefined;
  /** The service has said that nobody in the house may have the pass. */
  private isNobodyLeft = false;

  constructor(
    private readonly params: HostParams,
    private readonly kind: PassKind,
    /** What the resident reads when nobody in the house may have the pass. */
    readonly nobodyLeft: string,
  ) {
    this.house = new FormHouse(params.unitId);
    makeStore(this, { plain: ["house", "params", "kind", "nobodyLeft"], ref: ["members", "chosen"] });
  }

  get names(): string[] {
    return this.members.map(({ name }) => name);
  }

  /** What the resident reads when they send the form without a choice. */
  get nobodyChosen(): string {
    return this.isNobodyLeft ? this.nobodyLeft : "请选择家庭成员";
  }

  /** Nobody lives in two houses: with another one the choice of a person begins anew. */
  chooseHouse(house: HouseRecord): void {
    if (house === this.house.chosen) return;
    this.house.choose(house);
    this.members = [];
    this.chosen = undefined;
    this.isNobodyLeft = false;
  }

  /**
   * Who may have the pass. Nothing when no house is chosen, or by now another one. An empty answer leaves those who were
   * found before.
   */
  async loadMembers(): Promise<Answer<HouseholdMember[]> | undefined> {
    const house = this.house.chosen;
    if (!house) return undefined;
    const parameters = { ...this.params, ...houseCodes(house), ...this.kind };
    const answer = await askUnit<HouseholdMember[]>("ncov/pass-voucher/member-list", parameters);
    if (this.house.chosen !== house) return undefined;
    const data = answer.ok ? listFrom(answer.data) : [];
    runInAction(() => {
      this.isNobodyLeft = answer.ok && data.length === 0;
      if (data.length > 0) this.members = data;
    });
    return answer.ok ? { ...answer, data } : answer;
  }

  choose(index: number): void {
    this.chosen = this.members[index];
  }
}
