import { compareStructural, runInAction } from "mobx";
import { LatestQuestion } from "./LatestQuestion";
import { makeStore } from "./makeStore";
import type { Answer, Refused } from "./Requests";

/** What a screen shows of one answer: nothing yet, its payload, or that it didn't arrive. */
export class Loaded<T> {
  data: T | undefined = undefined;
  /** The last answer was a refusal, or held nothing. */
  hasFailed = false;
  /** The resident has pulled for a newer one. */
  refreshing = false;
  private readonly questions = new LatestQuestion();
  /** The resident waits for an answer. */
  private isAwaited = false;

  /** `refused` tells the resident. */
  constructor(
    private readonly ask: () => Promise<Answer<T>>,
    private readonly refused: (answer: Refused) => void = () => {},
  ) {
    makeStore(this, { plain: ["ask", "refused", "questions", "isAwaited"], ref: ["data"] });
  }

  /** What has arrived stays until the answer replaces it. Only that to the latest question counts. */
  async load(): Promise<void> {
    const isLatest = this.questions.ask();
    this.hasFailed = false;
    this.isAwaited = true;
    const answer = await this.ask();
    if (!isLatest()) return;
    this.isAwaited = false;
    runInAction(() => {
      this.hasFailed = !answer.ok || (answer.data ?? undefined) === undefined;
      if (answer.ok) this.data = answer.data;
    });
    if (!answer.ok) this.refused(answer);
  }

  /** Somebody else may have changed it. This asks quietly: nothing is shown or told but what has changed. */
  async lookAgain(): Promise<void> {
    if (this.isAwaited) return;
    if (this.data === undefined && !this.hasFailed) return this.load();
    const isLatest = this.questions.ask();
    const answer = await this.ask();
    if (!isLatest() || !answer.ok || (answer.data ?? undefined) === undefined) return;
    runInAction(() => {
      this.hasFailed = false;
      if (!compareStructural(answer.data, this.data)) this.data = answer.data;
    });
  }

  async refresh(): Promise<void> {
    this.refreshing = true;
    await this.load();
    runInAction(() => {
      this.refreshing = false;
    });
  }
}
