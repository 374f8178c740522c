/*
 * Changes the virtual remotes and keys of the resident's own gateway home directly, without a
 * request from the phone. An act picks its target with `chosen` from the register's remotes or
 * keys, or from the gateway's repeaters, and then writes to the register.
 */
import { DeviceType } from "../../../../src/gateway/base/FeebiConstants";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";

export const acts: Record<string, Act> = {
  "deletes a gateway's infrared remote"({ estate }, which) {
    const { register } = estate.gatewayHomes.own;
    register.removeRemote(chosen(register.remotes, which).id);
  },
  /** Held to the repeater, the handheld remote puts its code into a place of its own. */
  "teaches a gateway's remote a key"({ estate }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const { id, deviceInfraredId } = chosen(register.keys, which);
    // A key knows its remote only by id, while learned codes are kept under the repeater's `uId`,
    // which the remote carries as `puid`.
    const puid = register.remotes.find(remote => remote.id === deviceInfraredId)?.puid;
    // The gateway has to learn the same code that the key gets, or a later `IR_TRANSMIT` of 5990
    // with `learnType` 1 would count as not sent.
    if (puid) gateway.learn(puid, "5990");
    register.saveKey(id, { codeValue: "5990" });
  },
  "renames a key of a gateway's remote"({ estate }, which) {
    const { register } = estate.gatewayHomes.own;
    const { id, deviceName } = chosen(register.keys, which);
    register.saveKey(id, { deviceName: `新${deviceName}` });
  },
  /** One for a television, out of the gateway's library. */
  "adds a gateway's infrared remote"({ estate }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const repeaters = gateway.devices.filter(({ deviceId }) => deviceId === DeviceType.ID_IR_CONTROL_FEEBI);
    const { IEEE, uId } = chosen(repeaters, which);
    register.addRemote({
      deviceNo: String(IEEE),
      puid: uId,
      deviceName: "卧室电视",
      deviceType: DeviceType.IR_TV,
      learnType: 0,
      codeIndex: 3,
      codeCmdData: "1300ff",
    });
  },
};
