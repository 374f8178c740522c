/*
 * Decides which picture, control and words a device's row gets. The checks run from the special to
 * the general: server-only devices first, then cameras, then what FeebiUtils and wordsFor give for
 * the device's kind.
 */
import type { ImageSourcePropType } from "react-native";
import doorBell from "../../../../newsmarthomealot/images/ic_doorBell.png";
import camera from "../../../../newsmarthomealot/images/icon_camera.png";
import { isServerOnly, kindOf } from "../../../base/devices/deviceState";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice } from "../../../base/records";
import play from "./images/devicePlay.png";

interface DeviceFace {
  picture?: ImageSourcePropType;
  /** The control at the end of the row: a picture, or … */
  control?: ImageSourcePropType;
  /** … words that lead on. */
  words?: string;
}

export const isRemote = (device: FeebiDevice): boolean => FeebiUtils.isFbIrDevice(kindOf(device));

/**
 * A remote can carry a deviceNo as well, so the number alone makes no camera.
 */
export const isCamera = (device: FeebiDevice): boolean => Boolean(device.deviceNo) && !isRemote(device);

const wordsFor: Record<number, string> = {
  [DeviceType.ID_SENSOR_ZLL]: "布防管理",
  [DeviceType.ID_SENSOR_THTB]: "查看",
  [DeviceType.ID_LIGHT_RGB_IN_LP]: "查看",
};

/** How a device looks in a room's list. */
export function deviceFace(device: FeebiDevice): DeviceFace {
  // This has to come before the camera check, which a server-only device with a deviceNo would
  // pass, too.
  if (isServerOnly(device)) return { picture: doorBell, control: play };
  if (isCamera(device)) return { picture: camera, control: play };
  const { zoneType, deviceState } = device;
  // A kind without an entry in wordsFor leaves words undefined.
  const kind = isRemote(device) ? kindOf(device) : device.deviceId;
  return {
    picture: FeebiUtils.getDeviceTypeImg(kind, zoneType),
    control: FeebiUtils.getDeviceClickTypeImg(kind, zoneType, deviceState),
    words: wordsFor[toNumber(kind)],
  };
}
