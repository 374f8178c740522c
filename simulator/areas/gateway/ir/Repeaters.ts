import { makeAutoObservable, observableShallow } from "mobx";

/** What comes of a press on a handheld remote that is held at a repeater. */
export const presses = {
  received: "its code arrives",
  full: "its code arrives, but the memory is full",
  unknown: "its code belongs to no known set",
  silent: "no signal arrives",
};
export type Press = keyof typeof presses;

/** A code that a repeater was to send. */
export interface Signal {
  remote: string;
  code: string;
  /** Whether there was a code in the place that was named. */
  isSent: boolean;
}

/** The infrared repeaters in the flats, and the handheld remotes beside them. */
export class Repeaters {
  /** The newest first. */
  signals: Signal[] = [];
  /** Repeaters that wait for a code. The one that has waited longest gets it. */
  private waiting: ((press: Press) => void)[] = [];

  constructor() {
    makeAutoObservable<this, "waiting">(this, { waiting: observableShallow });
  }

  get isWaiting(): boolean {
    return this.waiting.length > 0;
  }

  wait(): Promise<Press> {
    return new Promise(resolve => this.waiting.push(resolve));
  }

  /** Somebody presses a key of the handheld remote. Nothing comes of it while no repeater waits. */
  press(outcome: Press = "received"): void {
    this.waiting.shift()?.(outcome);
  }

  send(signal: Signal): void {
    this.signals.unshift(signal);
  }
}
