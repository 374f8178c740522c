import { runInAction } from "mobx";
import type { HouseRecord } from "../../host/HouseRecord";
import { makeStore } from "../makeStore";
import type { BasePage } from "../pages/BasePage";
import type { Answer } from "../Requests";
import { askHouses, housesIn } from "./houses";

/** The house that a form is about, out of those that the resident has in its community. */
export class FormHouse {
  /** Those in other communities too. */
  all: readonly HouseRecord[] = [];
  chosen?: HouseRecord = undefined;

  /** The community whose office gets the form. It knows no houses but its own. */
  constructor(readonly unitId?: string) {
    makeStore(this, { ref: ["all", "chosen"] });
  }

  get list(): readonly HouseRecord[] {
    return housesIn(this.unitId, this.all);
  }

  /** For forms that begin with the first house. */
  get current(): HouseRecord | undefined {
    return this.chosen ?? this.list[0];
  }

  async load(): Promise<Answer<HouseRecord[]>> {
    const answer = await askHouses();
    runInAction(() => {
      if (answer.ok) this.all = answer.data;
    });
    return answer;
  }

  /** Before a sheet of the houses opens: without any it asks the host again. Answers whether there are some. */
  async prepare(page: Pick<BasePage, "waitFor" | "tell" | "showToast">): Promise<boolean> {
    if (this.list.length > 0) return true;
    const answer = await page.waitFor(this.load());
    if (!answer.ok) page.tell(answer);
    else if (this.list.length === 0) page.showToast("您在本小区暂无房屋");
    return this.list.length > 0;
  }

  choose(house: HouseRecord): void {
    this.chosen = house;
  }
}
