import type { Answer } from "../../common/Requests";

/**
 * Finds what was made by a try that nobody answered, for whoever goes on with it: a row that a list didn't hold before
 * the first try.
 */
export class Newcomer<T> {
  private before?: ReadonlySet<unknown>;

  constructor(
    private readonly list: () => Promise<Answer<T[]>>,
    /** Tells rows apart. */
    private readonly key: (row: T) => unknown,
  ) {}

  /** To be asked before each try. Ahead of the first one there is nothing to find. */
  async find(isIt: (row: T) => boolean): Promise<Answer<T | undefined>> {
    const now = await this.list();
    if (!now.ok) return now;
    const { before } = this;
    this.before ??= new Set(now.data.map(this.key));
    return { ...now, data: before && now.data.find(row => isIt(row) && !before.has(this.key(row))) };
  }
}
