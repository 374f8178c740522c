import type { ImageSourcePropType } from "react-native";
import emergencyButton from "../../../newsmarthomealot/images/button_emergency.png";
import curtain from "../../../newsmarthomealot/images/device_curtain_feebi.png";
import doorBell from "../../../newsmarthomealot/images/device_doorBell.png";
import doorLock from "../../../newsmarthomealot/images/device_doorlock.png";
import anyDevice from "../../../newsmarthomealot/images/device_gateway.png";
import gateway from "../../../newsmarthomealot/images/device_gateway_feebi.png";
import socket from "../../../newsmarthomealot/images/device_socket.png";
import wallSwitch from "../../../newsmarthomealot/images/device_switch.png";
import bulb from "../../../newsmarthomealot/images/lamp_bulb.png";
import tape from "../../../newsmarthomealot/images/lamp_tape.png";
import carbonMonoxide from "../../../newsmarthomealot/images/sensor_co.png";
import door from "../../../newsmarthomealot/images/sensor_door_feebi.png";
import gas from "../../../newsmarthomealot/images/sensor_gas.png";
import human from "../../../newsmarthomealot/images/sensor_human_feebi.png";
import smoke from "../../../newsmarthomealot/images/sensor_smoke.png";
import climate from "../../../newsmarthomealot/images/sensor_temp.png";
import water from "../../../newsmarthomealot/images/sensor_water_feebi.png";
import repeater from "../../../newsmarthomealot/images/wifi_ir_icon.png";
import { DeviceCategory as Category } from "../base/FeebiConstants";

/** How a kind of device is made ready to be found. An empty text isn't shown. */
export interface FeebiPairingGuide {
  img: ImageSourcePropType;
  title: string;
  content: string;
  /** A link that opens more help, … */
  hint: string;
  /** … which reads so. */
  modalHint: string;
}

const NOT_FLASHING = "绿灯没有快闪？";
const SWITCH_STEPS = "打开开关面板，设备通电后，长按开关设置键5秒，组网指示灯持续亮起，松手点击“开始添加”";

/** Everything is said in one text. */
const oneText = (img: ImageSourcePropType, content: string): Partial<FeebiPairingGuide> => ({ img, content });

const sensor = (
  img: ImageSourcePropType,
  title = "步骤1：拔下电池绝缘片，使设备通电",
): Partial<FeebiPairingGuide> => ({
  img,
  title,
  content: "步骤2：设备通电后，用顶针长按设备组网键2秒，直到绿灯快闪",
  hint: NOT_FLASHING,
  modalHint: "用顶针长按组网键约10秒，指示灯绿灯长亮2秒左右，然后用顶针长按组网键2秒，绿灯快闪",
});
const ON_THE_CEILING = "步骤1：将报警器逆时针旋转出安装底座，然后拔下电池绝缘片，使设备通电";

const lamp = (img: ImageSourcePropType, name: string): Partial<FeebiPairingGuide> => ({
  img,
  title: `请将${name}上电后点击开始添加按钮`,
  hint: "添加不上？",
  modalHint: `将${name}通电情况下，连续上电断电5次，${name}闪烁后熄灭，然后在重新添加`,
});

const guides: Record<number, Partial<FeebiPairingGuide>> = {
  [Category.GATEWAY]: {
    img: gateway,
    title: "1.请确保主机已接通电源和已通过网线连接至网络",
    content: "2.请确保手机网络正常",
  },
  [Category.SOKECT]: oneText(socket, "设备通电后，长按电源键5秒，组网指示灯闪烁，立即松手，点击“开始添加”"),
  [Category.SWITCH]: oneText(wallSwitch, SWITCH_STEPS),
  [Category.TELECONTROL]: {
    img: repeater,
    content: "设备通电后，短按背面黑色Reset键，绿灯闪烁，点击“开始添加”",
    hint: NOT_FLASHING,
    modalHint: "长按Reset键约10秒，指示灯绿灯长亮2秒左右，然后短按Reset键2秒，绿灯快闪",
  },
  [Category.DOORLOCK]: {
    img: doorLock,
    title: "步骤1:请先打开门锁后盖，装入电池",
    content: "步骤2:按照门锁语音提示操作，设置门锁进入待组网状态，然后点击开始添加",
  },
  [Category.CURTAIN]: oneText(curtain, SWITCH_STEPS),
  [Category.SENSOR_DOR_WINDOW]: sensor(door),
  [Category.SENSOR_HUMAN]: sensor(human),
  [Category.SENSOR_SMORK]: sensor(smoke, ON_THE_CEILING),
  [Category.SENSOR_CO]: sensor(carbonMonoxide, ON_THE_CEILING),
  [Category.SENSOR_GAS]: {
    ...sensor(gas, "步骤1：将可燃气体报警器插上插座，使设备通电"),
    modalHint: "用顶针长按组网键约10秒，指示灯绿灯慢闪2秒，然后用顶针长按组网键2秒，绿灯快闪",
  },
  [Category.SENSOR_WATER]: sensor(water),
  [Category.SENSOR_TEMP]: sensor(climate),
  [Category.BUTTON_EMERGENCY]: sensor(emergencyButton),
  [Category.LAMP_BULD]: lamp(bulb, "彩灯泡"),
  [Category.LAMP_TAPE]: lamp(tape, "彩灯带"),
  [Category.DOOR_BELL]: {
    img: doorBell,
    title: "步骤1：请将门铃接通电源和通过网线有线连接至网络，同时确保门铃与手机连接到同一个路由器网络",
    content:
      "步骤2：长按门铃背后“Reset”按钮，直至听到“请使用热点连接配置WiFi”提示音，再等待5秒左右点击开始添加",
  },
};

const other: Partial<FeebiPairingGuide> = {
  img: anyDevice,
  title: "接通电源，等待指示灯闪烁",
  hint: "绿灯没有慢闪？",
};

export const pairingGuideOf = (category?: number | string): FeebiPairingGuide => ({
  img: anyDevice,
  title: "",
  content: "",
  hint: "",
  modalHint: "",
  ...(guides[Number.parseInt(String(category), 10)] ?? other),
});
