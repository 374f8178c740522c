import { FeebiUtils } from "../../../../src/gateway/base/devices/FeebiUtils";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import type { Gateway } from "../home/Gateway";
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
  /** Opens its door, for one. */
  "sets a gateway's sensor off"({ estate }, which) {
    const { gateway } = estate.gatewayHomes.own;
    reportSensor(estate, gateway, chosen(sensorsOf(gateway), which), true);
  },
};
