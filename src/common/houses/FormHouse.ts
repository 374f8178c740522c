import { runInAction } from "mobx";
import type { HouseRecord } from "../../host/HouseRecord";
import { makeStore } from "../makeStore";
import { askHouses, housesIn } from "./houses";

/** The house that a form is about: the resident's first one in the community until they choose another. */
export class FormHouse {
  current?: HouseRecord = undefined;

  /** The community whose office gets the form. It knows no houses but its own. */
  constructor(readonly unitId?: string) {
    makeStore(this, { ref: ["current"] });
  }

  /** Without an answer none is chosen; the list of houses then asks again. */
  async load(): Promise<void> {
    const answer = await askHouses();
    runInAction(() => {
      if (answer.ok) this.current ??= housesIn(this.unitId, answer.data)[0];
    });
  }

  choose(house: HouseRecord): void {
    this.current = house;
  }
}
