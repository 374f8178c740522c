/*
 * Finds the estate's door locks, and makes the object for a lock when its device is first met. The
 * other lookups go through `allLocks`, so a newly bound lock is there whichever of them is called
 * first.
 */
import { WIFI_LOCK_KEY } from "../../../estate/home/kinds";
import { Type } from "../../../estate/home/Type";
import { Refusal } from "../../../estate/service";
import type { EstateState } from "../../../estate/state";
import { DoorLock } from "./DoorLock";
import { WifiLock } from "./WifiLock";

/** Every door lock of the estate; one that was bound a moment ago is among them. */
export function allLocks({ home, locks }: EstateState): DoorLock[] {
  const devices = home.groups
    .flatMap(group => group.devices)
    .filter(({ deviceType }) => deviceType === Type.lock);
  return devices.map(device => {
    const Lock = device.productKey === WIFI_LOCK_KEY ? WifiLock : DoorLock;
    // Made once and then kept, since passwords, users and the time awake live in this object and
    // not in the device.
    locks[device.deviceId] ??= new Lock(home, device);
    return locks[device.deviceId];
  });
}

export const lockOf = (estate: EstateState, deviceId: string): DoorLock | undefined =>
  allLocks(estate).find(({ device }) => device.deviceId === deviceId);

export const wifiLocks = (estate: EstateState): WifiLock[] =>
  allLocks(estate).filter(lock => lock instanceof WifiLock);

/**
 * An ordinary lock's id is refused just like an unknown one.
 */
export function wifiLock(estate: EstateState, deviceId = "wifi-lock"): WifiLock {
  const lock = wifiLocks(estate).find(({ device }) => device.deviceId === deviceId);
  if (!lock) throw new Refusal("404", "门锁不存在");
  return lock;
}
