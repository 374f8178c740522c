import { type Answer, isUnanswered } from "./Requests";

/**
 * Makes what a list shows, such as a home or a scene, and makes it once. After a try without an answer it may be there
 * all the same, so the next try looks for it first: for a row that the list didn't hold before. What has changed since
 * then is made anew: two are better than a wrong one.
 */
export class Creation<T> {
  private before?: ReadonlySet<unknown>;
  /** What was sent at the last try, as text. */
  private sent?: string;

  constructor(
    private readonly list: () => Promise<Answer<T[]>>,
    /** Tells rows apart. */
    private readonly key: (row: T) => unknown,
  ) {}

  /**
   * `isIt` recognises what is made; `known` is what the list holds now, where the screen knows it; `content` is whatever
   * the resident may have changed since the last try and `isIt` can't see, such as photos.
   */
  async make<R>(
    request: () => Promise<Answer<R>>,
    isIt: (row: T) => boolean,
    known: readonly T[] = [],
    content?: unknown,
  ): Promise<Answer<R | T>> {
    const sent = JSON.stringify(content);
    const hasChanged = this.before !== undefined && sent !== this.sent;
    this.sent = sent;
    if (hasChanged) this.before = undefined;
    const found = await this.find(isIt, hasChanged ? undefined : known);
    if (!found.ok) return found;
    const { data } = found;
    return this.heard(data === undefined ? await request() : { ...found, data });
  }

  /** Whoever asks with `find` tells how their try has ended: an answered one leaves nothing to look for. */
  heard<A extends Answer<unknown>>(answer: A): A {
    if (!isUnanswered(answer)) this.before = undefined;
    return answer;
  }

  /**
   * What an earlier try has made, for whoever goes on with it. To be asked before each try: ahead of the first one there
   * is nothing to find, but what is there already has to be known.
   */
  async find(isIt: (row: T) => boolean, known?: readonly T[]): Promise<Answer<T | undefined>> {
    const { before } = this;
    const now: Answer<readonly T[]> =
      known && !before ? { ok: true, data: known, reply: {} } : await this.list();
    if (!now.ok) return now;
    this.before ??= new Set(now.data.map(this.key));
    return { ...now, data: before && now.data.find(row => isIt(row) && !before.has(this.key(row))) };
  }

  /**
   * The same right after a try without an answer, and for the last time: what comes later is somebody else's, also where
   * the list couldn't be had.
   */
  async findAtOnce(isIt: (row: T) => boolean): Promise<T | undefined> {
    const found = await this.find(isIt);
    this.before = undefined;
    return found.ok ? found.data : undefined;
  }
}
