/** Timers of this window that haven't rung yet, by their numbers. */
const waiting = new Map<unknown, { due: number; ring(): void }>();

/** Lets this window's script live by another clock, which may skip some time. */
export function liveBy(now: () => number): void {
  const { setTimeout: start, clearTimeout: end } = window;
  window.Date = new Proxy(Date, {
    construct: (told, given, asked) => Reflect.construct(told, given.length > 0 ? given : [now()], asked),
    get: (told, name) => (name === "now" ? now : Reflect.get(told, name)),
  });
  const startTimer = (run: (...given: unknown[]) => void, delay = 0, ...given: unknown[]) => {
    const ring = () => {
      waiting.delete(timer);
      run(...given);
    };
    const timer = start(ring, delay);
    waiting.set(timer, { due: now() + delay, ring });
    return timer;
  };
  window.setTimeout = startTimer as typeof setTimeout;
  window.clearTimeout = (timer?: unknown) => {
    waiting.delete(timer);
    end(timer as number);
  };
}

/** Some time was skipped: the timers that were due in it ring now, in their order. */
export function ringOverdue(): void {
  const overdue = [...waiting].filter(([, { due }]) => due <= Date.now());
  for (const [timer, { ring }] of overdue.sort(([, a], [, b]) => a.due - b.due)) {
    if (!waiting.has(timer)) continue;
    clearTimeout(timer as number);
    ring();
  }
}
