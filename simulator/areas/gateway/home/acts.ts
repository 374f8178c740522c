import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { gatewayOperations } from "../sdk/gatewayOperations";
import { registerJoined } from "./furnish";

export const acts: Record<string, Act> = {
  "renames a gateway's device"({ estate, host }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const { uId, IEEE, deviceName } = chosen(gateway.devices, which);
    const newName = `新${deviceName}`;
    gatewayOperations[Code.CHANGE_DEVICE_NAME]?.(gateway, { uId, newName }, host);
    if (register.knows(String(IEEE))) register.rename(String(IEEE), newName);
  },
  "deletes a gateway's device"({ estate }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const { uId, IEEE } = chosen(gateway.devices, which);
    gateway.remove(uId);
    if (register.knows(String(IEEE))) register.removeDevice(String(IEEE));
  },
  /** A socket, to a room. */
  "adds a gateway's device"({ estate }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    registerJoined(register, "socket", gateway.join("socket"), chosen(register.rooms, which).id);
  },
};
