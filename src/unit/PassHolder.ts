import { makeAutoObservable, observableRef, runInAction } from "mobx";
import type { Answer } from "../common/Requests";
import { listFrom } from "../common/replies";
import type { HouseRecord } from "../host/HouseRecord";
import type { HouseholdMember } from "./HouseholdMember";
import { HousePick } from "./HousePick";

/** Whom a pass is for: somebody in one of the resident's houses. */
export class PassHolder {
  readonly house = new HousePick();
  members: readonly HouseholdMember[] = [];
  chosen?: HouseholdMember = undefined;
  /** The service has said that nobody in the house may have the pass. */
  isNobodyLeft = false;

  /** `ask` finds those in a house who may still have the pass. */
  constructor(private readonly ask: (house: HouseRecord) => Promise<Answer<HouseholdMember[]>>) {
    makeAutoObservable<this, "ask">(
      this,
      { house: false, ask: false, members: observableRef, chosen: observableRef },
      { autoBind: true },
    );
  }

  get names(): string[] {
    return this.members.map(({ name }) => name);
  }

  /** Nobody lives in two houses: with another one the choice of a person begins anew. */
  chooseHouse(index: number): void {
    const before = this.house.chosen;
    this.house.choose(index);
    if (this.house.chosen === before) return;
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
    const answer = await this.ask(house);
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
