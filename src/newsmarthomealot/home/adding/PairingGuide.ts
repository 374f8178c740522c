import type { ImageSourcePropType } from "react-native";
import type { RouteName } from "../../../common/Navigation";
import { settings } from "../../../shell/network/Settings";
import sweepingRobot from "../../images/bg_sweep_robot.png";
import sosButton from "../../images/button_emergency.png";
import curtain from "../../images/device_curtain_feebi.png";
import doorBell from "../../images/device_doorBell.png";
import doorLock from "../../images/device_doorlock.png";
import anyDevice from "../../images/device_gateway.png";
import gateway from "../../images/device_gateway_feebi.png";
import valve from "../../images/device_smart_hand.png";
import valveOpened from "../../images/device_smart_hand_modal.png";
import sceneSwitch from "../../images/device_smart_switch.png";
import socket from "../../images/device_socket.png";
import wallSwitch from "../../images/device_switch.png";
import thermostat from "../../images/device_temperature_control.png";
import bulb from "../../images/lamp_bulb.png";
import ledStrip from "../../images/lamp_tape.png";
import coSensor from "../../images/sensor_co.png";
import doorSensor from "../../images/sensor_door_feebi.png";
import gasSensor from "../../images/sensor_gas.png";
import motionSensor from "../../images/sensor_human_feebi.png";
import smokeSensor from "../../images/sensor_smoke.png";
import temperatureSensor from "../../images/sensor_temp.png";
import waterSensor from "../../images/sensor_water_feebi.png";
import infraredBlaster from "../../images/wifi_ir_icon.png";
import { AIoTDeviceType } from "../base/devices/AIoTDeviceType";
import type { DeviceCatalogueEntry } from "./DeviceAddCatalogue";

/** How a kind of device is made ready to be found. An empty text isn't shown. */
export interface PairingGuide {
  img: ImageSourcePropType;
  title: string;
  content: string;
  /** Opens a dialog with `modalHint` and `modalImg`, or `img` where there is none. */
  hint: string;
  modalHint: string;
  modalImg?: ImageSourcePropType;
  /** Leads to the screen `instructionPage`. */
  instructionHint: string;
  instructionPage?: RouteName;
  /** The address of a tutorial. */
  video?: string;
}

const plain: PairingGuide = {
  img: anyDevice,
  title: "接通电源，等待指示灯闪烁",
  content: "",
  hint: "绿灯没有慢闪？",
  modalHint: "",
  instructionHint: "",
};

/** Everything is said in one text, without a dialog. */
const oneText = (img: ImageSourcePropType, content: string) => ({ img, title: "", content, hint: "" });

const holdSettingKey = "打开开关面板，设备通电后，长按开关设置键5秒，组网指示灯持续亮起，松手点击“开始添加”";
const holdPowerKey = "设备通电后，长按电源键5秒，组网指示灯闪烁，立即松手，点击“开始添加”";

const mobileDataOff =
  "温馨提示：Android手机请连接好家里路由器后，关闭手机的蜂窝网络（即2G/3G/4G/5G），再点击下方按钮继续配网";

const sensor = (img: ImageSourcePropType, title = "步骤1：拔下电池绝缘片，使设备通电") => ({
  img,
  title,
  content: "步骤2：设备通电后，用顶针长按设备组网键2秒，直到绿灯快闪",
  hint: "绿灯没有快闪？",
  modalHint: "用顶针长按重置按钮至灯亮，然后短按3秒左右，绿灯快闪即设备成功进入组网模式",
});
const ceilingAlarm = "步骤1：将报警器逆时针旋转出安装底座，然后拔下电池绝缘片，使设备通电";

