import type { ImageSourcePropType } from "react-native";
import { AIoTDeviceType as Type } from "../../home/base/devices/AIoTDeviceType";
import { AIoTUtils } from "../../home/base/devices/AIoTUtils";
import type { AIoTDeviceRecord } from "../../home/base/records";

const remotes: string[] = [
  Type.ID_CUSTOM_IR_TV,
  Type.ID_CUSTOM_IR_AIR,
  Type.ID_CUSTOM_IR_FAN,
  Type.ID_CUSTOM_IR_CONTROL,
  Type.ID_CUSTOM_IR_STB,
  Type.ID_CUSTOM_IR_IPTV,
];
const cameras: string[] = [Type.ID_CAMERA, Type.ID_CAT_EYE, Type.ID_DOOR_BELL];

/** On a device's tile. Most remotes have no list icon of their own, and would pass for a gateway. */
export const tilePicture = (device: AIoTDeviceRecord): ImageSourcePropType | undefined =>
  remotes.includes(device.deviceType)
    ? AIoTUtils.getAIoTHomeDeviceTypeImg(device)
    : AIoTUtils.getAIoTDeviceTypeImg(device.deviceType);

/** At the head of a device's details, where the other kinds share one. */
export const detailPicture = (device: AIoTDeviceRecord): ImageSourcePropType | undefined =>
  [...remotes, ...cameras].includes(device.deviceType)
    ? AIoTUtils.getAIoTHomeDeviceTypeImg(device)
    : undefined;
