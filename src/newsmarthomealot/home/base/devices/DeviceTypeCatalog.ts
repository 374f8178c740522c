/*
 * Answers where a kind of device appears, which page controls it and which icon stands for it. One
 * constant table maps a device type to its marks and, for some types, a route. The boolean methods
 * and the home list all go through one shared lookup in that table, so an edited entry changes
 * every such answer for its kind at once. Icons don't come from the table: two types have their
 * own image and the rest go to the general list icons. Nothing is remembered between calls.
 */
import type { ImageSourcePropType } from "react-native";
import type { RouteName } from "../../../../common/Navigation";
import television from "../../../images/ic_tv.png";
import fan from "../../../images/ir/ir_fan_icon.png";
import { deviceListIcon } from "../pictures/deviceListIcons";
import type { AIoTDeviceRecord } from "../records";
import { AIoTDeviceType } from "./AIoTDeviceType";

/** Where a kind of device is shown, and what its tile offers. */
type Mark = "home" | "trigger" | "action" | "doubleControl" | "quickSwitch" | "safety" | "more";

/**
 * Marks are independent of each other and their order has no meaning, as they are only tested for
 * presence. A new kind needs each mark written out.
 */
interface Kind {
  marks: Mark[];
  /** The route of its control page. */
  page?: RouteName;
}

