import { runInAction } from "mobx";

/** How often something was switched here, and which time was a device's last, by its record. */
let times = 0;
const lastTimes = new WeakMap<object, number>();

/** A device has done what the resident told it. Lists and the home show its record, too. */
export function showSwitched<T extends { deviceState?: unknown }>(record: T, state: T["deviceState"]): void {
  times += 1;
  lastTimes.set(record, times);
  runInAction(() => {
    record.deviceState = state;
  });
}

/** Tells which devices are switched from now on: whatever is asked for now may not know of it. */
export function switchedFromNow(): (record: object) => boolean {
  const now = times;
  return record => (lastTimes.get(record) ?? 0) > now;
}
