import { runInAction } from "mobx";
import { LocalStore, stored } from "../../common/LocalStore";
import { makeStore } from "../../common/makeStore";
import type { Answer } from "../../common/Requests";
import type { HostParams } from "../../host/HostLaunchProps";
import { askPassControl, type PassControlModel } from "../PassControlModel";

const KEY = "returnWorkKey";

interface LastAnswer {
  [KEY]: number;
  /** The community that has given it. */
  unitId?: string;
}

/** What a community lets its residents apply for. Until it answers, its last answer counts, which the phone keeps. */
export class PassOffers {
  controlModel = -1;
  hasFailed = false;
  private hasAnswered = false;

  /** `params` are those of the host. */
  constructor(private readonly params: HostParams) {
    makeStore(this, { plain: ["params", "hasAnswered"] });
  }

  recall(): void {
    LocalStore.inquireData<LastAnswer>(KEY, value =>
      runInAction(() => {
        const last = stored(value);
        const isOurs = last && String(last.unitId) === String(this.params.unitId);
        if (!this.hasAnswered && isOurs) this.controlModel = Number(last[KEY]);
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
      const { unitId } = this.params;
      LocalStore.saveData(KEY, { [KEY]: this.controlModel, unitId } satisfies LastAnswer);
    });
    return answer;
  }
}
