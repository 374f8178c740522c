/*
 * Changes the gateway homes from outside the app's screens, each act picking its target out of a
 * list by `which`. A gateway and its register keep separate lists of devices, so acts on devices
 * change both. Acts on membership touch only the registers of houses that the resident doesn't
 * manage.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { Simulator } from "../../../Simulator";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import { manages, residentIn } from "../register/resident";
import { gatewayOperations } from "../sdk/gatewayOperations";
import { registerJoined } from "./furnish";
import { answerApplication } from "./happenings";

export const acts: Record<string, Act> = {
  "renames a gateway's device"({ estate, host }, which) {
    // `own` throws a Refusal when no gateway is bound to the resident's house.
    const { gateway, register } = estate.gatewayHomes.own;
    const { uId, IEEE, deviceName } = chosen(gateway.devices, which);
    const newName = `新${deviceName}`;
    gatewayOperations[Code.CHANGE_DEVICE_NAME]?.(gateway, { uId, newName }, host);
    // The register goes by the IEEE address as a string, the gateway by `uId`. A device may have
    // joined the gateway without the server knowing it, so the register is asked first.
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
    // The socket joins first, because the register takes its address and name from what `join`
    // gives back.
    registerJoined(register, "socket", gateway.join("socket"), chosen(register.rooms, which).id);
  },
  "deletes a room of a gateway's home"({ estate }, which) {
    const { register } = estate.gatewayHomes.own;
    register.removeRoom(chosen(register.rooms, which).id);
  },
  /** By its room code. Where the resident hasn't applied yet, they have asked over the fence. */
  "lets the resident into a gateway's home"(simulator, which) {
    const register = chosen(homesOfOthers(simulator, false), which);
    register.apply(residentIn(register.roomCode));
    answerApplication(simulator, register.roomCode, true);
  },
  "takes the resident out of a gateway's home"(simulator, which) {
    const { roomCode } = chosen(homesOfOthers(simulator, true), which);
    answerApplication(simulator, roomCode, false);
  },
};

/**
 * With `isMember` false this keeps status 1 as well as no application; with true, only status 2.
 */
function homesOfOthers({ estate, host }: Simulator, isMember: boolean) {
  const { userId } = host.account.params;
  return estate.gatewayHomes.registers.filter(
    register => !manages(register.roomCode) && (register.statusOf(String(userId)) === 2) === isMember,
  );
}
