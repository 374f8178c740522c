import { runInAction } from "mobx";

/**
 * Changes that a record shows before anyone has accepted them. One that is taken back restores what it changed,
 * except where a later change followed: that one goes on showing, and would now restore the older value.
 */
export class TentativeChanges<T extends object> {
  /** For each change, oldest first: what it changed, as it was before. */
  private readonly memories: Partial<T>[] = [];

  constructor(private readonly record: T) {}

  /** Returns what takes the change back. */
  make(changes: Partial<T>): () => void {
    const memory: Partial<T> = {};
    for (const name in changes) memory[name] = this.record[name];
    this.memories.push(memory);
    runInAction(() => Object.assign(this.record, changes));
    return () => {
      const place = this.memories.indexOf(memory);
      this.memories.splice(place, 1);
      this.restore(memory, this.memories.slice(place));
    };
  }

  /** Takes values that were true before all of the changes. */
  learn(values: Partial<T>): void {
    this.restore(values, this.memories);
  }

  private restore(values: Partial<T>, later: Partial<T>[]): void {
    runInAction(() => {
      for (const name in values)
        Object.assign(later.find(memory => name in memory) ?? this.record, { [name]: values[name] });
    });
  }
}
