import { makeAutoObservable } from "mobx";
import type { Characteristic, NearbyDevice as Found } from "../../../src/phone/bluetooth";
import { isAndroid } from "../../../src/phone/device";

const SERVICE = "FFF0";

/** A Bluetooth device near the phone. */
export class NearbyDevice {
  on = true;
  /** Whether it takes connections. */
  connects = true;
  connected = false;
  /** The characteristics whose values the phone wants to hear. */
  notifying: string[] = [];
  /** What the phone wrote last. */
  written: number[] = [];

  constructor(
    readonly name: string | undefined,
    readonly address: string,
    /** Its characteristics. */
    readonly offers: string[] = [],
  ) {
    makeAutoObservable(this);
  }

  /** An iPhone makes up an id of its own. */
  get id(): string {
    return isAndroid() ? this.address : `DEVICE-${this.address.replaceAll(":", "")}`;
  }

  get found(): Found {
    return { id: this.id, name: this.name, address: this.address };
  }

  get characteristics(): Characteristic[] {
    return this.offers.map(characteristic => ({ device: this.id, service: SERVICE, characteristic }));
  }

  connect(): void {
    this.connected = true;
  }

  disconnect(): void {
    this.connected = false;
    this.notifying = [];
  }

  setConnects(connects: boolean): void {
    this.connects = connects;
  }

  notify(characteristic: string, wanted: boolean): void {
    this.notifying = this.notifying.filter(other => other !== characteristic);
    if (wanted) this.notifying.push(characteristic);
  }

  write(bytes: number[]): void {
    this.written = bytes;
  }
}
