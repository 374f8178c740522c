/** Questions that are put until one is decided. */
export interface Asking<Verdict> {
  /** Nothing when no answer decided, or when it was stopped. */
  verdict: Promise<Verdict | undefined>;
  stop(): void;
}

/**
 * Puts a question every second, whether or not the answer before has come, until an answer decides or `times` answers
 * haven't. What arrives after that isn't judged any more.
 */
export function askEverySecond<Answer, Verdict>(
  times: number,
  ask: () => Promise<Answer>,
  judge: (answer: Answer) => Verdict | undefined,
): Asking<Verdict> {
  let end: (verdict?: Verdict) => void = () => {};
  const verdict = new Promise<Verdict | undefined>(resolve => {
    let asked = 0;
    let undecided = 0;
    let ended = false;
    const timer = setInterval(async () => {
      asked += 1;
      if (asked === times) clearInterval(timer);
      const answer = await ask();
      if (ended) return;
      const decided = judge(answer);
      undecided += 1;
      if (decided !== undefined || undecided === times) end(decided);
    }, 1000);
    end = decided => {
      ended = true;
      clearInterval(timer);
      resolve(decided);
    };
  });
  return { verdict, stop: () => end() };
}
