import type { ImageSourcePropType } from "react-native";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import gateLock from "../../images/ic_gate_lock.png";
import { AIoTDeviceType } from "../deviceTypes/AIoTDeviceType";
import { deviceListIcon } from "../deviceTypes/deviceListIcons";
import { deviceTilePicture } from "../pictures/deviceTilePictures";
import { scenePictures } from "../pictures/scenePictures";

/** A stock picture for scenes, which a screen may mark as chosen. */
interface ScenePictureEntry {
  image: ImageSourcePropType;
  desc: string;
  isSelect: boolean;
}

const sensors: string[] = [
  AIoTDeviceType.SENSOR_DOOR,
  AIoTDeviceType.SENSOR_HUMAN,
  AIoTDeviceType.SENSOR_SMOKE,
  AIoTDeviceType.SENSOR_CO,
  AIoTDeviceType.SENSOR_GAS,
  AIoTDeviceType.SENSOR_WATER,
  AIoTDeviceType.SENSOR_VIBRATE,
  AIoTDeviceType.SENSOR_SOS,
  AIoTDeviceType.SENSOR_SECURITY,
];

/** The pictures of scenes and devices. */
export class AIoTUtils {
  /** The scene picture of a number, which may come as text; the first for a number that has none. */
  static getDefaultPic(number?: number | string): ScenePictureEntry {
    return { ...(scenePictures[Number(number)] ?? scenePictures[0]), isSelect: false };
  }

  static getAIoTHomeDeviceTypeImg(device: AIoTDeviceRecord): ImageSourcePropType {
    return deviceTilePicture(device);
  }

  /** The icon of a kind of device in lists, where locks have one of their own. */
  static getAIoTDeviceTypeImg(deviceType?: string): ImageSourcePropType | undefined {
    return deviceType === AIoTDeviceType.ID_DOOR_LOCK ? gateLock : deviceListIcon(deviceType);
  }

  static isSensor(deviceType?: string): boolean {
    return sensors.includes(deviceType ?? "");
  }
}
