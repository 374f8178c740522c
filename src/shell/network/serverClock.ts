/** How far the servers' clock is ahead of the phone's, in milliseconds; many phones are off by minutes. */
let ahead = 0;

/** The servers' clock, as their latest answer told it. Requests are signed with its time. */
export const serverClock = {
  now: (): number => Date.now() + ahead,

  /** Takes the `Date` of an answer. It counts whole seconds, and the answer was on its way for a while. */
  learn(date: string | null): void {
    const told = Date.parse(date ?? "");
    if (!Number.isNaN(told)) ahead = told - Date.now();
  },
};
