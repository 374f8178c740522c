/*
 * Works out which timers and automations came due since the last look and carries them out in
 * order of time. `followClock` takes the span from `lookedAt` to now, `ringsOf` turns each weekly
 * time into moments within it, and each moment becomes a `Due`. Nothing is changed until all are
 * collected and sorted.
 */
import { runInAction } from "mobx";
import type { EstateState } from "../../../estate/state";
import type { Gateway, WeeklyTime } from "../home/Gateway";
import { runIfThere } from "./runScene";

interface Due {
  at: number;
  act(): void;
}

/** Lets the gateways do what their timers and automations have been due for since they were last looked at. */
export function followClock(state: EstateState): void {
  const { gatewayHomes } = state;
  const from = gatewayHomes.lookedAt;
  const until = Date.now();
  // `lookedAt` stays as it is here, so a short span is not lost but counts towards the next call.
  if (until - from < 1000) return;
  runInAction(() => {
    // The mark moves on for offline gateways too: what they miss is not made up for later.
    gatewayHomes.lookedAt = until;
    const due = gatewayHomes.gateways
      .filter(({ online }) => online)
      .flatMap(gateway => [
        ...dueTimers(gateway, from, until),
        ...dueAutomations(state, gateway, from, until),
      ]);
    for (const { act } of due.sort((a, b) => a.at - b.at)) act();
  });
}

const dueTimers = (gateway: Gateway, from: number, until: number): Due[] =>
  gateway.timers.flatMap(timer =>
    ringsOf(timer, from, until).map(at => ({
      at,
      act() {
        const device = gateway.device(timer.device);
        // A device whose `deviceStatus` is 0 keeps its state, yet a timer without weekdays is used
        // up all the same.
        if (device.deviceStatus) device.deviceState = timer.data1;
        if (isOnce(timer)) gateway.timers = gateway.timers.filter(other => other !== timer);
      },
    })),
  );

const dueAutomations = (state: EstateState, gateway: Gateway, from: number, until: number): Due[] =>
  gateway.automations.flatMap(automation => {
    const { when, enabled, sceneId } = automation;
    if (!enabled || !("time" in when)) return [];
    return ringsOf(when.time, from, until).map(at => ({
      at,
      act() {
        runIfThere(state, gateway, sceneId);
        // Unlike a timer, a spent automation stays in the list, switched off.
        if (isOnce(when.time)) automation.enabled = false;
      },
    }));
  });

const isOnce = ({ workMode }: WeeklyTime): boolean => (workMode & 0x7f) === 0;

/** The moments after `from` and until `until` at which a time comes; only the first one of a time without weekdays. */
function ringsOf(time: WeeklyTime, from: number, until: number): number[] {
  const rings: number[] = [];
  const ring = new Date(from);
  // Starts on the day of `from`, so the first moment may lie before it; the check in the loop
  // skips that one.
  ring.setHours(time.h, time.m, time.s, 0);
  for (; ring.getTime() <= until; ring.setDate(ring.getDate() + 1)) {
    // Bit 0 is Monday: `getDay` gives 3 for Wednesday, which becomes 2 and tests bit 4; Sunday's 0
    // becomes 6.
    const weekday = (ring.getDay() + 6) % 7;
    if (ring.getTime() > from && (isOnce(time) || time.workMode & (1 << weekday))) rings.push(ring.getTime());
  }
  return isOnce(time) ? rings.slice(0, 1) : rings;
}
