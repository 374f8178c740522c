/** How long a command that isn't answered holds back the next one. */
const LONGEST_WAIT = 8000;

/**
 * Keeps a device's commands in the order of the presses: the next one goes out when the one before has been answered.
 * Sent at once, a quick one could overtake a slow one, and the device would end up in the state of the earlier press.
 */
export class CommandQueue {
  private last = Promise.resolve();
  private waiting = 0;

  async add(send: () => Promise<void>): Promise<void> {
    this.waiting += 1;
    this.last = this.last.then(
      () =>
        new Promise(next => {
          const limit = setTimeout(next, LONGEST_WAIT);
          send().finally(() => {
            clearTimeout(limit);
            next();
          });
        }),
    );
    await this.last;
    this.waiting -= 1;
  }

  /** "Stop" waits for nothing. Since a command that is under way may arrive after it, it goes out again in its turn. */
  stop(send: () => Promise<void>): void {
    if (this.waiting > 0) send();
    this.add(send);
  }
}
