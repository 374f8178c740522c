/*
 * Bundles the door locks' state, service, acts and panel into one area, and lets each lock catch
 * up with the time that has passed.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import type { DoorLock } from "./DoorLock";
import { LockControls } from "./LockControls";
import { allLocks } from "./lockOf";
import { smarthomeDeviceManage } from "./smarthomeDeviceManage";

declare module "../../../estate/state" {
  interface EstateState {
    /** By the id of their device. */
    locks: Record<string, DoorLock>;
  }
}

export const locks: Area = {
  // Starts empty: `allLocks` adds a lock when it first meets its device.
  state: () => ({ locks: {} }),
  services: [smarthomeDeviceManage],
  goOn(estate) {
    for (const lock of allLocks(estate)) lock.goOn();
  },
  acts,
  controls: [LockControls],
};
