import { makeStore } from "../../common/makeStore";
import { type Counts, NewestAnswer } from "../../common/NewestAnswer";

/**
 * The state of a device as its panel shows it: what the device told, and over that what it was asked for. Accepted
 * wishes stay too, so that a late answer to an earlier question can't undo them. A wish that is taken back uncovers
 * what lies beneath it.
 */
export class PanelState<T extends object> {
  private wishes: Partial<T>[] = [];
  /** The wishes that the device hasn't answered yet. */
  private readonly open = new Set<Partial<T>>();
  private readonly answers = new NewestAnswer();

  constructor(public told: T) {
    makeStore(this, { ref: ["told", "wishes"], plain: ["open", "answers"] });
  }

  get shown(): T {
    return Object.assign({}, this.told, ...this.wishes);
  }

  /** Whether the device has been asked for another value since it told this one. */
  awaits(name: keyof T): boolean {
    return this.wishes.some(wish => name in wish);
  }

  learn(told: Partial<T>): void {
    this.told = { ...this.told, ...told };
  }

  /**
   * The device is asked anew: what it tells from now on counts more than what it has agreed to before. A wish that it is
   * still to answer stays above that: the device may tell what held before it. Gives what tells whether the answer counts.
   */
  settle(): Counts {
    const isOpen = (wish: Partial<T>) => this.open.has(wish);
    const agreed = this.wishes.filter(wish => !isOpen(wish));
    if (agreed.length > 0) this.answers.outdate();
    this.told = Object.assign({}, this.told, ...agreed);
    this.wishes = this.wishes.filter(isOpen);
    return this.answers.ask();
  }

  /** Shows a wish before the device has answered. */
  ask(wish: Partial<T>): void {
    this.open.add(wish);
    this.wishes = [...this.wishes, wish];
  }

  /** The device has answered a wish, or never will. */
  accept(wish: Partial<T>): void {
    this.open.delete(wish);
  }

  /**
   * The device has refused. Where its answer got lost, and it has been asked again, what it `told` then takes the wish's
   * place: beneath it may lie an older one.
   */
  takeBack(wish: Partial<T>, told?: Partial<T>): void {
    this.wishes = this.wishes.flatMap(other => (other === wish ? (told ?? []) : other));
  }

  /** The device has had time to follow: from now on its own reports count. */
  fulfil(wish: Partial<T>): void {
    this.takeBack(wish);
    this.learn(wish);
  }
}
