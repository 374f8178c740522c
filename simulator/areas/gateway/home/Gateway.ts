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

/** How a colour lamp shines: from 0 to 255, its white in kelvin. */
export interface Light {
  level: number;
  hue: number;
  sat: number;
  kelvin: number;
  /** It runs through the colours. */
  loops: boolean;
}

/** A device of a scene, or a virtual remote, and what it does there. */
export interface SceneMember {
  uId: number;
  state: number;
  light?: Pick<Light, "level" | "hue" | "sat">;
}

export interface StoredScene {
  senceID: number;
  senceName: string;
  /** A `SenceType`. */
  senceIconPath: number;
  members: SceneMember[];
}

/** A time of day on weekdays: bit 0 Monday to bit 6 Sunday; without any it comes once. */
export interface WeeklyTime {
  workMode: number;
  h: number;
  m: number;
  s: number;
}

/** When a device sets an automation off. Of a temperature-humidity sensor the second pair is the humidity's. */
export interface Trigger {
  uId: number;
  deviceId: number;
  condition1: number;
  data1: number;
  condition2: number;
  data2: number;
}

/** A scene that runs by itself: at a time, or when a device sets it off. */
export interface Automation {
  taskId: number;
  taskName: string;
  enabled: boolean;
  sceneId: number;
  when: { time: WeeklyTime } | { trigger: Trigger };
}

interface Timer extends WeeklyTime {
  timerId: number;
  device: number;
  /** 1 on, 0 off. */
  data1: number;
  data2: number;
  taskType: number;
  AddressMode: number;
}

const addressOf = (uId: number): number => uId & 0xffff;

/** A ZigBee gateway, with all that has joined it. */
export class Gateway {
  version = "2.8.6";
  online = true;
  devices: GatewayDevice[] = [];
  /** The colour lamps' lights, by `uId`. */
  lights: Record<number, Light> = {};
  /** Until when a curtain is on its way, and a lock can be opened from afar, by `uId`. */
  moving: Record<number, number> = {};
  awake: Record<number, number> = {};
  /** Opens all its locks. */
  lockPassword = "246810";
  /** The places in which its infrared repeaters keep learned codes, by `uId`. */
  learned: Record<number, string[]> = {};
  scenes: StoredScene[] = [];
  automations: Automation[] = [];
  timers: Timer[] = [];
  /** The scene that a key of a scene panel runs, by the `uId` of the key. */
  panels: Record<number, number> = {};
  /** The devices whose news the maker's cloud sends to phones, by `uId`. */
  pushing: number[] = [];
  private joined = 0;
  private numbers = 0;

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

  /** The number of a new scene, timer or automation. */
  newNumber(): number {
    this.numbers += 1;
    return this.numbers;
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

  /** A device that can be told something now. */
  reachable(uId: unknown): GatewayDevice {
    const device = this.device(uId);
    if (!device.deviceStatus) throw new Refusal("500", "设备离线");
    return device;
  }

  light(uId: unknown): Light {
    const known = this.device(uId).uId;
    this.lights[known] ??= { level: 178, hue: 30, sat: 120, kelvin: 4000, loops: false };
    return this.lights[known];
  }

  /** A repeater has learned a code. Another one in the same place gives way. */
  learn(uId: number, place: string): void {
    this.learned[uId] = [...new Set([...(this.learned[uId] ?? []), place])];
  }

  /** With one key of a switch all others go, and what hung on them. */
  remove(uId: unknown): void {
    const address = addressOf(this.device(uId).uId);
    const stays = (known: number) => addressOf(known) !== address;
    this.devices = this.devices.filter(device => stays(device.uId));
    this.timers = this.timers.filter(({ device }) => stays(device));
    for (const scene of this.scenes) scene.members = scene.members.filter(member => stays(member.uId));
  }

  scene(id: unknown): StoredScene {
    const scene = this.scenes.find(({ senceID }) => senceID === Number(id));
    if (!scene) throw new Refusal("404", "场景不存在");
    return scene;
  }

  /** Devices out of reach keep their state. */
  run(sceneId: unknown): void {
    for (const { uId, state, light } of this.scene(sceneId).members) {
      const device = this.devices.find(known => known.uId === uId);
      if (!device?.deviceStatus) continue;
      device.deviceState = state;
      if (light) Object.assign(this.light(uId), light, { loops: false });
    }
  }

  /** Whether the maker's cloud sends a device's news to phones. */
  push(uId: number, wanted: boolean): void {
    this.pushing = this.pushing.filter(other => other !== uId);
    if (wanted) this.pushing.push(uId);
  }

  /** As after its Reset key: it belongs to nobody, and knows nothing. */
  reset(): void {
    const nothing = { devices: [], scenes: [], automations: [], timers: [], pushing: [] };
    Object.assign(this, nothing, { panels: {}, lights: {}, learned: {} });
  }
}
