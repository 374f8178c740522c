import { makeStore } from "../../../common/makeStore";
import type { FeebiDevice } from "../records";
import { deviceKey } from "./deviceKey";
import { FeebiUtils } from "./FeebiUtils";

/** A device that comes into being on this phone: a new infrared remote, or the tile that adds one. */
export class FeebiDeviceBean {
  id: number | string = 0;
  deviceId: number | string = 0;
  deviceName = "";
  deviceType: number | string = 0;
  deviceStatus: number | string = 0;
  roomCode: number | string = 0;
  roomName = "";
  codeIndex: number | string = 0;
  codeCmdData = "";
  deviceNo = "";
  deviceTypeName = "";
  status: number | string = 0;

  roomId?: number | string = undefined;
  /** The repeater that a remote hangs under. */
  puid?: number | string = undefined;
  pDeviceName?: string = undefined;
  pDeviceType?: number | string = undefined;
  pDeviceTypeName?: string = undefined;

  constructor() {
    makeStore(this);
  }
}

/** What the adding of a remote starts with. Some lists name a repeater's number and its room differently. */
export function remoteUnder(
  repeater: FeebiDevice & { uid?: number | string; groupName?: string },
): FeebiDeviceBean {
  const { roomId, roomName, groupName, uId, uid, deviceName, deviceId } = repeater;
  return Object.assign(new FeebiDeviceBean(), {
    roomId,
    roomCode: roomId,
    roomName: roomName || groupName || "",
    puid: uId ?? uid,
    deviceNo: deviceKey(repeater),
    pDeviceName: deviceName,
    pDeviceType: deviceId,
    pDeviceTypeName: FeebiUtils.getDeviceType(deviceId),
  });
}
