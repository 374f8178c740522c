import { type Answer, isUnanswered } from "./Requests";

/**
 * Makes what a list shows, such as a home or a scene, and makes it once. After a try without an answer it may be there
 * all the same, so the next try looks for it first.
 */
export class Creation<T> {
  /** What the list held before the first try of which nothing was heard. */
  private before?: ReadonlySet<unknown>;

  constructor(
    private readonly list: () => Promise<Answer<T[]>>,
    /** Tells rows apart. */
    private readonly key: (row: T) => unknown,
  ) {}

  /** `known` is what the list holds now, as far as the screen knows; `isIt` recognises what is made. */
  async make(
    request: () => Promise<Answer<unknown>>,
    isIt: (row: T) => boolean,
    known: readonly T[] = [],
  ): Promise<Answer<unknown>> {
    const before = this.before ?? new Set(known.map(this.key));
    if (this.before) {
      const now = await this.list();
      if (!now.ok) return now;
      this.before = undefined;
      if (now.data.some(row => isIt(row) && !before.has(this.key(row)))) return now;
    }
    const answer = await request();
    if (isUnanswered(answer)) this.before = before;
    return answer;
  }
}
