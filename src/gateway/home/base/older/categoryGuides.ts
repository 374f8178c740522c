import type { ImageSourcePropType } from "react-native";
import { DeviceCategory } from "../../../../host/GatewayKitConstants";
import emergencyButton from "../../../../newsmarthomealot/images/button_emergency.png";
import curtain from "../../../../newsmarthomealot/images/device_curtain_feebi.png";
import doorLock from "../../../../newsmarthomealot/images/device_doorlock.png";
import gateway from "../../../../newsmarthomealot/images/device_gateway.png";
import socket from "../../../../newsmarthomealot/images/device_socket.png";
import wallSwitch from "../../../../newsmarthomealot/images/device_switch.png";
import co from "../../../../newsmarthomealot/images/sensor_co.png";
import door from "../../../../newsmarthomealot/images/sensor_door_feebi.png";
import gas from "../../../../newsmarthomealot/images/sensor_gas.png";
import human from "../../../../newsmarthomealot/images/sensor_human_feebi.png";
import smoke from "../../../../newsmarthomealot/images/sensor_smoke.png";
import climate from "../../../../newsmarthomealot/images/sensor_temp.png";
import water from "../../../../newsmarthomealot/images/sensor_water_feebi.png";
import infrared from "../../../../newsmarthomealot/images/wifi_ir_icon.png";

/** How a kind of device is made ready for the older gateway. */
export interface CategoryGuide {
  img: ImageSourcePropType;
  title: string;
  content: string;
  /** Asks about the indicator light; `modalHint` is the answer. */
  hint: string;
  modalHint: string;
}

export const plainGuide: CategoryGuide = {
  img: gateway,
  title: "接通电源，等待指示灯闪烁",
  content: "",
  hint: "绿灯没有慢闪？",
  modalHint: "",
};

const pressedOnce = {
  title: "安装电池，按一下设备键，直到绿灯慢闪",
  modalHint: "长按按键5秒，等待绿灯停止快闪，再按一下设备按键",
};

const withPin = {
  content: "步骤2：设备通电后，用顶针长按设备组网键2秒，直到绿灯快闪",
  hint: "绿灯没有快闪？",
  modalHint: "用顶针长按组网键5秒，等待绿灯停止慢闪，再长按组网键2秒，绿灯就会快闪",
};
const unscrewed = {
  ...withPin,
  title: "步骤1：将报警器逆时针旋转出安装底座，然后拔下电池绝缘线，使设备通电",
};
const unwrapped = { ...withPin, title: "步骤1：拔下电池绝缘片，使设备通电" };

/** Where they differ from the plain one. */
export const categoryGuides: Record<number, Partial<CategoryGuide>> = {
  [DeviceCategory.GATEWAY]: {
    title: "1.请将主机连接电源和网络",
    content: "2.请确保主机和手机连接到同一个局域网",
    hint: "",
  },
  [DeviceCategory.SOKECT]: { img: socket, hint: "" },
  [DeviceCategory.SWITCH]: { img: wallSwitch, hint: "" },
  [DeviceCategory.TELECONTROL]: { img: infrared, hint: "" },
  [DeviceCategory.DOORLOCK]: { img: doorLock, title: "安装电池，等待指示灯闪烁", hint: "" },
  [DeviceCategory.CURTAIN]: { img: curtain, hint: "" },
  [DeviceCategory.SENSOR_DOR_WINDOW]: { ...pressedOnce, img: door },
  [DeviceCategory.SENSOR_HUMAN]: { ...pressedOnce, img: human },
  [DeviceCategory.SENSOR_SMORK]: { ...unscrewed, img: smoke },
  [DeviceCategory.SENSOR_CO]: { ...unscrewed, img: co },
  [DeviceCategory.SENSOR_GAS]: { img: gas, title: "将可燃气体报警器插上底座", hint: "" },
  [DeviceCategory.SENSOR_WATER]: { ...unwrapped, img: water },
  [DeviceCategory.SENSOR_TEMP]: { ...unwrapped, img: climate },
  [DeviceCategory.BUTTON_EMERGENCY]: {
    ...unwrapped,
    img: emergencyButton,
    content: "步骤2：设备通电后，长按设备组网键2秒，直到绿灯快闪",
  },
};
