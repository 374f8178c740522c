import { type AppEvents, type EventName, events } from "../host/events";

/**
 * What must end with its screen: timers, event listeners, and the attention paid to replies that come too late.
 * Each operation returns what ends its piece earlier. What begins after the screen has closed ends at once.
 */
export class ScreenLife {
  closed = false;
  private readonly endings = new Set<() => void>();

  /** Runs once when the screen closes. */
  whenClosed(step: () => void): () => void {
    if (this.closed) step();
    else this.endings.add(step);
    return () => this.endings.delete(step);
  }

  after(milliseconds: number, step: () => void): () => void {
    const timer = setTimeout(() => {
      stop();
      step();
    }, milliseconds);
    const stop = this.holding(() => clearTimeout(timer));
    return stop;
  }

  /** Never settles once the screen has closed. */
  pause(milliseconds: number): Promise<void> {
    return new Promise(done => this.after(milliseconds, done));
  }

  every(milliseconds: number, step: () => void): () => void {
    const timer = setInterval(step, milliseconds);
    return this.holding(() => clearInterval(timer));
  }

  listen<Name extends EventName>(event: Name, listener: (payload: AppEvents[Name]) => void): () => void {
    return this.holding(events.listen(event, listener));
  }

  /** The same callback, which does nothing once the screen has closed. */
  whileOpen<Values extends unknown[]>(callback: (...values: Values) => void): (...values: Values) => void {
    return (...values) => {
      if (!this.closed) callback(...values);
    };
  }

  /**
   * The promise's value while the screen is open. Once it has closed nothing more comes: what stands after the `await`
   * never runs.
   */
  until<T>(promise: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      promise.then(this.whileOpen(resolve), this.whileOpen(reject));
    });
  }

  end(): void {
    this.closed = true;
    const endings = [...this.endings];
    this.endings.clear();
    for (const step of endings) step();
  }

  /** Ends a piece once: now, or with the screen. */
  private holding(release: () => void): () => void {
    const forget = this.whenClosed(release);
    return () => {
      forget();
      release();
    };
  }
}
