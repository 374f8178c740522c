import type { ImageSourcePropType } from "react-native";
import { log } from "../../../common/log";
import type { RouteName } from "../../../common/Navigation";
import { DeviceType, SenceType } from "../FeebiConstants";
import type { FeebiDevice } from "../records";
import { kindNames, remoteNames, sensorNames, sensorTriggers } from "./kindNames";
import { controlPicture, kindPictures, sensorPictures } from "./kindPictures";
import { type Kind, OWN_REMOTES, REMOTES, toNumber } from "./kinds";
import { sceneIcons } from "./sceneIcons";
import { type TriggerCard, triggerCard } from "./triggerCards";

const WITH_TIMERS: readonly number[] = [
  DeviceType.ID_NOTEPAPER,
  DeviceType.ID_SWITCH,
  DeviceType.ID_SOCKET,
  DeviceType.ID_SMARTSOCKET,
  DeviceType.ID_CURTAIN,
];

/** Owners of virtual remotes. */
const REPEATERS: readonly Kind[] = [
  DeviceType.ID_IR_CONTROL,
  DeviceType.ID_IR_CONTROL_FEEBI,
  DeviceType.ID_CONTROL_JZ,
  DeviceType.ID_CONTROL_N,
];

/** Remotes stay where their repeater is. */
const BOUND_TO_ROOM: readonly number[] = [
  DeviceType.ID_IR_CONTROL,
  DeviceType.ID_CONTROL_JZ,
  DeviceType.ID_CONTROL_N,
  ...REMOTES,
];

const IN_HOME: readonly number[] = [
  DeviceType.ID_NOTEPAPER,
  DeviceType.ID_SWITCH,
  DeviceType.ID_SOCKET,
  DeviceType.ID_DOOR_LOCK,
  DeviceType.ID_CURTAIN,
  DeviceType.ID_IR_CONTROL,
  DeviceType.ID_SENSOR_THTB,
  DeviceType.ID_LIGHT_RGB_IN_LP,
  ...REMOTES,
];

const remotePages: Record<number, RouteName> = {
  [DeviceType.IR_TV]: "TvPage",
  [DeviceType.IR_STB]: "StbPage",
  [DeviceType.IR_AIR]: "AirControllerPage",
  [DeviceType.IR_CUSTOM]: "CustomIrKeysPage",
};

/** What a kind of device means on the gateway's screens: its names and pictures, and what can be done with it. */
export class FeebiUtils {
  static getDeviceType(kind: Kind, zoneType?: Kind): string {
    const number = toNumber(kind);
    const sensor = number === DeviceType.ID_SENSOR_ZLL ? sensorNames[toNumber(zoneType)] : undefined;
    return sensor ?? kindNames[number] ?? "";
  }

  /** Names of remotes only. */
  static getDeviceTypeName(kind?: Kind): string | undefined {
    return remoteNames[toNumber(kind)];
  }

  static getDeviceTypeImg(kind: Kind, zoneType?: Kind): ImageSourcePropType | undefined {
    const number = toNumber(kind);
    return number === DeviceType.ID_SENSOR_ZLL ? sensorPictures[toNumber(zoneType)] : kindPictures[number];
  }

  /** The control at the end of a device's row. */
  static getDeviceClickTypeImg(kind: Kind, _zoneType: Kind, state: Kind): ImageSourcePropType | undefined {
    return controlPicture(toNumber(kind), toNumber(state) === 1);
  }

  static isAddTimer(kind?: Kind): boolean {
    return WITH_TIMERS.includes(toNumber(kind));
  }

  /** A virtual infrared remote. */
  static isFbIrDevice(kind?: Kind): boolean {
    return REMOTES.includes(toNumber(kind));
  }

  /** A virtual infrared remote that this app can create and drive. */
  static isFbIrControl(kind?: Kind): boolean {
    return OWN_REMOTES.includes(toNumber(kind));
  }

  static isCanChgRoom(kind?: Kind): boolean {
    return !BOUND_TO_ROOM.includes(toNumber(kind));
  }

  /** Unlike everywhere else here, a kind given as text is none. */
  static isRrReperter(kind?: Kind): boolean {
    return REPEATERS.includes(kind);
  }

  /** The screen of a virtual remote; nothing for kinds without one. */
  static getIrPage(kind?: Kind): RouteName | undefined {
    log(`remote of kind ${kind}`);
    return remotePages[toNumber(kind)];
  }

  /** The screen on which a new remote gets its name. */
  static getAddIrStep2Page(): RouteName {
    return "AddIrStep2Page";
  }

  /** What the rooms of the home show. */
  static getHomeShowDeviceList<T extends FeebiDevice>(list: readonly T[]): T[] {
    return list.filter(device => isListedByHost(device) || isShownOfGateway(device));
  }

  /** What has a history of alarms. */
  static getMessageShowDeviceList<T extends FeebiDevice>(list: readonly T[]): T[] {
    const kinds: number[] = [DeviceType.ID_SENSOR_ZLL, DeviceType.ID_DOOR_LOCK];
    return list.filter(({ deviceId }) => kinds.includes(toNumber(deviceId)));
  }

  /** The white icon on a scene's tile. */
  static getSceneFocusedPic(icon?: Kind): ImageSourcePropType {
    return (sceneIcons[toNumber(icon)] ?? sceneIcons[SenceType.DEFAULT]).focused;
  }

  /** What makes a device start an automation. */
  static getTaskConditionIndicate(deviceId: Kind, zoneType?: Kind): string {
    switch (toNumber(deviceId)) {
      case DeviceType.ID_SENSOR_THTB:
        return "设置温度或者湿度满足某一数值时触发";
      case DeviceType.ID_DOOR_LOCK:
        return "回家打开门锁时触发";
      case DeviceType.ID_SENSOR_ZLL:
        return sensorTriggers[toNumber(zoneType)] ?? "";
      default:
        return "";
    }
  }

  /** The parts of an automation's card. */
  static getDevicePicList(type: Kind, deviceKind: Kind, zoneType: Kind, state: Kind): TriggerCard {
    return triggerCard(type, deviceKind, zoneType, state);
  }
}

/** Remotes, door bells and cameras, which the gateway doesn't know. */
function isListedByHost({ deviceType, serialNum, sn }: FeebiDevice): boolean {
  const kind = toNumber(deviceType);
  const isCamera = (kind === 6 || kind === 7) && Boolean(serialNum || sn);
  return isCamera || kind === DeviceType.GW_DOOR_BELL || REMOTES.includes(kind);
}

function isShownOfGateway({ deviceId, zoneType }: FeebiDevice): boolean {
  const kind = toNumber(deviceId);
  const zones: number[] = [DeviceType.SENSOR_DOOR, DeviceType.SENSOR_HUMAN];
  return kind === DeviceType.ID_SENSOR_ZLL ? zones.includes(toNumber(zoneType)) : IN_HOME.includes(kind);
}
