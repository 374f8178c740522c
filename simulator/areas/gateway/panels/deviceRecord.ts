import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import type { GatewayDevice } from "../home/Gateway";

/** What the maker's cloud writes down of a device; the numbers are its own. */
export const RecordType = {
  temperature: 1,
  humidity: 2,
  sensorState: 3,
  voltage: 4,
  lowBattery: 5,
  battery: 6,
  lockState: 8,
  lockAlarm: 9,
} as const;

export interface DeviceRecord {
  type: number;
  /** Epoch milliseconds. */
  time: number;
  value: number;
  /** How a lock was opened, and by which of its users. */
  operation?: number;
  user?: number;
}

/** The state code with which a security sensor reports what it watches for. */
export const alarmValue = ({ zoneType }: Pick<GatewayDevice, "zoneType">): number =>
  zoneType === DeviceType.SENSOR_GAS || zoneType === DeviceType.SENSOR_SOS ? 2 : 1;
