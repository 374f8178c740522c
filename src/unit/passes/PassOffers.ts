import { runInAction } from "mobx";
import { LocalStore, stored } from "../../common/LocalStore";
import { makeStore } from "../../common/makeStore";
import type { Answer } from "../../common/Requests";
import { askPassControl, type PassControlModel } from "../PassControlModel";

const KEY = "returnWorkKey";

/** What a community lets its residents apply for. Until it answers, its last answer counts, which the phone keeps. */
export class PassOffers {
  controlModel = -1;
  hasFailed = false;
  private hasAnswered = false;

  /** `params` are those of the host. */
  constructor(private readonly params: object) {
    makeStore(this, { plain: ["params", "hasAnswered"] });
  }

  recall(): void {
    LocalStore.inquireData<{ [KEY]?: number }>(KEY, value =>
      runInAction(() => {
        const last = stored(value)?.[KEY];
        if (!this.hasAnswered && last !== undefined) this.controlModel = Number(last);
      }),
    );
  }

  async load(): Promise<Answer<PassControlModel | undefined>> {
    const answer = await askPassControl(this.params);
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (!answer.ok) return;
      this.hasAnswered = true;
      if (answer.data) this.controlModel = Number(answer.data.controlModel ?? -1);
      LocalStore.saveData(KEY, { [KEY]: this.controlModel });
    });
    return answer;
  }
}
