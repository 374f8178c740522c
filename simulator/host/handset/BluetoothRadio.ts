/*
 * Plays a phone's Bluetooth on timers. Screens call `central`, which works on the devices in the
 * list and answers by promises, while news goes through `tell` to those who listen under the
 * event's name. A scan has to be running for a device to be found, and a connection has to stand
 * before notifications or writes. Switching the radio or a device off ends connections through
 * `cutOff`, which tells the screens; `endUse` ends them without a word.
 */
import { makeAutoObservable, observableShallow } from "mobx";
import type { Bluetooth, BluetoothEvents, Characteristic } from "../../../src/phone/bluetooth";
import type { NearbyDevice } from "./NearbyDevice";

type Listener = (payload: never) => void;

const SCAN = 30_000;
/** Until the phone has seen a device, has connected to one, or has given up. */
const SEEING = 800;
const CONNECTING = 700;
const GIVING_UP = 3000;

/** The phone's Bluetooth, and the devices around it. */
export class BluetoothRadio {
  on = true;
  scanning = false;
  devices: NearbyDevice[] = [];
  private scan?: ReturnType<typeof setTimeout>;
  private readonly listeners = new Map<string, Set<Listener>>();

  /** What the screens get. */
  readonly central: Bluetooth = {
    start: async () => this.tellState(),
    listen: (name, listener) => {
      const all = this.listeners.get(name) ?? new Set();
      this.listeners.set(name, all.add(listener));
      return () => all.delete(listener);
    },
    checkState: async () => {
      this.tellState();
      return this.state;
    },
    enable: async () => {
      if (!(await this.askToEnable())) throw new Error("Refused");
      this.setOn(true);
    },
    scan: async () => this.startScan(),
    stopScan: async () => this.endScan(),
    connect: id => this.connect(id),
    disconnect: async id => this.cutOff(this.connectedDevice(id)),
    startNotification: async ({ device, characteristic }) =>
      this.connectedDevice(device).notify(characteristic, true),
    stopNotification: async ({ device, characteristic }) =>
      this.connectedDevice(device).notify(characteristic, false),
    writeWithoutResponse: async ({ device }, bytes) => this.connectedDevice(device).write(bytes),
  };

  constructor(private readonly askToEnable: () => Promise<boolean>) {
    makeAutoObservable<this, "scan" | "listeners" | "askToEnable">(this, {
      devices: observableShallow,
      central: false,
      scan: false,
      listeners: false,
      askToEnable: false,
    });
  }

  get state(): string {
    return this.on ? "on" : "off";
  }

  place(...devices: NearbyDevice[]): void {
    this.devices.push(...devices);
  }

  setOn(on: boolean): void {
    this.on = on;
    // Told before the scan ends and devices drop, so listeners learn that the radio is off before
    // they hear of what follows from it.
    this.tellState();
    if (on) return;
    this.endScan();
    for (const device of this.devices) this.cutOff(device);
  }

  /** A device is switched on or off, or leaves. */
  switchDevice(device: NearbyDevice, on: boolean): void {
    device.on = on;
    if (!on) this.cutOff(device);
    else if (this.scanning) this.see(device);
  }

  /** A device has a new value for whoever wants to hear it. */
  send(device: NearbyDevice, characteristic: string, bytes: number[]): void {
    if (device.connected && device.notifying.includes(characteristic)) this.tell("value", bytes);
  }

  /** The screens that used it are gone. */
  endUse(): void {
    this.listeners.clear();
    this.endScan();
    for (const device of this.devices) device.disconnect();
  }

  private tellState(): void {
    this.tell("state", this.state);
  }

  private startScan(): void {
    if (!this.on) throw new Error("Bluetooth is off");
    // Starting again during a scan drops the old timer. Otherwise a scan restarted after 20
    // seconds would end 10 seconds later instead of running its full 30.
    clearTimeout(this.scan);
    this.scanning = true;
    this.scan = setTimeout(() => this.endScan(), SCAN);
    for (const device of this.devices) this.see(device);
  }

  private endScan(): void {
    // Keeps `scanStopped` to one per scan, whether the screens, the timer or the radio's switch
    // ends it first.
    if (!this.scanning) return;
    clearTimeout(this.scan);
    this.scanning = false;
    this.tell("scanStopped", undefined);
  }

  private see(device: NearbyDevice): void {
    setTimeout(() => {
      // Checked when the timer fires, not when it is set: a device that was switched off or
      // connected within those 800 ms isn't reported.
      if (this.scanning && device.on && !device.connected) this.tell("found", device.found);
    }, SEEING);
  }

  private async connect(id: string): Promise<Characteristic[]> {
    const device = this.devices.find(one => one.id === id);
    // Asked before the wait, to choose its length, and again after it. A device switched off 300
    // ms into connecting fails at 700 ms; one switched on during the 3000 ms still connects at
    // their end. One that wasn't in the list at the start fails in any case.
    const answers = () => this.on && device?.on && device.connects;
    await new Promise(resolve => setTimeout(resolve, answers() ? CONNECTING : GIVING_UP));
    if (!device || !answers()) throw new Error("The device doesn't answer");
    device.connect();
    // Goes out by a timer, so the caller has its characteristics before listeners hear of the
    // connection.
    this.tell("connected", id);
    return device.characteristics;
  }

  private connectedDevice(id: string): NearbyDevice {
    const device = this.devices.find(one => one.id === id && one.connected);
    if (!device) throw new Error("The device isn't connected");
    return device;
  }

  private cutOff(device: NearbyDevice): void {
    if (!device.connected) return;
    device.disconnect();
    this.tell("disconnected", device.id);
  }

  /** As from a phone, an event comes after whatever was going on. */
  private tell<Name extends keyof BluetoothEvents>(name: Name, payload: BluetoothEvents[Name]): void {
    setTimeout(() => {
      // Listeners are looked up when the timer fires. One added just after `start` still hears the
      // state, and one removed meanwhile hears nothing.
      for (const listener of this.listeners.get(name) ?? [])
        (listener as (told: typeof payload) => void)(payload);
    });
  }
}
