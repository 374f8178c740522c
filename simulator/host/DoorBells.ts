import { makeAutoObservable } from "mobx";
import { Refusal } from "../estate/service";
import { deciphered } from "./passwordCipher";

/** A bell as the SDK lists it. */
interface Bell {
  deviceId: string;
  deviceName: string;
  ipAddress: string;
  customID: string;
  macAddress: string;
  /** 1 once somebody has given it a password; it must be reset before it can be added. */
  isInitPassword: 0 | 1;
}

const bell = (deviceId: string, address: number, isInitPassword: 0 | 1 = 0): Bell => ({
  deviceId,
  deviceName: "可视门铃",
  ipAddress: `192.168.1.${address}`,
  customID: `custom-${deviceId}`,
  macAddress: `5C:CF:7F:00:00:${address}`,
  isInitPassword,
});

/** The wired bells on the home's network. */
export const nearby = {
  none: [],
  two: [bell("80012345", 61), bell("80012346", 62)],
  initialised: [bell("80012347", 63, 1)],
} satisfies Record<string, Bell[]>;

/** How the bells' SDK answers: at once, after 8 seconds, with an error, never. */
export type BellAnswers = "prompt" | "late" | "failing" | "missing";

/** How a request reaches a bell. */
interface BellKey {
  deviceID: string;
  devicePassword?: string;
  /** The password is plain, not as the host enciphers it for the servers. */
  isNoEncrypt?: boolean;
}

const LOUDEST = 9;

/** The wired door bells that the phone can reach. */
export class DoorBells {
  found: keyof typeof nearby = "two";
  answers: BellAnswers = "prompt";
  /** Whether those that have been added can be reached. */
  online = true;
  /** By the ids of the bells that were given one here. */
  passwords: Record<string, string> = {};
  /** How loud they are, from 0 to 9. */
  volumes: Record<string, number> = {};

  constructor() {
    makeAutoObservable(this);
  }

  get list(): Bell[] {
    return nearby[this.found].map(one =>
      one.deviceId in this.passwords ? { ...one, isInitPassword: 1 } : one,
    );
  }

  add(deviceId: string, password: string) {
    const known = this.list.find(one => one.deviceId === deviceId);
    if (known?.isInitPassword) throw new Refusal("500", "门铃已有密码，请先重置");
    this.passwords[deviceId] = password;
    const deviceName = known?.deviceName ?? "可视门铃";
    return { deviceId, deviceName, deviceTypeName: "智能可视门铃", deviceSubtype: "1", password };
  }

  volume(key: BellKey): number {
    this.check(key);
    return this.volumes[key.deviceID] ?? 5;
  }

  setVolume(key: BellKey, volume: number): void {
    this.check(key);
    this.volumes[key.deviceID] = Math.min(Math.max(Math.trunc(volume), 0), LOUDEST);
  }

  /** Somebody holds the Reset keys on the backs of all bells. */
  reset(): void {
    this.passwords = {};
  }

  private check({ deviceID, devicePassword = "", isNoEncrypt }: BellKey): void {
    if (!this.online) throw new Refusal("500", "门铃不在线");
    const password = this.passwords[deviceID];
    const told = isNoEncrypt ? devicePassword : deciphered(devicePassword);
    // Bells that were added elsewhere have passwords that nobody here knows.
    if (password !== undefined && told !== password) throw new Refusal("500", "门铃密码错误");
  }
}
