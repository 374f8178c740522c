import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";

export const acts: Record<string, Act> = {
  /** Whichever it isn't. */
  "arms or disarms a gateway's sensor"({ estate }, which) {
    const { gateway } = estate.gatewayHomes.own;
    const sensors = gateway.devices.filter(({ deviceId }) => deviceId === DeviceType.ID_SENSOR_ZLL);
    const { uId } = chosen(sensors, which);
    gateway.push(uId, !gateway.pushing.includes(uId));
  },
};
