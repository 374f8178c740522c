import { makeAutoObservable } from "mobx";
import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import type { Gateway, GatewayDevice } from "../home/Gateway";
import { type DeviceRecord, RecordType } from "./deviceRecord";
import { pastRecords } from "./pastRecords";

const nameOf = ({ account }: Gateway, uId: number): string => `${account}/${uId}`;

/** What the gateways' devices have reported to the cloud of their maker. */
export class CloudRecords {
  private readonly began = Date.now();
  private readonly reported: Record<string, DeviceRecord[]> = {};
  /** When the records of a device and type were deleted, which the past ones follow. */
  private readonly cleared: Record<string, number> = {};

  constructor() {
    makeAutoObservable(this);
  }

  add(gateway: Gateway, { uId }: GatewayDevice, record: Omit<DeviceRecord, "time">): void {
    const name = nameOf(gateway, uId);
    this.reported[name] ??= [];
    // The cloud counts in seconds.
    this.reported[name].push({ ...record, time: Math.floor(Date.now() / 1000) * 1000 });
  }

  /** The newest first. */
  list(gateway: Gateway, device: GatewayDevice, type: number, start: number, end: number): DeviceRecord[] {
    const name = nameOf(gateway, device.uId);
    const cleared = this.cleared[`${name}/${type}`] ?? 0;
    // A climate sensor reports each minute, also now; all others have a past and then what happens to them.
    const isClimate = device.deviceId === DeviceType.ID_SENSOR_THTB && type <= RecordType.humidity;
    const past = pastRecords(device, type, isClimate ? Date.now() : this.began);
    const reported = (this.reported[name] ?? []).filter(record => record.type === type);
    return [...reported, ...past.filter(({ time }) => time > cleared)]
      .filter(({ time }) => time >= start && time <= end)
      .sort((a, b) => b.time - a.time);
  }

  clear(gateway: Gateway, uId: number, type: number): void {
    const name = nameOf(gateway, uId);
    this.reported[name] = (this.reported[name] ?? []).filter(record => record.type !== type);
    this.cleared[`${name}/${type}`] = Date.now();
  }
}
