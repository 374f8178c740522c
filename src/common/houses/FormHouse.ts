import { runInAction } from "mobx";
import type { HouseRecord } from "../../host/HouseRecord";
import { makeStore } from "../makeStore";
import { askHouses } from "./houses";

/** The house that a form is about: the resident's first one until they choose another. */
export class FormHouse {
  current?: HouseRecord = undefined;

  constructor() {
    makeStore(this, { ref: ["current"] });
  }

  /** Without an answer none is chosen; the list of houses then asks again. */
  async load(): Promise<void> {
    const answer = await askHouses();
    runInAction(() => {
      if (answer.ok) this.current ??= answer.data[0];
    });
  }

  choose(house: HouseRecord): void {
    this.current = house;
  }
}
