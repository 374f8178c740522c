import { DeviceCategory } from "../../../host/GatewayKitConstants";

/** By the word in a device's QR code. */
export const qrCodeKinds: Record<string, { deviceCategory: number; deviceName: string }> = {
  host: { deviceCategory: DeviceCategory.GATEWAY, deviceName: "智能主机" },
  motionsensor: { deviceCategory: DeviceCategory.SENSOR_HUMAN, deviceName: "人体传感器" },
  doorsensor: { deviceCategory: DeviceCategory.SENSOR_DOR_WINDOW, deviceName: "门窗传感器" },
  hmburn: { deviceCategory: DeviceCategory.SENSOR_GAS, deviceName: "可燃气体报警器" },
  hmwater: { deviceCategory: DeviceCategory.SENSOR_WATER, deviceName: "水浸探测器" },
  hmtemp: { deviceCategory: DeviceCategory.SENSOR_TEMP, deviceName: "温湿度探测器" },
  hmsmoke: { deviceCategory: DeviceCategory.SENSOR_SMORK, deviceName: "烟雾报警器" },
  hmco: { deviceCategory: DeviceCategory.SENSOR_CO, deviceName: "一氧化碳报警器" },
  hmbutton: { deviceCategory: DeviceCategory.BUTTON_EMERGENCY, deviceName: "智能紧急按钮" },
  socket: { deviceCategory: DeviceCategory.SOKECT, deviceName: "智能插座" },
  switch: { deviceCategory: DeviceCategory.SWITCH, deviceName: "智能开关" },
  remotecontrol: { deviceCategory: DeviceCategory.TELECONTROL, deviceName: "智能遥控" },
  zigbeeallone: { deviceCategory: DeviceCategory.TELECONTROL, deviceName: "zigbee红外转发器" },
  smartlock: { deviceCategory: DeviceCategory.DOORLOCK, deviceName: "智能门锁" },
  curtainmotor: { deviceCategory: DeviceCategory.CURTAIN, deviceName: "窗帘电机" },
};
