import type { Area } from "../../Area";
import { alarmRecords } from "./alarmRecords";
import { alarmStatistics } from "./alarmStatistics";
import { armingAll } from "./armingAll";
import { type DeviceRing, deviceRings } from "./deviceRings";

declare module "../../../estate/state" {
  interface EstateState {
    /** By device. */
    rings: Record<string, DeviceRing>;
  }
}

export const homeSecurity: Area = {
  state: () => ({ rings: { smoke: { secondRing: "pressingAlarm.mp3" } } }),
  services: [alarmRecords, alarmStatistics, armingAll, deviceRings],
};
