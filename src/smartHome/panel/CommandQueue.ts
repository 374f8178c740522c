/** How long a command that isn't answered holds back the next one: a robot must still be told to stop. */
const LONGEST_WAIT = 8000;

/**
 * Keeps a device's commands in the order of the presses: the next one goes out when the one before has been answered.
 * Sent at once, a quick one could overtake a slow one, and the device would end up in the state of the earlier press.
 */
export class CommandQueue {
  private last = Promise.resolve();

  add(send: () => Promise<void>): void {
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
  }
}
