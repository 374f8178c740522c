/*
 * Turns a catalogue entry into the instructions a resident follows before pairing. Each guide is a
 * partial set of differences laid over `plainGuide`, so whatever a device type leaves out comes
 * from there. Many types borrow a ready guide from `deviceGuides`, some with a field or two
 * replaced. `pairingGuideOf` joins the layers and makes the one choice that depends on the
 * protocol as well as the type.
 */
import type { RouteName } from "../../../common/Navigation";
import { settings } from "../../../shell/network/Settings";
import { type DeviceGuide, deviceGuides, plainGuide } from "../../../smartHome/adding/deviceGuides";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import sweepingRobot from "../../images/bg_sweep_robot.png";
import gateway from "../../images/device_gateway_feebi.png";
import valve from "../../images/device_smart_hand.png";
import valveOpened from "../../images/device_smart_hand_modal.png";
import sceneSwitch from "../../images/device_smart_switch.png";
import thermostat from "../../images/device_temperature_control.png";
import infraredBlaster from "../../images/wifi_ir_icon.png";
import type { DeviceCatalogueEntry } from "./deviceCatalogue";

/** How a device of the cloud's smart home is made ready. */
export interface PairingGuide extends DeviceGuide {
  /** Leads to the screen `instructionPage`. */
  instructionHint?: string;
  /**
   * Typed as a route name, so a screen that isn't registered as a route fails to compile.
   */
  instructionPage?: RouteName;
  /** The address of a tutorial. */
  video?: string;
}

/**
 * Shared by the guides of the infrared blaster, the sweeping robot and the Wi-Fi lock. It asks
 * Android users to join the home router and switch off mobile data before going on.
 */
const MOBILE_DATA_OFF =
  "温馨提示：Android手机请连接好家里路由器后，关闭手机的蜂窝网络（即2G/3G/4G/5G），再点击下方按钮继续配网";

/**
 * Spread into both lock guides, so locks lead to the same instructions whatever their protocol.
 */
const brandInstructions = {
  instructionHint: "品牌门锁入网操作指南",
  instructionPage: "AloTSmartDoorLockInstructionsListPage",
} satisfies Partial<PairingGuide>;

/** What differs from the plain guide, by device type. */
const guides: Record<string, Partial<PairingGuide>> = {
  [AIoTDeviceType.ID_GATEWAY]: {
    img: gateway,
    title: "1、请确保主机已接通电源，并通过网线连接至网络（网关顶部指示灯呈现绿色，则表示网关连接网络成功）",
    content: "2、点击下方【开始添加】按钮后，扫描网关底部二维码即可",
    hint: "",
  },
  [AIoTDeviceType.ID_SMART_SOCKET]: deviceGuides.socket,
  [AIoTDeviceType.ID_SMART_STRIP]: deviceGuides.socket,
  [AIoTDeviceType.ID_SMART_SWITCH]: deviceGuides.wallSwitch,
  [AIoTDeviceType.ID_LIGHT_SWITCH]: deviceGuides.wallSwitch,
  [AIoTDeviceType.ID_SWITCH]: deviceGuides.wallSwitch,
  [AIoTDeviceType.ID_SWITCH_SCENE]: { ...deviceGuides.wallSwitch, img: sceneSwitch },
  [AIoTDeviceType.ID_CURTAIN]: deviceGuides.curtain,
  [AIoTDeviceType.ID_IR_CONTROL]: {
    img: infraredBlaster,
    title: "",
    content: "请先为红外宝接通电源，长按其底部配网按钮，确认指示灯快闪",
    hint: MOBILE_DATA_OFF,
    video: `${settings.APP_MEDIA_HOST}aiotcloud/video/InfraredSetWifi.mov`,
  },
  [AIoTDeviceType.ID_DOOR_LOCK]: { ...deviceGuides.doorLock, ...brandInstructions },
  [AIoTDeviceType.ID_SWEEP_ROBOT]: {
    img: sweepingRobot,
    title: "1、请打开扫地机器人侧面的电源键",
    content: "2、等待扫地机器人开机完成后，长按WIFI键至机器人进入配网模式",
    hint: MOBILE_DATA_OFF,
  },
  [AIoTDeviceType.SENSOR_DOOR]: deviceGuides.door,
  [AIoTDeviceType.SENSOR_HUMAN]: deviceGuides.motion,
  [AIoTDeviceType.SENSOR_WATER]: deviceGuides.water,
  [AIoTDeviceType.ID_SENSOR_THTB]: deviceGuides.climate,
  [AIoTDeviceType.SENSOR_SOS]: deviceGuides.emergencyButton,
  [AIoTDeviceType.SENSOR_SMOKE]: deviceGuides.smoke,
  [AIoTDeviceType.SENSOR_CO]: deviceGuides.co,
  [AIoTDeviceType.SENSOR_GAS]: deviceGuides.gas,
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: deviceGuides.bulb,
  [AIoTDeviceType.ID_LED_LIGHT]: deviceGuides.ledStrip,
  [AIoTDeviceType.ID_DOOR_BELL]: deviceGuides.doorBell,
  [AIoTDeviceType.ID_MACHINE_HAND]: {
    img: valve,
    modalImg: valveOpened,
    title:
      "步骤1：设备上电以后，网络指示灯常亮，先短按三次power键，然后再长按power键5s或者打开设备外壳长按里面的RESET按键约5秒直到指示灯闪烁后松开按键，进入找网状态",
    content:
      "步骤2：如果网络指示灯由闪烁变为熄灭，表示设备已成功加入zigbee网络，设备在app上显示设备名称为“开关”",
    hint: "若入网不成功，请恢复出厂设置再执行入网操作",
    modalHint:
      "先短按三次power键，然后再长按power键5s或者打开设备外壳，长按如下图所示的RESET键5秒至指示灯闪烁，表示复位成功（重置设备会进入配网模式）",
  },
  [AIoTDeviceType.ID_TEMP_CONTROL_PANEL]: {
    img: thermostat,
    title: "面板上电后，长按上键5秒，面板将自动进入配网状态，点击下方【开始添加】",
    hint: "",
  },
};

/**
 * Borrows only the picture of the ordinary lock guide. Anything else that guide sets and this one
 * doesn't falls back to `plainGuide`, not to the ordinary lock.
 */
const wifiLock: Partial<PairingGuide> = {
  img: deviceGuides.doorLock.img,
  title: "请轻触门锁键盘唤醒门锁",
  content: "然后输入3#，并验证管理员指纹，即可使门锁进入配网状态",
  hint: MOBILE_DATA_OFF,
  ...brandInstructions,
};

/**
 * Returns a new object each time, so a caller may change its top-level fields without touching the
 * shared guides.
 */
export function pairingGuideOf({ deviceType, protocol }: DeviceCatalogueEntry): PairingGuide {
  // Both conditions must hold: a lock with another protocol takes the entry in `guides`, and
  // another Wi-Fi device keeps the entry of its type.
  const ownLock = deviceType === AIoTDeviceType.ID_DOOR_LOCK && protocol === "Wi-Fi";
  // Later spreads win, so the device's fields replace the plain ones. A type without an entry
  // yields undefined, which spreads to nothing and leaves the plain guide. The thermostat, for
  // instance, sets no `content` and so shows the plain one.
  return { ...plainGuide, ...(ownLock ? wifiLock : guides[deviceType]) };
}
