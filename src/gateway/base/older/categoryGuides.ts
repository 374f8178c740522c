/*
 * Holds for each device category only the guide fields that differ;
 * `DeviceUtils.getDeviceCategoryInfo` lays them over the plain guide. A field left out therefore
 * keeps the plain text, while an empty `hint` replaces it with nothing. The shared pieces below
 * are spread into several rows, where the later spread wins.
 */
import { DeviceCategory } from "../../../host/GatewayKitConstants";
import infrared from "../../../newsmarthomealot/images/wifi_ir_icon.png";
import { type DeviceGuide, deviceGuides } from "../../../smartHome/adding/deviceGuides";

const pressedOnce = {
  title: "安装电池，按一下设备键，直到绿灯慢闪",
  modalHint: "长按按键5秒，等待绿灯停止快闪，再按一下设备按键",
};

/**
 * Rows spread this after the device's own guide, so that this `modalHint` replaces the one there.
 */
const withPin = {
  modalHint: "用顶针长按组网键5秒，等待绿灯停止慢闪，再长按组网键2秒，绿灯就会快闪",
};
/**
 * Adds its own title to the pin's hint; in the smoke and CO rows both override the device guide,
 * whose other fields stay.
 */
const unscrewed = {
  ...withPin,
  title: "步骤1：将报警器逆时针旋转出安装底座，然后拔下电池绝缘线，使设备通电",
};

/** How devices are made ready for the older gateway, where that differs from the plain guide. */
export const categoryGuides: Record<number, Partial<DeviceGuide>> = {
  [DeviceCategory.GATEWAY]: {
    title: "1.请将主机连接电源和网络",
    content: "2.请确保主机和手机连接到同一个局域网",
    hint: "",
  },
  [DeviceCategory.SOKECT]: { img: deviceGuides.socket.img, hint: "" },
  [DeviceCategory.SWITCH]: { img: deviceGuides.wallSwitch.img, hint: "" },
  [DeviceCategory.TELECONTROL]: { img: infrared, hint: "" },
  [DeviceCategory.DOORLOCK]: { img: deviceGuides.doorLock.img, title: "安装电池，等待指示灯闪烁", hint: "" },
  [DeviceCategory.CURTAIN]: { img: deviceGuides.curtain.img, hint: "" },
  [DeviceCategory.SENSOR_DOR_WINDOW]: { ...pressedOnce, img: deviceGuides.door.img },
  [DeviceCategory.SENSOR_HUMAN]: { ...pressedOnce, img: deviceGuides.motion.img },
  [DeviceCategory.SENSOR_SMORK]: { ...deviceGuides.smoke, ...unscrewed },
  [DeviceCategory.SENSOR_CO]: { ...deviceGuides.co, ...unscrewed },
  [DeviceCategory.SENSOR_GAS]: { img: deviceGuides.gas.img, title: "将可燃气体报警器插上底座", hint: "" },
  [DeviceCategory.SENSOR_WATER]: { ...deviceGuides.water, ...withPin },
  [DeviceCategory.SENSOR_TEMP]: { ...deviceGuides.climate, ...withPin },
  [DeviceCategory.BUTTON_EMERGENCY]: {
    ...deviceGuides.emergencyButton,
    ...withPin,
    content: "步骤2：设备通电后，长按设备组网键2秒，直到绿灯快闪",
  },
};
