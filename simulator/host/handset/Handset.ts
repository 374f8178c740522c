import { makeAutoObservable, observableShallow } from "mobx";

/** What a new device on its own hotspot is, and the sign by which servers know it. */
interface Hotspot {
  title: string;
  sign: string;
}

export const HOME_WIFI = "JinXiu-1201";

/** Whether a device gets onto a Wi-Fi with a password. */
export const opensWifi = (name: string, password: string): boolean =>
  name === HOME_WIFI && password.length >= 8;

/** New devices in pairing mode, by the names of their hotspots. */
export const hotspots: Record<string, Hotspot> = {
  "Varnu-SmartLife-1A2B": { title: "WiFi智能门锁", sign: "WIFI-LOCK-1A2B" },
  "Varnu-SmartLife-3C4D": { title: "WiFi万能遥控器", sign: "WIFI-IR-3C4D" },
  "Varnu-SmartLife-5E6F": { title: "扫地机器人", sign: "WIFI-ROBOT-5E6F" },
};

/** Away from any Wi-Fi. */
export const NO_WIFI = "";

/** Any other name is a network that leads nowhere. The 5 GHz one is beyond what devices can join. */
export const networks = [HOME_WIFI, `${HOME_WIFI}-5G`, ...Object.keys(hotspots)];

/** Whether the camera or the photos may be used. With "ask" the phone puts the question to the resident. */
export const permissions = {
  granted: "granted",
  ask: "the phone asks",
  denied: "refused each time",
  never_ask_again: "refused for good",
};
export type Permission = keyof typeof permissions;

export const uploads = { work: "arrive", fail: "fail", short: "arrive but for the last" };
export type Uploads = keyof typeof uploads;

/** The phone's own facilities, as far as the host or the screens ask for them. */
export class Handset {
  wifi = HOME_WIFI;
  camera: Permission = "granted";
  photos: Permission = "granted";
  /** Whether the app may write to Android's storage. */
  storage: Permission = "granted";
  /** What becomes of photos that the host uploads. */
  uploads: Uploads = "work";
  /** Whether the position may be read. */
  locatable = true;
  hasWechat = true;
  /** Whether Android also tells of WeChat's payments by an event. */
  wechatEvents = true;
  place = { longitude: 113.94, latitude: 22.5, altitude: 12 };
  /** Whether the phone is on any network. */
  reachable = true;

  private readonly scanners = new Set<(text: string) => void>();
  private readonly networkListeners = new Set<(reachable: boolean) => void>();

  constructor() {
    makeAutoObservable<this, "scanners" | "networkListeners">(this, {
      scanners: observableShallow,
      networkListeners: false,
    });
  }

  /** Whether the camera looks for a code. */
  get scanning(): boolean {
    return this.scanners.size > 0;
  }

  setWifi(name: string): void {
    this.wifi = name;
  }

  setCamera(permission: Permission): void {
    this.camera = permission;
  }

  setPhotos(permission: Permission): void {
    this.photos = permission;
  }

  setStorage(permission: Permission): void {
    this.storage = permission;
  }

  setUploads(uploads: Uploads): void {
    this.uploads = uploads;
  }

  setLocatable(allowed: boolean): void {
    this.locatable = allowed;
  }

  /** The camera sees a code. Nobody hears of it unless a scanner is open. */
  scan(text: string): void {
    for (const scanner of [...this.scanners]) scanner(text);
  }

  /** The screens that listened are gone. */
  endListening(): void {
    this.scanners.clear();
    this.networkListeners.clear();
  }

  setReachable(reachable: boolean): void {
    if (reachable === this.reachable) return;
    this.reachable = reachable;
    for (const listener of [...this.networkListeners]) listener(reachable);
  }

  onReachable(listener: (reachable: boolean) => void): () => void {
    this.networkListeners.add(listener);
    return () => this.networkListeners.delete(listener);
  }

  onScan(scanner: (text: string) => void): () => void {
    this.scanners.add(scanner);
    return () => this.scanners.delete(scanner);
  }
}
