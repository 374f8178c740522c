import { DeviceType } from "../FeebiConstants";
import type { FeebiDevice } from "../records";
import { toNumber } from "./kinds";

/** The types under which the cloud of the gateway's maker keeps what devices report of themselves. */
const stateRecords: Record<number, number> = { [DeviceType.ID_SENSOR_ZLL]: 3, [DeviceType.ID_DOOR_LOCK]: 8 };

/** The device as the screen of its alarm history takes it. */
export const withHistory = (device: FeebiDevice): FeebiDevice => ({
  ...device,
  defaultStatus: stateRecords[toNumber(device.deviceId)],
});
