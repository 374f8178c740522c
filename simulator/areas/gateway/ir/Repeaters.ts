import { makeAutoObservable, observableShallow } from "mobx";
import type { Gateway } from "../home/Gateway";

/** What comes of a press on a handheld remote that is held at a repeater. */
export const presses = {
  received: "its code arrives",
  full: "its code arrives, but the memory is full",
  silent: "no signal arrives",
  unknown: "its code belongs to no known set",
};
export type Press = keyof typeof presses;

/** A code that a repeater has sent. */
export interface Signal {
  remote: string;
  code: string;
}

/** The infrared repeaters in the flats, and the handheld remotes beside them. */
export class Repeaters {
  /** The newest first. */
  signals: Signal[] = [];
  /** The places in which a repeater keeps learned codes, by the repeater. */
  private readonly learned = new Map<string, Set<string>>();
  /** Repeaters that wait for a code. The one that has waited longest gets it. */
  private waiting: ((press: Press) => void)[] = [];

  constructor() {
    makeAutoObservable<this, "learned" | "waiting">(this, { learned: false, waiting: observableShallow });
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

  memory({ account }: Gateway, puid: unknown): Set<string> {
    const repeater = `${account}/${puid}`;
    const known = this.learned.get(repeater) ?? new Set();
    this.learned.set(repeater, known);
    return known;
  }

  /** A repeater out of reach sends nothing. */
  send({ devices }: Gateway, puid: number, remote: string, code: string): void {
    const repeater = devices.find(({ uId }) => uId === puid);
    if (repeater?.deviceStatus) this.signals.unshift({ remote, code });
  }
}
