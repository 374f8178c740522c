/*
 * Carries out what the phone asks of switches, curtains and lamps. A handler resolves the device
 * through `gateway.reachable` and then reads or writes the gateway's own state: `deviceState` for
 * switches and curtains, the light of a `uId` for lamps, and `moving` for curtains under way. No
 * timer runs for a curtain; whether it still moves is worked out from the clock when the next
 * order comes.
 */
import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { Gateway, Light } from "../home/Gateway";
import type { Operation, Operations } from "../sdk/Operation";

/** How long a curtain is on its way, in milliseconds. */
const WAY = 4000;

const STOP = 2;

/** Reads one side of a lamp's light. */
const reads =
  (side: "level" | "hue" | "sat" | "kelvin"): Operation =>
  (gateway, { uid }) => ({ value: gateway.light(gateway.reachable(uid).uId)[side] });

/**
 * Merges just the given sides into the lamp's light; the others keep their values.
 */
const shine = (gateway: Gateway, uid: unknown, light: Partial<Light>): void => {
  Object.assign(gateway.light(gateway.reachable(uid).uId), light);
};

/** Switches, curtains and lamps of the connected gateway. */
export const deviceOperations: Operations = {
  [Code.SET_DEVICE_STATE](gateway, { device: { uId }, newState }) {
    const device = gateway.reachable(uId);
    const state = Number(newState);
    if (device.deviceId === DeviceType.ID_CURTAIN) moveCurtain(gateway, device.uId, state);
    else device.deviceState = state;
    // Switching an RGB lamp off also ends its colour loop, so it doesn't go on looping when it is
    // switched on again.
    if (device.deviceId === DeviceType.ID_LIGHT_RGB_IN_LP && !state) gateway.light(uId).loops = false;
  },
  // A device that has no state yet reads as 0.
  [Code.GET_DEVICE_STATE]: (gateway, { uId }) => gateway.reachable(uId).deviceState ?? 0,

  [Code.GET_DEVICE_LEVEL]: reads("level"),
  [Code.GET_DEVICE_HUE]: reads("hue"),
  [Code.GET_DEVICE_SAT]: reads("sat"),
  [Code.GET_DEVICE_COLORTEMPERATURE]: reads("kelvin"),
  [Code.SET_DEVICE_LEVEL_DELAY]: (gateway, { uid, luminance }) => shine(gateway, uid, { level: luminance }),
  // A fixed colour or colour temperature ends the loop, while a new level leaves it running.
  [Code.SET_DEVICE_HUE_SAT_DELAY]: (gateway, { uid, hue, sat }) =>
    shine(gateway, uid, { hue, sat, loops: false }),
  [Code.SET_DEVICE_COLORTEMPERATURE_DELAY]: (gateway, { uid, value }) =>
    shine(gateway, uid, { kelvin: value, loops: false }),
  [Code.SET_DEVICE_AUTO_COLOR]: (gateway, { uid, colorloop }) =>
    shine(gateway, uid, { loops: Number(colorloop) === 1 }),
};

/** A stop finds the curtain somewhere between only while it moves. */
function moveCurtain(gateway: Gateway, uId: number, state: number): void {
  const curtain = gateway.device(uId);
  // `moving` holds the time of arrival. Ordered at 10,000, the curtain arrives at 14,000: a stop
  // at 12,000 finds it moving, one at 15,000 doesn't and changes nothing.
  const isMoving = (gateway.moving[uId] ?? 0) > Date.now();
  // The state names the goal at once, not on arrival. Repeating the same order therefore changes
  // nothing and doesn't prolong the way; an order for the other end starts a full way anew.
  if (state !== STOP && curtain.deviceState !== state) {
    curtain.deviceState = state;
    gateway.moving[uId] = Date.now() + WAY;
  } else if (state === STOP && isMoving) {
    curtain.deviceState = STOP;
    gateway.moving[uId] = 0;
  }
}
