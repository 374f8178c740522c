import { compareStructural, runInAction } from "mobx";
import { makeStore } from "./makeStore";
import { NewestAnswer } from "./NewestAnswer";
import type { Answer, Refused } from "./Requests";

/** What a screen shows of one answer: nothing yet, its payload, or that it didn't arrive. */
export class Loaded<T> {
  data: T | undefined = undefined;
  /** The last answer was a refusal, or held nothing. */
  hasFailed = false;
  /** The resident has pulled for a newer one. */
  refreshing = false;
  private readonly answers = new NewestAnswer();
  /** The question to which the resident awaits the answer. */
  private awaited: object | undefined = undefined;

  /** `refused` tells the resident. */
  constructor(
    private readonly ask: () => Promise<Answer<T>>,
    private readonly refused: (answer: Refused) => void = () => {},
  ) {
    makeStore(this, { plain: ["ask", "refused", "answers", "awaited"], ref: ["data"] });
  }

  /** What has arrived stays until a newer answer replaces it. */
  async load(): Promise<void> {
    const counts = this.answers.ask();
    this.hasFailed = false;
    this.awaited = counts;
    const answer = await this.ask();
    const isAwaited = this.awaited === counts;
    if (isAwaited) this.awaited = undefined;
    // Of a newer question the resident hears, or has heard, by itself.
    if (!counts(answer.ok) || !(answer.ok || isAwaited)) return;
    runInAction(() => {
      this.hasFailed = !answer.ok || (answer.data ?? undefined) === undefined;
      if (answer.ok) this.data = answer.data;
    });
    if (!answer.ok) this.refused(answer);
  }

  /** Somebody else may have changed it. This asks quietly: nothing is shown or told but what has changed. */
  async lookAgain(): Promise<void> {
    if (this.awaited) return;
    if (this.data === undefined && !this.hasFailed) return this.load();
    const counts = this.answers.ask();
    const answer = await this.ask();
    if (!answer.ok || (answer.data ?? undefined) === undefined || !counts(true)) return;
    runInAction(() => {
      this.hasFailed = false;
      if (!compareStructural(answer.data, this.data)) this.data = answer.data;
    });
  }

  /**
   * What the resident has done is newer than any answer that is still on its way. Answers whether one was awaited: that
   * has to be asked for anew.
   */
  outdate(): boolean {
    const { awaited } = this;
    this.answers.outdate();
    this.awaited = undefined;
    return awaited !== undefined;
  }

  /** What the resident has made of it. */
  take(data: T | undefined): void {
    this.outdate();
    this.data = data;
  }

  async refresh(): Promise<void> {
    this.refreshing = true;
    await this.load();
    runInAction(() => {
      this.refreshing = false;
    });
  }
}
