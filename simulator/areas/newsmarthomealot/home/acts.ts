/*
 * Does to the resident's homes what somebody else with the owner's account could do. Each act
 * picks a record through inHome; renaming, deleting and switching then go to the servers as
 * requests, while adding a device changes the home directly.
 */
import { joinGateway } from "../../../estate/home/devices";
import { Type } from "../../../estate/home/Type";
import type { Act } from "../../Area";
import { inHome } from "../inHome";

const SERVICE = "/tessel-device-management/app/device";

export const acts: Record<string, Act> = {
  "renames a device"({ estate, servers }, which) {
    const { record, asked } = inHome(estate, ({ devices }) => devices, which);
    const { deviceId, deviceName } = record;
    // Each run puts one more 新 in front of the name, so the change shows every time.
    servers.ask(`${SERVICE}/updateDevName`, { ...asked, deviceId, deviceName: `新${deviceName}` });
  },
  "deletes a device"({ estate, servers }, which) {
    const { record, asked } = inHome(estate, ({ devices }) => devices, which);
    servers.ask(`${SERVICE}/delDevById`, { ...asked, deviceId: record.deviceId });
  },
  /** On, or off. */
  "switches a lamp"({ estate, servers }, which) {
    // The list is typed as plain text so that includes accepts any deviceType.
    const lamps: string[] = [Type.colourLamp, Type.lamp];
    const { record, asked } = inHome(
      estate,
      ({ devices }) => devices.filter(({ deviceType }) => lamps.includes(deviceType)),
      which,
    );
    const { deviceId, state } = record;
    // The shadow service calls the home groupId, so familyGroup is renamed here instead of being
    // spread in.
    servers.ask("/tessel-shadow-service/app/shadow/update", {
      userId: asked.userId,
      groupId: asked.familyGroup,
      controlParam: { deviceId, code: "OnOff", state: { status: !state.status } },
    });
  },
  /** A lamp, to a gateway. */
  "adds a device"({ estate }, which) {
    const gateways = inHome(
      estate,
      ({ devices }) => devices.filter(({ deviceType }) => deviceType === Type.gateway),
      which,
    );
    joinGateway(estate.home, gateways.group, gateways.record.deviceId, Type.lamp);
  },
};