/** Kinds that stand in no list here are shown nowhere. */
const kinds: Record<string, Kind> = {
  [AIoTDeviceType.ID_SWITCH]: { marks: ["home", "trigger", "action", "doubleControl", "quickSwitch"] },
  [AIoTDeviceType.ID_SMART_SOCKET]: { marks: ["home", "trigger", "action", "doubleControl", "quickSwitch"] },
  [AIoTDeviceType.ID_SMART_STRIP]: { marks: ["doubleControl", "quickSwitch"] },
  [AIoTDeviceType.ID_SMART_SWITCH]: { marks: ["home", "trigger", "action", "doubleControl", "quickSwitch"] },
  [AIoTDeviceType.ID_LIGHT_SWITCH]: { marks: ["home", "doubleControl"] },
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: {
    marks: ["home", "trigger", "action", "doubleControl", "quickSwitch", "more"],
    page: "AloTLampControlPage",
  },
  [AIoTDeviceType.ID_LED_LIGHT]: {
    marks: ["home", "trigger", "action", "doubleControl", "quickSwitch", "more"],
    page: "AloTLampControlPage",
  },
  [AIoTDeviceType.ID_SMART_LAMP]: {
    marks: ["doubleControl", "quickSwitch", "more"],
    page: "AloTLampControlPage",
  },
  [AIoTDeviceType.SENSOR_DOOR]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_HUMAN]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_SMOKE]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_CO]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_GAS]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_WATER]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_VIBRATE]: {
    marks: ["home", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.SENSOR_SOS]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AIoTSafetyProtectionDetailPage",
  },
  [AIoTDeviceType.ID_CAMERA]: { marks: ["home", "more"] },
  [AIoTDeviceType.ID_CAT_EYE]: { marks: ["home", "more"] },
  [AIoTDeviceType.ID_DOOR_BELL]: { marks: ["home"] },
  [AIoTDeviceType.ID_DOOR_LOCK]: {
    marks: ["home", "trigger", "safety", "more"],
    page: "AloTDoorLockMainPage",
  },
  [AIoTDeviceType.ID_MACHINE_HAND]: { marks: ["doubleControl"] },
  [AIoTDeviceType.ID_IR_CONTROL]: { marks: ["home", "more"], page: "MyWifiControllerPage" },
  [AIoTDeviceType.ID_SENSOR_THTB]: { marks: ["home", "trigger", "more"], page: "HumiturePage" },
  [AIoTDeviceType.ID_SWITCH_SCENE]: { marks: ["home", "trigger", "more"], page: "SmartSceneSwitchPage" },
  [AIoTDeviceType.ID_TEMP_CONTROL_PANEL]: {
    marks: ["home", "trigger", "action", "more"],
    page: "ThermostatPage",
  },
  [AIoTDeviceType.ID_CURTAIN]: {
    marks: ["home", "trigger", "action", "doubleControl", "quickSwitch", "more"],
    page: "AloTCurtains",
  },
  [AIoTDeviceType.ID_SWEEP_ROBOT]: {
    marks: ["home", "trigger", "action", "more"],
    page: "AIoTSweepingRobotPage",
  },
  [AIoTDeviceType.ID_CUSTOM_IR_TV]: { marks: ["home", "more"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_AIR]: { marks: ["home", "trigger", "action", "more"], page: "AIoTIRAirPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_FAN]: { marks: ["home", "trigger", "action", "more"], page: "AIoTIRFanPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_CONTROL]: { marks: ["home", "more"], page: "DiyControllerPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_STB]: { marks: ["home", "more"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_IPTV]: { marks: ["home", "more"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_GATEWAY]: { marks: ["home"] },
};

/** The product key of Wi-Fi door locks, which share their type with the gateway's. */
export const WIFI_LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";

/**
 * The optional chaining and the final `?? false` turn a type without an entry into a plain false.
 * A missing device takes the same path instead of throwing, so callers needn't check first.
 */
const has = (mark: Mark, device?: AIoTDeviceRecord): boolean =>
  kinds[device?.deviceType ?? ""]?.marks.includes(mark) ?? false;

/** What the smart home does with each kind of device. */
export class DeviceTypeCatalog {
  /**
   * Returns a new array with the same record objects in their old order, so the list passed in
   * stays as it was. An ID_SMART_STRIP drops out, since it has only "doubleControl" and
   * "quickSwitch".
   */
  static getHomeShowDeviceList(devices: AIoTDeviceRecord[]): AIoTDeviceRecord[] {
    return devices.filter(device => has("home", device));
  }

  /**
   * Judges one device and returns no list, unlike the method above. SENSOR_DOOR passes, while
   * SENSOR_VIBRATE, with "home", "safety" and "more", doesn't.
   */
  static getSceneConditionShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("trigger", device);
  }

  /**
   * Asked apart from the condition check because the two differ: SENSOR_DOOR has "trigger" but no
   * "action", while ID_CURTAIN has both.
   */
  static getSceneActionShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("action", device);
  }

  /**
   * Wider than isSwitchDevice: ID_LIGHT_SWITCH and ID_MACHINE_HAND pass here and fail there.
   */
  static getDoubleControlShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("doubleControl", device);
  }

  /**
   * Goes by "quickSwitch", not by what the type is called, so ID_CURTAIN counts as a switch and
   * ID_LIGHT_SWITCH doesn't.
   */
  static isSwitchDevice(device?: AIoTDeviceRecord): boolean {
    return has("quickSwitch", device);
  }

  /**
   * Takes in ID_DOOR_LOCK besides the sensors with this mark. ID_SENSOR_THTB isn't among them.
   */
  static isFamilySafetyDevice(device?: AIoTDeviceRecord): boolean {
    return has("safety", device);
  }

  /**
   * True doesn't promise a control page: ID_CAMERA has "more", yet getControlComponent finds no
   * route for it.
   */
  static getIsShowMoreBtn(device?: AIoTDeviceRecord): boolean {
    return has("more", device);
  }

  /** The route of a device's control page, where its kind has one. */
  static getControlComponment(device?: AIoTDeviceRecord): RouteName | undefined {
    // This has to come before the table, whose entry for the shared lock type would send a Wi-Fi
    // lock to "AloTDoorLockMainPage".
    if (device?.deviceType === AIoTDeviceType.ID_DOOR_LOCK && device.productKey === WIFI_LOCK_KEY)
      return "AIoTWifiLockDetailPage";
    // Undefined stands both for a type without an entry and for an entry without a page, such as
    // ID_GATEWAY, so callers must handle it before they navigate.
    return kinds[device?.deviceType ?? ""]?.page;
  }

  /** The icon of a kind of device in lists, where remotes for televisions and fans have one of their own. */
  static getAloTDeviceTypeImg(deviceType?: string): ImageSourcePropType | undefined {
    // ID_CUSTOM_IR_STB and ID_CUSTOM_IR_IPTV share the television's control page but don't match
    // here, so their icon comes from deviceListIcon.
    if (deviceType === AIoTDeviceType.ID_CUSTOM_IR_TV) return television;
    return deviceType === AIoTDeviceType.ID_CUSTOM_IR_FAN ? fan : deviceListIcon(deviceType);
  }
}
