import { runInAction } from "mobx";
import { askHouses, housesIn } from "../common/houses/houses";
import { makeStore } from "../common/makeStore";
import type { Answer } from "../common/Requests";
import type { HouseRecord } from "../host/HouseRecord";

/** The house that an application is about, out of those that the resident has in its community. */
export class HousePick {
  list: readonly HouseRecord[] = [];
  chosen?: HouseRecord = undefined;

  constructor(private readonly unitId?: string) {
    makeStore(this, { ref: ["list", "chosen"] });
  }

  get addresses(): string[] {
    return this.list.map(({ address }) => address ?? "");
  }

  async load(): Promise<Answer<HouseRecord[]>> {
    const answer = await askHouses();
    runInAction(() => {
      if (answer.ok) this.list = housesIn(this.unitId, answer.data);
    });
    return answer;
  }

  choose(index: number): void {
    this.chosen = this.list[index];
  }
}
