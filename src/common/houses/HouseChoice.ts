import { runInAction } from "mobx";
import type { HouseRecord } from "../../host/HouseRecord";
import { makeStore } from "../makeStore";
import { NewestAnswer } from "../NewestAnswer";
import { askHouses, housesIn } from "./houses";

/** Which of their houses a resident pays for: the first one until they choose another. */
export class HouseChoice {
  roomList: HouseRecord[] = [];
  currentHouseIndex = 0;
  /** The host has told, and the resident has no house here. */
  hasNone = false;
  private readonly answers = new NewestAnswer();

  /** Only houses of this community can be chosen: the requests for them carry its id. */
  constructor(private readonly unitId?: string) {
    makeStore(this, { plain: ["answers"], ref: ["roomList"] });
  }

  get current(): HouseRecord | undefined {
    return this.roomList[this.currentHouseIndex];
  }

  get addresses(): string[] {
    return this.roomList.map(({ address }) => address ?? "");
  }

  /**
   * Asks the host again; answers whether it has told. If not, there are no houses. The chosen one stays, as long as
   * there are so many.
   */
  async load(): Promise<boolean> {
    const counts = this.answers.ask();
    const answer = await askHouses();
    // The host has told something newer meanwhile.
    if (!counts(answer.ok)) return true;
    runInAction(() => {
      this.roomList = answer.ok ? housesIn(this.unitId, answer.data) : [];
      this.hasNone = answer.ok && this.roomList.length === 0;
      if (this.roomList.length > 0 && !this.current) this.currentHouseIndex = 0;
    });
    return answer.ok;
  }

  choose(index: number): void {
    this.currentHouseIndex = index;
  }
}
