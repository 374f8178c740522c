import { runInAction } from "mobx";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { makeStore } from "../../../../common/makeStore";
import { whileLoggedIn } from "../../../../smartHome/FB";
import type { FeebiServerRoom } from "../../../base/records";
import { serverRooms } from "../../../base/requests/houseLists";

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
    const answer = await whileLoggedIn(serverRooms());
    if (!isLatest()) return;
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (answer.ok) this.groupList = answer.data;
    });
  }

  clearAll(): void {
    this.questions.forget();
    this.groupList = [];
    this.hasFailed = false;
  }
}
