/*
 * Chooses the instructions shown before pairing, by device category. Most come from the guides
 * shared with the smart home, some with single texts replaced, while the gateway and the infrared
 * repeater have their own.
 */
import gateway from "../../../newsmarthomealot/images/device_gateway_feebi.png";
import repeater from "../../../newsmarthomealot/images/wifi_ir_icon.png";
import { type DeviceGuide, deviceGuides, plainGuide } from "../../../smartHome/adding/deviceGuides";
import { DeviceCategory as Category } from "../../base/FeebiConstants";

/**
 * Returns a copy with another reset hint, since changing the shared guide itself would alter it
 * for its other users too. The gas sensor stays out because its light flashes slowly instead of
 * staying lit.
 */
const sensor = (guide: DeviceGuide): DeviceGuide => ({
  ...guide,
  modalHint: "用顶针长按组网键约10秒，指示灯绿灯长亮2秒左右，然后用顶针长按组网键2秒，绿灯快闪",
});

const guides: Record<number, DeviceGuide> = {
  [Category.GATEWAY]: {
    img: gateway,
    title: "1.请确保主机已接通电源和已通过网线连接至网络",
    content: "2.请确保手机网络正常",
    hint: "",
    modalHint: "",
  },
  [Category.SOKECT]: deviceGuides.socket,
  [Category.SWITCH]: deviceGuides.wallSwitch,
  [Category.TELECONTROL]: {
    img: repeater,
    title: "",
    content: "设备通电后，短按背面黑色Reset键，绿灯闪烁，点击“开始添加”",
    hint: "绿灯没有快闪？",
    modalHint: "长按Reset键约10秒，指示灯绿灯长亮2秒左右，然后短按Reset键2秒，绿灯快闪",
  },
  [Category.DOORLOCK]: deviceGuides.doorLock,
  [Category.CURTAIN]: deviceGuides.curtain,
  [Category.SENSOR_DOR_WINDOW]: sensor(deviceGuides.door),
  [Category.SENSOR_HUMAN]: sensor(deviceGuides.motion),
  [Category.SENSOR_SMORK]: sensor(deviceGuides.smoke),
  [Category.SENSOR_CO]: sensor(deviceGuides.co),
  [Category.SENSOR_GAS]: {
    ...deviceGuides.gas,
    modalHint: "用顶针长按组网键约10秒，指示灯绿灯慢闪2秒，然后用顶针长按组网键2秒，绿灯快闪",
  },
  [Category.SENSOR_WATER]: sensor(deviceGuides.water),
  [Category.SENSOR_TEMP]: sensor(deviceGuides.climate),
  [Category.BUTTON_EMERGENCY]: sensor(deviceGuides.emergencyButton),
  [Category.LAMP_BULD]: deviceGuides.bulb,
  [Category.LAMP_TAPE]: deviceGuides.ledStrip,
  [Category.DOOR_BELL]: {
    ...deviceGuides.doorBell,
    content:
      "步骤2：长按门铃背后“Reset”按钮，直至听到“请使用热点连接配置WiFi”提示音，再等待5秒左右点击开始添加",
  },
};

/**
 * Takes "12" and 12 alike. Null or undefined parses to `NaN`, which finds no entry and, like a
 * category without a guide, gives `plainGuide`.
 */
export const pairingGuideOf = (category?: number | string | null): DeviceGuide =>
  guides[Number.parseInt(String(category), 10)] ?? plainGuide;
