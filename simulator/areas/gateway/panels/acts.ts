/*
 * Arms, switches and sets off devices of the resident's own gateway. Switching goes through the
 * same operation that serves the phone, and setting off through the same report as the panel's
 * buttons, so both have the effects they have there.
 */
import { FeebiUtils } from "../../../../src/gateway/base/devices/FeebiUtils";
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import type { Gateway } from "../home/Gateway";
import { deviceOperations } from "./deviceOperations";
import { reportSensor } from "./sensorStates";

/** The locks, too. */
const sensorsOf = ({ devices }: Gateway) => FeebiUtils.getMessageShowDeviceList(devices);

export const acts: Record<string, Act> = {
  /** Whichever it isn't. */
  "arms or disarms a gateway's sensor"({ estate }, which) {
    const { gateway } = estate.gatewayHomes.own;
    const { uId } = chosen(sensorsOf(gateway), which);
    gateway.push(uId, !gateway.pushing.includes(uId));
  },
  /** From on to off or back; a curtain moves. */
  "switches a gateway's device"({ estate, host }, which) {
    const { gateway } = estate.gatewayHomes.own;
    // Devices without a `deviceState` can't be switched and are left out before `which` picks one.
    const device = chosen(
      gateway.devices.filter(({ deviceState }) => deviceState !== undefined),
      which,
    );
    // Anything but 1 turns to 1, so a curtain that was stopped halfway, at 2, goes to 1.
    const newState = device.deviceState === 1 ? 0 : 1;
    deviceOperations[Code.SET_DEVICE_STATE]?.(gateway, { device, newState }, host);
  },
  /** Opens its door, for one. */
  "sets a gateway's sensor off"({ estate }, which) {
    const { gateway } = estate.gatewayHomes.own;
    reportSensor(estate, gateway, chosen(sensorsOf(gateway), which), true);
  },
};
