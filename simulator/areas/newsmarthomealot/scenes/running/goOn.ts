import {
  type Device,
  type Group,
  reachable,
  type Scene,
  type SmartHome,
} from "../../../../estate/home/SmartHome";
import { command, reported } from "../../../../estate/home/shadow";
import { Type } from "../../../../estate/home/Type";
import type { EstateState } from "../../../../estate/state";
import { type Happening, isInValidTime, metConditions, ringsOnce } from "./conditions";
import { logged, resume, run } from "./runs";
import { guardSensors } from "./sensorGuards";

/**
 * Lets happen what devices and clocks have set off since somebody last looked, until nothing follows any more. `ran`
 * holds the automations that have already run for the same cause.
 */
export function goOn(estate: EstateState, ran = new Set<string>()): void {
  const { automating, home } = estate;
  const until = Date.now();
  for (const group of home.groups) guardSensors(group);
  resume(estate, until);
  for (;;) {
    const before = automating.seen;
    const now = reports(home, until);
    automating.seen = now;
    const followed = followPairs(estate, before);
    const started = startAutomations(estate, { before, now, from: automating.lookedAt, until }, ran);
    if (!followed && !started) break;
  }
  automating.lookedAt = until;
}

/** Somebody runs an automation; what it does may set off others. */
export function startAutomation(estate: EstateState, group: Group, scene: Scene): void {
  const ran = new Set<string>();
  run(estate, group, scene, ran);
  goOn(estate, ran);
}

const reports = (home: SmartHome, now: number): Record<string, Device["state"]> =>
  Object.fromEntries(
    home.groups.flatMap(({ devices }) => devices.map(device => [device.deviceId, reported(device, now)])),
  );

function startAutomations(estate: EstateState, happening: Happening, ran: Set<string>): boolean {
  const { rung } = estate.automating;
  const started = estate.home.groups.flatMap(group =>
    group.scenes
      .filter(({ automaticId, automaticState }) => automaticState === 1 && !ran.has(automaticId))
      .filter(scene => scene.triggerConditions.length > 0 && isInValidTime(scene, happening.until))
      .map(scene => ({ group, scene, met: metConditions(scene, happening) }))
      .filter(
        ({ scene, met }) => met.length > 0 && !(met.every(ringsOnce) && rung.includes(scene.automaticId)),
      ),
  );
  for (const { group, scene, met } of started) {
    if (met.some(ringsOnce)) rung.push(scene.automaticId);
    const triggers = met.map(condition => logged(group, condition));
    run(estate, group, scene, ran, triggers);
  }
  return started.length > 0;
}

/** Of a pair that is under control, the device that has been switched takes the other one along. */
function followPairs({ automating, home }: EstateState, before: Record<string, Device["state"]>): boolean {
  let followed = false;
  for (const { groupId, automaticState, deviceIds, triggerDevAttrs } of automating.pairs) {
    const group = home.groups.find(known => known.groupId === groupId);
    const devices = group?.devices.filter(({ deviceId }) => deviceIds.includes(deviceId)) ?? [];
    const leader = devices.find(({ deviceId, state }) => {
      const known = before[deviceId];
      return known && known.status !== state.status;
    });
    const follower = devices.find(device => device !== leader);
    const order = triggerDevAttrs.find(({ statusValue }) => statusValue === String(leader?.state.status));
    if (!group || !automaticState || !leader || !follower || !order) continue;
    if (follower.state.status === leader.state.status || !reachable(group, follower)) continue;
    // One list of orders serves both devices, which may be of two kinds: each is told in its own terms.
    const status = Number(["true", "1"].includes(String(order.orderValue)));
    command(follower, follower.deviceType === Type.curtain ? "OnOffStop" : "OnOff", { status });
    followed = true;
  }
  return followed;
}
