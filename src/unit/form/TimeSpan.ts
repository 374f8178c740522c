import { makeStore } from "../../common/makeStore";

export type SpanEnd = "begin" | "end";

/** Two times that the resident chooses one by one. */
export class TimeSpan {
  begin?: Date = undefined;
  end?: Date = undefined;

  /** What the resident reads when a beginning would come after the end, or an end before the beginning. */
  constructor(private readonly refusals: Record<SpanEnd, string>) {
    makeStore(this, { plain: ["refusals"], ref: ["begin", "end"] });
  }

  /** Answers why a time won't do; the one chosen before then stays. Both may be the same. */
  choose(which: SpanEnd, time: Date): string | undefined {
    const begin = which === "begin" ? time : this.begin;
    const end = which === "end" ? time : this.end;
    if (begin && end && begin > end) return this.refusals[which];
    this[which] = time;
    return undefined;
  }
}
