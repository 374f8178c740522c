import { makeAutoObservable } from "mobx";
import { Refusal } from "../../../estate/service";
import { type KindName, kindOf } from "./kinds";

/** A device in the form in which the gateway lists it. */
export interface GatewayDevice {
  /** The key's number, and in the low 16 bits the address that all keys of a switch share. */
  uId: number;
  IEEE: number[];
  deviceId: number;
  zoneType: number;
  deviceName: string;
  deviceStatus: 0 | 1;
  deviceState?: number;
  Sensordata?: number;
  /** A lock's serial. */
  snid?: string;
}

interface StoredScene {
  senceID: number;
  senceName: string;
  /** A `SenceType`. */
  senceIconPath: number;
  members: { uId: number; state: number }[];
}

interface Automation {
  taskId: number;
  taskName: string;
  /** 1: at a time; 2: a device sets it off. */
  taskType: 1 | 2;
  enabled: boolean;
}

const addressOf = (uId: number): number => uId & 0xffff;

/** A ZigBee gateway, with all that has joined it. */
export class Gateway {
  version = "2.8.6";
  online = true;
  devices: GatewayDevice[] = [];
  scenes: StoredScene[] = [];
  automations: Automation[] = [];
  /** The scene that a key of a scene panel runs, by the `uId` of the key. */
  panels: Record<number, number> = {};
  /** The devices whose news the maker's cloud sends to phones, by `uId`. */
  pushing: number[] = [];
  private joined = 0;

  constructor(
    readonly account: string,
    readonly password: string,
    readonly serial: string,
  ) {
    makeAutoObservable(this);
  }

  /** The text of the code on its back. */
  get label(): string {
    return `FHA-GT${this.account}pass${this.password}`;
  }

  /** A device joins. It is listed under each of its keys. */
  join(kind: KindName, ...keys: Partial<GatewayDevice>[]): GatewayDevice[] {
    const { name, deviceId, zoneType = 0, keys: number = 1, state } = kindOf(kind);
    this.joined += 1;
    const address = 0x2a00 + this.joined;
    const IEEE = [0, 21, 141, 0, Number(this.account.slice(-2)), 7, address >> 8, address & 0xff];
    const records = Array.from({ length: number }, (_, key) => ({
      uId: ((key + 1) << 16) | address,
      IEEE,
      deviceId,
      zoneType,
      deviceName: number > 1 ? `${name}${key + 1}` : name,
      deviceStatus: 1 as const,
      ...state,
      ...keys[key],
    }));
    this.devices.push(...records);
    return this.devices.slice(-number);
  }

  /** Numbers reach the gateway as texts, too. */
  device(uId: unknown): GatewayDevice {
    const device = this.devices.find(known => known.uId === Number(uId));
    if (!device) throw new Refusal("404", "设备不存在");
    return device;
  }

  /** With one key of a switch all others go. */
  remove(uId: unknown): void {
    const address = addressOf(this.device(uId).uId);
    this.devices = this.devices.filter(other => addressOf(other.uId) !== address);
    for (const scene of this.scenes)
      scene.members = scene.members.filter(member => addressOf(member.uId) !== address);
  }

  switch(uId: unknown, state: number): void {
    const device = this.device(uId);
    if (!device.deviceStatus) throw new Refusal("500", "设备离线");
    device.deviceState = state;
  }

  run(sceneId: unknown): void {
    const scene = this.scenes.find(({ senceID }) => senceID === Number(sceneId));
    if (!scene) throw new Refusal("404", "场景不存在");
    for (const { uId, state } of scene.members) {
      const device = this.device(uId);
      if (device.deviceStatus) device.deviceState = state;
    }
  }

  /** Whether the maker's cloud sends a device's news to phones. */
  push(uId: number, wanted: boolean): void {
    this.pushing = this.pushing.filter(other => other !== uId);
    if (wanted) this.pushing.push(uId);
  }

  /** As after its Reset key: it belongs to nobody, and knows nothing. */
  reset(): void {
    Object.assign(this, { devices: [], scenes: [], automations: [], panels: {}, pushing: [] });
  }
}
