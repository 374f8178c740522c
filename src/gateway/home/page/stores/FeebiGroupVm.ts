import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import type { FeebiServerRoom } from "../../base/records";
import { serverRooms } from "../../base/requests/houseLists";
import { inThisHouse } from "./inThisHouse";

/** The rooms of the house. */
export class FeebiGroupVm {
  groupList: FeebiServerRoom[] = [];
  /** They didn't arrive when they were last asked for. */
  hasFailed = false;

  private readonly questions = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["questions"], ref: ["groupList"] });
  }

  async getGroupList(): Promise<void> {
    const isLatest = this.questions.ask();
    const answer = await inThisHouse(serverRooms());
    if (!isLatest()) return;
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (answer.ok) this.groupList = answer.data;
    });
  }

  clearAll(): void {
    // What is still on its way isn't wanted any more.
    this.questions.ask();
    this.groupList = [];
    this.hasFailed = false;
  }
}
