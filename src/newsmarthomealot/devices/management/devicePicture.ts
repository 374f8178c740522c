import type { ImageSourcePropType } from "react-native";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import { AIoTDeviceType as Type } from "../../base/deviceTypes/AIoTDeviceType";

const remotes: string[] = [
  Type.ID_CUSTOM_IR_TV,
  Type.ID_CUSTOM_IR_AIR,
  Type.ID_CUSTOM_IR_FAN,
  Type.ID_CUSTOM_IR_IPTV,
];
/** Without a list icon of their own they would pass for a gateway. */
const iconless: string[] = [...remotes, Type.ID_SWEEP_ROBOT];
const detailed: string[] = [
  ...remotes,
  Type.ID_CUSTOM_IR_CONTROL,
  Type.ID_CUSTOM_IR_STB,
  Type.ID_CAMERA,
  Type.ID_CAT_EYE,
  Type.ID_DOOR_BELL,
];

/** On a device's tile or card. */
export const tilePicture = (device: AIoTDeviceRecord): ImageSourcePropType | undefined =>
  iconless.includes(device.deviceType)
    ? AIoTUtils.getAIoTHomeDeviceTypeImg(device)
    : AIoTUtils.getAIoTDeviceTypeImg(device.deviceType);

/** At the head of a device's details, where the other kinds share one. */
export const detailPicture = (device: AIoTDeviceRecord): ImageSourcePropType | undefined =>
  detailed.includes(device.deviceType) ? AIoTUtils.getAIoTHomeDeviceTypeImg(device) : undefined;
