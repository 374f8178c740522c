import { AIoTDeviceType as Type } from "../../../src/newsmarthomealot/home/AIoTDeviceType";
import type { Device } from "./SmartHome";

export const WIFI_LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";
export const VIDEO_BELL_KEY = "c6744830gpk03313wc56zr7fdo7u53ze";

/** What devices of a kind are called at first, and what they report. */
const kinds: Record<string, [name: string, state: Device["state"]]> = {
  [Type.ID_SMART_SOCKET]: ["智能插座", { status: false }],
  [Type.ID_SMART_SWITCH]: ["智能开关", { status: false }],
  [Type.ID_LIGHT_RGB_IN_LP]: ["智能彩灯", lamp()],
  [Type.ID_LED_LIGHT]: ["智能彩灯泡", lamp()],
  [Type.SENSOR_DOOR]: ["门磁传感器", { battery: 86 }],
  [Type.SENSOR_HUMAN]: ["人体红外传感器", { battery: 91 }],
  [Type.SENSOR_SMOKE]: ["烟雾探测器", { battery: 64 }],
  [Type.SENSOR_CO]: ["CO探测器", { battery: 73 }],
  [Type.SENSOR_GAS]: ["可燃气体探测器", { battery: 100 }],
  [Type.SENSOR_WATER]: ["水浸探测器", { battery: 18 }],
  [Type.SENSOR_SOS]: ["SOS紧急按钮", { battery: 95 }],
  [Type.ID_CAMERA]: ["摄像头", {}],
  [Type.ID_CAT_EYE]: ["智能猫眼", { battery: 57 }],
  [Type.ID_DOOR_BELL]: ["可视门铃", {}],
  [Type.ID_DOOR_LOCK]: ["智能门锁", { battery: 72 }],
  [Type.ID_MACHINE_HAND]: ["燃气阀开关", { status: true }],
  [Type.ID_IR_CONTROL]: ["万能遥控器", {}],
  [Type.ID_SENSOR_THTB]: ["温湿度传感器", { battery: 88 }],
  [Type.ID_SWITCH_SCENE]: ["情景开关", {}],
  [Type.ID_TEMP_CONTROL_PANEL]: ["温控面板", { status: true, mode: 3, set_temperature: 2600 }],
  [Type.ID_CURTAIN]: ["窗帘", { status: false, position: 0, direction: 0 }],
  [Type.ID_SWEEP_ROBOT]: ["扫地机器人", { state: 8, suction: 0, battery: 100 }],
  [Type.ID_CUSTOM_IR_TV]: ["电视遥控", {}],
  [Type.ID_CUSTOM_IR_AIR]: ["空调遥控", {}],
  [Type.ID_GATEWAY]: ["智能网关", {}],
};

function lamp(): Device["state"] {
  return { status: false, brightness: 180, hue: 28, saturation: 150, colorTemperature: 4000 };
}

/** What waits for a gateway's search. */
export const pairable: Record<string, string> = Object.fromEntries(
  [
    Type.SENSOR_DOOR,
    Type.SENSOR_HUMAN,
    Type.SENSOR_WATER,
    Type.ID_SMART_SOCKET,
    Type.ID_SMART_SWITCH,
    Type.ID_LED_LIGHT,
    Type.ID_SENSOR_THTB,
    Type.ID_TEMP_CONTROL_PANEL,
    Type.ID_DOOR_LOCK,
    Type.ID_MACHINE_HAND,
    Type.ID_SWITCH_SCENE,
  ].map(type => [type, kinds[type][0]]),
);

/** Made up, but 32 characters as real ones. */
const productKeyOf = (deviceType: string): string => {
  if (deviceType === Type.ID_DOOR_BELL) return VIDEO_BELL_KEY;
  return deviceType.toLowerCase().repeat(8);
};

/** A device of a kind, online and in no room unless told otherwise. `state` adds to what its kind reports. */
export function createDevice(
  deviceId: string,
  deviceType: string,
  { state, ...fields }: Partial<Device> = {},
): Device {
  const [deviceName, usual] = kinds[deviceType];
  return {
    deviceId,
    deviceName,
    deviceType,
    productKey: productKeyOf(deviceType),
    uId: `uid-${deviceId}`,
    boundAt: 0,
    online: true,
    since: {},
    ...fields,
    state: { ...usual, ...state },
  };
}
