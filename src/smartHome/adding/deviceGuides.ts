/*
 * Holds the pictures and Chinese instructions that `PairingGuideView` shows, as plain data. Three
 * builders cover the devices that differ in little: `onPage` for those without a dialog, `sensor`
 * for two numbered steps, and `lamp` for a sentence with the lamp's name in it. `deviceGuides` is
 * built from them once, when the module loads, and `plainGuide` stands by itself.
 */
import type { ImageSourcePropType } from "react-native";
import emergencyButton from "../../newsmarthomealot/images/button_emergency.png";
import curtain from "../../newsmarthomealot/images/device_curtain_feebi.png";
import doorBell from "../../newsmarthomealot/images/device_doorBell.png";
import doorLock from "../../newsmarthomealot/images/device_doorlock.png";
import anyDevice from "../../newsmarthomealot/images/device_gateway.png";
import socket from "../../newsmarthomealot/images/device_socket.png";
import wallSwitch from "../../newsmarthomealot/images/device_switch.png";
import bulb from "../../newsmarthomealot/images/lamp_bulb.png";
import ledStrip from "../../newsmarthomealot/images/lamp_tape.png";
import co from "../../newsmarthomealot/images/sensor_co.png";
import door from "../../newsmarthomealot/images/sensor_door_feebi.png";
import gas from "../../newsmarthomealot/images/sensor_gas.png";
import motion from "../../newsmarthomealot/images/sensor_human_feebi.png";
import smoke from "../../newsmarthomealot/images/sensor_smoke.png";
import climate from "../../newsmarthomealot/images/sensor_temp.png";
import water from "../../newsmarthomealot/images/sensor_water_feebi.png";

/** How a kind of device is made ready to be found. An empty text isn't shown. */
export interface DeviceGuide {
  img: ImageSourcePropType;
  /**
   * Centred on the page where `content` is empty.
   */
  title: string;
  content: string;
  /** Opens a dialog with `modalHint` and `modalImg`, or `img` where there is none. */
  hint: string;
  /**
   * May be empty though `hint` isn't, as in `plainGuide`: the dialog then shows its picture alone.
   */
  modalHint: string;
  modalImg?: ImageSourcePropType;
}

/** For kinds without a guide of their own. */
export const plainGuide: DeviceGuide = {
  img: anyDevice,
  title: "接通电源，等待指示灯闪烁",
  content: "",
  hint: "绿灯没有慢闪？",
  modalHint: "",
};

/** Everything is said on the page, without a dialog. */
const onPage = (img: ImageSourcePropType, title: string, content: string): DeviceGuide => ({
  img,
  title,
  content,
  hint: "",
  modalHint: "",
});

/**
 * Step 2 and the help are the same for each of these, so a title passed in must be a step 1 that
 * ends with the device under power. The default suits devices with a battery strip to pull; the
 * gas alarm is plugged in instead and brings its own.
 */
const sensor = (img: ImageSourcePropType, title = "步骤1：拔下电池绝缘片，使设备通电"): DeviceGuide => ({
  img,
  title,
  content: "步骤2：设备通电后，用顶针长按设备组网键2秒，直到绿灯快闪",
  hint: "绿灯没有快闪？",
  modalHint: "用顶针长按重置按钮至灯亮，然后短按3秒左右，绿灯快闪即设备成功进入组网模式",
});

/**
 * The name goes once into the title and twice into the help. "彩灯泡" gives the title
 * "请将彩灯泡上电后点击开始添加按钮".
 */
const lamp = (img: ImageSourcePropType, name: string): DeviceGuide => ({
  img,
  title: `请将${name}上电后点击开始添加按钮`,
  content: "",
  hint: "添加不上？",
  modalHint: `将${name}通电情况下，连续上电断电5次，${name}闪烁后熄灭，然后在重新添加`,
});

/**
 * Quotes the label of the start button in `PairingGuideView`, as other texts here do: if that
 * label changes, they must change with it.
 */
const HOLD_POWER_KEY = "设备通电后，长按电源键5秒，组网指示灯闪烁，立即松手，点击“开始添加”";
/**
 * Shared by the wall switch and the curtain. Unlike the socket's text, it tells the user to let go
 * when the light stays on, not when it flashes.
 */
const HOLD_SETTING_KEY =
  "打开开关面板，设备通电后，长按开关设置键5秒，组网指示灯持续亮起，松手点击“开始添加”";
/**
 * Takes the place of the default step 1 for the smoke and CO alarms, which must come off their
 * base before the battery strip can be reached.
 */
const ON_THE_CEILING = "步骤1：将报警器逆时针旋转出安装底座，然后拔下电池绝缘片，使设备通电";

/** Devices that are made ready alike for each kind of gateway, or nearly so. */
export const deviceGuides = {
  socket: onPage(socket, "", HOLD_POWER_KEY),
  wallSwitch: onPage(wallSwitch, "", HOLD_SETTING_KEY),
  curtain: onPage(curtain, "", HOLD_SETTING_KEY),
  doorLock: onPage(
    doorLock,
    "步骤1:请先打开门锁后盖，装入电池",
    "步骤2:按照门锁语音提示操作，设置门锁进入待组网状态，然后点击开始添加",
  ),
  doorBell: onPage(
    doorBell,
    "步骤1：请将门铃接通电源和通过网线有线连接至网络，同时确保门铃与手机连接到同一个路由器网络",
    "步骤2：长按门铃背后“Reset”按键，听到指示音后松开按键。等待几秒，当听到播报“请使用热点连接配置WiFi”提示音，再等待5秒左右点击下方【开始添加】按钮",
  ),
  door: sensor(door),
  motion: sensor(motion),
  water: sensor(water),
  climate: sensor(climate),
  emergencyButton: sensor(emergencyButton),
  smoke: sensor(smoke, ON_THE_CEILING),
  co: sensor(co, ON_THE_CEILING),
  gas: sensor(gas, "步骤1：将可燃气体报警器插上插座，使设备通电"),
  bulb: lamp(bulb, "彩灯泡"),
  ledStrip: lamp(ledStrip, "彩灯带"),
};
