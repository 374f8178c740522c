import type { Answer } from "../Requests";

/** What the resident has done to the records of a list. Lists may come that don't know of it yet. */
export class OwnChanges<T extends object> {
  private readonly changes = new Map<unknown, Partial<T>>();

  constructor(private readonly key: (record: T) => unknown) {}

  /** Holds a change unless its request fails. */
  async hold<A extends Answer<unknown>>(record: T, change: Partial<T>, request: Promise<A>): Promise<A> {
    const key = this.key(record);
    this.changes.set(key, change);
    const answer = await request;
    if (!answer.ok && this.changes.get(key) === change) this.changes.delete(key);
    return answer;
  }

  /** A record that has arrived, with what was done to it. */
  addedTo(record: T): T {
    return { ...record, ...this.changes.get(this.key(record)) };
  }
}
