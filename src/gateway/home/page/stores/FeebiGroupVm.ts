import { makeAutoObservable, observableRef, runInAction } from "mobx";
import { listFrom } from "../../../../common/replies";
import { LatestQuestion } from "../../../../newsmarthomealot/home/base/LatestQuestion";
import type { FeebiServerRoom } from "../../base/records";
import { FeebiGroupModel } from "./FeebiGroupModel";
import { inThisHouse } from "./inThisHouse";

/** The rooms of the house. */
export class FeebiGroupVm {
  groupList: FeebiServerRoom[] = [];
  /** They didn't arrive when they were last asked for. */
  hasFailed = false;

  private readonly model = new FeebiGroupModel();
  private readonly questions = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "model" | "questions">(
      this,
      { groupList: observableRef, model: false, questions: false },
      { autoBind: true },
    );
  }

  async getGroupList(): Promise<void> {
    const isLatest = this.questions.ask();
    const answer = await inThisHouse(this.model.getAllRoomList());
    if (!isLatest()) return;
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (answer.ok) this.groupList = listFrom(answer.data);
    });
  }

  clearAll(): void {
    // What is still on its way isn't wanted any more.
    this.questions.ask();
    this.groupList = [];
    this.hasFailed = false;
  }
}
