/*
 * Gathers the starting state, services and acts of home security into one area. The merged
 * declaration adds its two records to the estate's state, where the services find them.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import { alarmRecords } from "./alarmRecords";
import { alarmStatistics } from "./alarmStatistics";
import { armingAll } from "./armingAll";
import { type Community, communities, residentsCommunities } from "./communities";
import { communityServices } from "./communityServices";
import { type DeviceRing, deviceRings } from "./deviceRings";
import { linkages } from "./linkages";

declare module "../../../estate/state" {
  interface EstateState {
    /** By device. */
    rings: Record<string, DeviceRing>;
    communities: Record<string, Community>;
  }
}

export const homeSecurity: Area = {
  // A function, so that each call builds new records and changes to one estate's don't reach
  // another's.
  state: () => ({
    rings: { smoke: { secondRing: "pressingAlarm.mp3" } },
    communities: residentsCommunities(),
  }),
  services: [alarmRecords, alarmStatistics, armingAll, communities, communityServices, deviceRings, linkages],
  acts,
};
