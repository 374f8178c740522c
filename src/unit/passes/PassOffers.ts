import { runInAction } from "mobx";
import { LocalStore, stored } from "../../common/LocalStore";
import { makeStore } from "../../common/makeStore";
import type { Answer } from "../../common/Requests";
import { askPassControl, type PassControlModel } from "../PassControlModel";

const KEY = "returnWorkKey";

/** What a community lets its residents apply for. Until it has told, what it told last counts. */
export class PassOffers {
  controlModel = -1;
  hasFailed = false;
  private isTold = false;

  /** `params` are those of the host. */
  constructor(private readonly params: object) {
    makeStore(this, { plain: ["params", "isTold"] });
  }

  recall(): void {
    LocalStore.inquireData<{ [KEY]?: number }>(KEY, value =>
      runInAction(() => {
        const last = stored(value)?.[KEY];
        if (!this.isTold && last !== undefined) this.controlModel = Number(last);
      }),
    );
  }

  async load(): Promise<Answer<PassControlModel | undefined>> {
    const answer = await askPassControl(this.params);
    runInAction(() => {
      this.hasFailed = !answer.ok;
      if (!answer.ok) return;
      this.isTold = true;
      if (answer.data) this.controlModel = Number(answer.data.controlModel ?? -1);
      LocalStore.saveData(KEY, { [KEY]: this.controlModel });
    });
    return answer;
  }
}
