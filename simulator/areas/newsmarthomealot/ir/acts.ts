/*
 * Offers an act that adds a television remote to a blaster by sending the request for a virtual
 * device, so the remote comes into being through the service and not by a change to the estate.
 */
import { createDevice } from "../../../estate/home/kinds";
import { Type } from "../../../estate/home/Type";
import type { Act } from "../../Area";
import { inHome } from "../inHome";

export const acts: Record<string, Act> = {
  /** One for a television, to a blaster. */
  "adds an infrared remote"({ estate, servers }, which) {
    const { record, asked } = inHome(
      estate,
      ({ devices }) => devices.filter(({ deviceType }) => deviceType === Type.infraredBlaster),
      which,
    );
    // Made only to read the product key that belongs to the type; the device itself is not used
    // further.
    const { productKey } = createDevice("", Type.televisionRemote);
    servers.ask("/tessel-device-management/app/v1.0/device/app/virtual/createVirtualDev", {
      ...asked,
      groupId: record.room,
      gatewayId: record.deviceId,
      devices: [{ uuid: "", productKey }],
    });
  },
};
