import { runInAction } from "mobx";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { HouseChoice } from "../../houses/HouseChoice";
import { LatestQuestion } from "../../LatestQuestion";
import { makeStore } from "../../makeStore";
import { type Answer, NO_REPLY } from "../../Requests";

/** What the current house owes, for the screens on which residents begin to pay. */
export class HouseDues<T> {
  /** Undefined before the first answer. It stays until the next one, also after another house was chosen. */
  data: T | undefined = undefined;
  /** The houses didn't arrive, or the dues of one whose dues weren't there yet. Only dues that arrive end this. */
  networkError = false;
  private owner: string | undefined = undefined;
  /** A later one is about another house or period, or follows a payment: what was asked for before tells nothing. */
  private readonly questions = new LatestQuestion();

  constructor(
    readonly houses: HouseChoice,
    private readonly ask: (house: HouseRecord) => Promise<Answer<T>>,
  ) {
    makeStore(this, { plain: ["houses", "ask", "questions"], ref: ["data"] });
  }

  /** Whether `data` is about the current house. What isn't must not be paid. */
  get isCurrent(): boolean {
    return this.owner !== undefined && this.owner === this.houses.current?.rid;
  }

  /** For the opening and every retry: asks for the houses first. */
  async open(): Promise<Answer<T> | undefined> {
    const hasTold = await this.houses.load();
    const answer = await this.load();
    if (hasTold) return answer;
    this.fail();
    return { ok: false, desc: NO_REPLY };
  }

  /**
   * Gives the answer; nothing without a house, and when a later question has overtaken this one. Whoever comes back from
   * a payment (`hasPaid`) mustn't read meanwhile that they still owe it.
   */
  async load(hasPaid = false): Promise<Answer<T> | undefined> {
    const isLatest = this.questions.ask();
    const house = this.houses.current;
    if (!house) return undefined;
    if (hasPaid && this.data) this.forget();
    const answer = await this.ask(house);
    if (!isLatest()) return undefined;
    runInAction(() => {
      this.networkError = !answer.ok && !this.isCurrent;
      if (!answer.ok) return;
      this.data = answer.data;
      this.owner = house.rid;
    });
    return answer;
  }

  forget(): void {
    this.data = undefined;
    this.owner = undefined;
    this.networkError = false;
  }

  fail(): void {
    this.networkError = true;
  }
}
