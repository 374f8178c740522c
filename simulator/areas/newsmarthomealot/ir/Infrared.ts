import { makeAutoObservable, observableShallow } from "mobx";
import { virtualKeys } from "../../../../src/newsmarthomealot/ir/remote/IrVirtualKeyTable";
import type { Device } from "../../../estate/home/SmartHome";
import { Type } from "../../../estate/home/Type";

/** A key of a learned remote. */
interface LearnedKey {
  virId: string;
  buttonName: string;
}

/** What a blaster has sent. */
export interface Signal {
  remote: Device;
  /** The key, or the code set that was tried. */
  what: string;
  /** Whether the appliance answers to it; only trials tell. */
  reacts?: boolean;
}

/** From the moment a blaster listens until somebody has pressed the appliance's own remote, in milliseconds. */
const PRESSED_AFTER = 4000;

/** Code sets, learned keys, and what the infrared blasters send and hear. */
export class Infrared {
  /** Whether somebody presses the appliance's own remote when a blaster listens. */
  ownRemotePressed = true;
  /** The place, in every brand's list, of the code set to which the appliance reacts. */
  rightSet = 3;
  /** The latest first. */
  readonly signals: Signal[] = [];
  /** The code set that a remote was paired with, by the remote's id. */
  readonly codeSets: Record<string, number> = {};
  private readonly keys: Record<string, LearnedKey[]> = {};
  private listening: { remote: Device; heardAt: number } | null = null;
  private learned = 0;

  constructor() {
    makeAutoObservable<this, "keys" | "listening" | "learned">(this, {
      signals: observableShallow,
      codeSets: false,
      keys: false,
      listening: false,
      learned: false,
    });
    for (const buttonName of ["开关", "信号源", "菜单", "静音"]) this.learn("projector", buttonName);
  }

  keysOf(remoteId: string): LearnedKey[] {
    this.keys[remoteId] ??= [];
    return this.keys[remoteId];
  }

  /** Sends a key; an air conditioner's comes with the frame of its whole state. */
  press(remote: Device, virId: string, frame = ""): void {
    this.signals.unshift({ remote, what: `${this.labelOf(remote, virId)} ${frame}`.trim() });
  }

  /** Tries a code set. An air conditioner takes nothing but whole frames. */
  tryOut(remote: Device, codeSet: number, key: number, frame = ""): void {
    const complete = remote.deviceType !== Type.airConditionerRemote || /^[\dA-F]{14}$/.test(frame);
    const place = placeOf(codeSet);
    const what = `code set ${place}, key ${key} ${frame}`.trim();
    this.signals.unshift({ remote, what, reacts: complete && place === this.rightSet });
  }

  listen(remote: Device): void {
    const heardAt = this.ownRemotePressed ? Date.now() + PRESSED_AFTER : Number.POSITIVE_INFINITY;
    this.listening = { remote, heardAt };
  }

  /** Whether the blaster has heard the appliance's own remote since it began to listen for this one. */
  hasHeard(remoteId: string): boolean {
    return this.listening?.remote.deviceId === remoteId && Date.now() >= this.listening.heardAt;
  }

  goOn(): void {
    const remote = this.listening?.remote;
    if (remote?.deviceType !== Type.learnedRemote || !this.hasHeard(remote.deviceId)) return;
    this.listening = null;
    this.learn(remote.deviceId, `按键${this.keysOf(remote.deviceId).length + 1}`);
  }

  /** What stands on a key, for whoever reads the signals. */
  private labelOf({ deviceId, deviceType }: Device, virId: string): string {
    const learned = this.keysOf(deviceId).find(key => key.virId === virId)?.buttonName;
    const fixed = Object.entries(virtualKeys[deviceType] ?? {}).find(([, id]) => id === virId)?.[0];
    return learned ?? fixed ?? virId;
  }

  private learn(remoteId: string, buttonName: string): void {
    this.learned += 1;
    const virId = `learned${String(this.learned).padStart(9, "0")}`;
    this.keysOf(remoteId).push({ virId, buttonName });
  }
}

/** The code sets of a brand. Their numbers tell brand and place. */
export const codeSetsOf = (serialNum: number): number[] =>
  Array.from({ length: 4 + (serialNum % 9) }, (_, index) => serialNum * 100 + index + 1);

const placeOf = (codeSet: number): number => codeSet % 100;