const lamp = (img: ImageSourcePropType, name: string) => ({
  img,
  title: `请将${name}上电后点击开始添加按钮`,
  hint: "添加不上？",
  modalHint: `将${name}通电情况下，连续上电断电5次，${name}闪烁后熄灭，然后在重新添加`,
});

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
  [AIoTDeviceType.ID_SMART_SOCKET]: oneText(socket, holdPowerKey),
  [AIoTDeviceType.ID_SMART_STRIP]: oneText(socket, holdPowerKey),
  [AIoTDeviceType.ID_SMART_SWITCH]: oneText(wallSwitch, holdSettingKey),
  [AIoTDeviceType.ID_LIGHT_SWITCH]: oneText(wallSwitch, holdSettingKey),
  [AIoTDeviceType.ID_SWITCH]: oneText(wallSwitch, holdSettingKey),
  [AIoTDeviceType.ID_SWITCH_SCENE]: oneText(sceneSwitch, holdSettingKey),
  [AIoTDeviceType.ID_CURTAIN]: oneText(curtain, holdSettingKey),
  [AIoTDeviceType.ID_IR_CONTROL]: {
    ...oneText(infraredBlaster, "请先为红外宝接通电源，长按其底部配网按钮，确认指示灯快闪"),
    hint: mobileDataOff,
    video: `${settings.APP_MEDIA_HOST}aiotcloud/video/InfraredSetWifi.mov`,
  },
  [AIoTDeviceType.ID_DOOR_LOCK]: {
    img: doorLock,
    title: "步骤1:请先打开门锁后盖，装入电池",
    content: "步骤2:按照门锁语音提示操作，设置门锁进入待组网状态，然后点击开始添加",
    hint: "",
    ...brandInstructions,
  },
  [AIoTDeviceType.ID_SWEEP_ROBOT]: {
    img: sweepingRobot,
    title: "1、请打开扫地机器人侧面的电源键",
    content: "2、等待扫地机器人开机完成后，长按WIFI键至机器人进入配网模式",
    hint: mobileDataOff,
  },
  [AIoTDeviceType.SENSOR_DOOR]: sensor(doorSensor),
  [AIoTDeviceType.SENSOR_HUMAN]: sensor(motionSensor),
  [AIoTDeviceType.SENSOR_WATER]: sensor(waterSensor),
  [AIoTDeviceType.ID_SENSOR_THTB]: sensor(temperatureSensor),
  [AIoTDeviceType.SENSOR_SOS]: sensor(sosButton),
  [AIoTDeviceType.SENSOR_SMOKE]: sensor(smokeSensor, ceilingAlarm),
  [AIoTDeviceType.SENSOR_CO]: sensor(coSensor, ceilingAlarm),
  [AIoTDeviceType.SENSOR_GAS]: sensor(gasSensor, "步骤1：将可燃气体报警器插上插座，使设备通电"),
  [AIoTDeviceType.ID_LIGHT_RGB_IN_LP]: lamp(bulb, "彩灯泡"),
  [AIoTDeviceType.ID_LED_LIGHT]: lamp(ledStrip, "彩灯带"),
  [AIoTDeviceType.ID_DOOR_BELL]: {
    img: doorBell,
    title: "步骤1：请将门铃接通电源和通过网线有线连接至网络，同时确保门铃与手机连接到同一个路由器网络",
    content:
      "步骤2：长按门铃背后“Reset”按键，听到指示音后松开按键。等待几秒，当听到播报“请使用热点连接配置WiFi”提示音，再等待5秒左右点击下方【开始添加】按钮",
    hint: "",
  },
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

const wifiLock: Partial<PairingGuide> = {
  img: doorLock,
  title: "请轻触门锁键盘唤醒门锁",
  content: "然后输入3#，并验证管理员指纹，即可使门锁进入配网状态",
  hint: mobileDataOff,
  ...brandInstructions,
};

export function pairingGuideOf({ deviceType, protocol }: DeviceCatalogueEntry): PairingGuide {
  const ownLock = deviceType === AIoTDeviceType.ID_DOOR_LOCK && protocol === "Wi-Fi";
  return { ...plain, ...(ownLock ? wifiLock : guides[deviceType]) };
}
