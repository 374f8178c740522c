import type { ImageSourcePropType } from "react-native";
import type { RouteName } from "../../../common/Navigation";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import television from "../../images/ic_tv.png";
import fan from "../../images/ir/ir_fan_icon.png";
import { AIoTDeviceType } from "./AIoTDeviceType";
import { deviceListIcon } from "./deviceListIcons";

/** Where a kind of device is shown, and what its tile offers. */
type Mark = "home" | "trigger" | "action" | "doubleControl" | "quickSwitch" | "safety" | "more";

interface Kind {
  marks: Mark[];
  /** The route of its control page. */
  page?: RouteName;
}

const switched: Mark[] = ["home", "trigger", "action", "doubleControl", "quickSwitch"];
const sensor: Kind = { marks: ["home", "trigger", "safety"], page: "AIoTSafetyProtectionDetailPage" };

/** Kinds that stand in no list here are shown nowhere. */
const kinds: Record<string, Kind> = {
  [AIoTDeviceType.ID_SWITCH]: { marks: switched },
  [AIoTDeviceType.ID_SMART_SOCKET]: { marks: switched },
  [AIoTDeviceType.ID_SMART_STRIP]: { marks: ["doubleControl", "quickSwitch"] },
  [AIoTDeviceType.ID_SMART_SWITCH]: { marks: switched },
  [AIoTDeviceType.ID_LIGHT_SWITCH]: { marks: ["home", "doubleControl"] },
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: { marks: switched, page: "AloTLampControlPage" },
  [AIoTDeviceType.ID_LED_LIGHT]: { marks: switched, page: "AloTLampControlPage" },
  [AIoTDeviceType.ID_SMART_LAMP]: { marks: ["doubleControl", "quickSwitch"], page: "AloTLampControlPage" },
  [AIoTDeviceType.SENSOR_DOOR]: sensor,
  [AIoTDeviceType.SENSOR_HUMAN]: sensor,
  [AIoTDeviceType.SENSOR_SMOKE]: sensor,
  [AIoTDeviceType.SENSOR_CO]: sensor,
  [AIoTDeviceType.SENSOR_GAS]: sensor,
  [AIoTDeviceType.SENSOR_WATER]: sensor,
  [AIoTDeviceType.SENSOR_VIBRATE]: { marks: ["home", "safety"], page: "AIoTSafetyProtectionDetailPage" },
  [AIoTDeviceType.SENSOR_SOS]: sensor,
  [AIoTDeviceType.ID_CAMERA]: { marks: ["home", "more"] },
  [AIoTDeviceType.ID_CAT_EYE]: { marks: ["home", "more"] },
  [AIoTDeviceType.ID_DOOR_BELL]: { marks: ["home"] },
  [AIoTDeviceType.ID_DOOR_LOCK]: { marks: ["home", "trigger", "safety"], page: "AloTDoorLockMainPage" },
  [AIoTDeviceType.ID_MACHINE_HAND]: { marks: ["doubleControl"] },
  [AIoTDeviceType.ID_IR_CONTROL]: { marks: ["home"], page: "MyWifiControllerPage" },
  [AIoTDeviceType.ID_SENSOR_THTB]: { marks: ["home", "trigger"], page: "HumiturePage" },
  [AIoTDeviceType.ID_SWITCH_SCENE]: { marks: ["home", "trigger"], page: "SmartSceneSwitchPage" },
  [AIoTDeviceType.ID_TEMP_CONTROL_PANEL]: { marks: ["home", "trigger", "action"], page: "ThermostatPage" },
  [AIoTDeviceType.ID_CURTAIN]: { marks: switched, page: "AloTCurtains" },
  [AIoTDeviceType.ID_SWEEP_ROBOT]: { marks: ["home", "trigger", "action"], page: "AIoTSweepingRobotPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_TV]: { marks: ["home"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_AIR]: { marks: ["home", "trigger", "action"], page: "AIoTIRAirPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_FAN]: { marks: ["home", "trigger", "action"], page: "AIoTIRFanPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_CONTROL]: { marks: ["home"], page: "DiyControllerPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_STB]: { marks: ["home"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_CUSTOM_IR_IPTV]: { marks: ["home"], page: "AIoTIRTVPage" },
  [AIoTDeviceType.ID_GATEWAY]: { marks: ["home"] },
};

/** The product key of Wi-Fi door locks, which share their type with the gateway's. */
export const WIFI_LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";

const has = (mark: Mark, device?: AIoTDeviceRecord): boolean =>
  kinds[device?.deviceType ?? ""]?.marks.includes(mark) ?? false;

/** What the smart home does with each kind of device. */
export class DeviceTypeCatalog {
  static getHomeShowDeviceList(devices: AIoTDeviceRecord[]): AIoTDeviceRecord[] {
    return devices.filter(device => has("home", device));
  }

  static getSceneConditionShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("trigger", device);
  }

  static getSceneActionShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("action", device);
  }

  static getDoubleControlShowDeviceList(device?: AIoTDeviceRecord): boolean {
    return has("doubleControl", device);
  }

  static isSwitchDevice(device?: AIoTDeviceRecord): boolean {
    return has("quickSwitch", device);
  }

  static isFamilySafetyDevice(device?: AIoTDeviceRecord): boolean {
    return has("safety", device);
  }

  /** Whether there is more to a device than its tile: a control page, or a camera's picture. */
  static getIsShowMoreBtn(device?: AIoTDeviceRecord): boolean {
    return has("more", device) || kinds[device?.deviceType ?? ""]?.page !== undefined;
  }

  /** The icon of a kind of device in lists, where some remotes look like what they are for. */
  static getAloTDeviceTypeImg(deviceType?: string): ImageSourcePropType | undefined {
    if (deviceType === AIoTDeviceType.ID_CUSTOM_IR_TV) return television;
    return deviceType === AIoTDeviceType.ID_CUSTOM_IR_FAN ? fan : deviceListIcon(deviceType);
  }

  /** The route of a device's control page, where its kind has one. */
  static getControlComponment(device?: AIoTDeviceRecord): RouteName | undefined {
    if (device?.deviceType === AIoTDeviceType.ID_DOOR_LOCK && device.productKey === WIFI_LOCK_KEY)
      return "AIoTWifiLockDetailPage";
    return kinds[device?.deviceType ?? ""]?.page;
  }
}
