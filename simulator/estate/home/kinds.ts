import type { Device } from "./SmartHome";
import { Type } from "./Type";

export const WIFI_LOCK_KEY = "feaf8bd0810f2e159a527d943be42c42";
export const VIDEO_BELL_KEY = "c6744830gpk03313wc56zr7fdo7u53ze";

const lamp = { status: false, brightness: 180, hue: 28, saturation: 150, colorTemperature: 4000 };

/** What devices of a kind are called at first, and what they report. */
const kinds: Record<string, [name: string, state: Device["state"]]> = {
  [Type.socket]: ["智能插座", { status: false }],
  [Type.switch]: ["智能开关", { status: false }],
  [Type.colourLamp]: ["智能彩灯", lamp],
  [Type.lamp]: ["智能彩灯泡", lamp],
  [Type.doorSensor]: ["门磁传感器", { battery: 86 }],
  [Type.motionSensor]: ["人体红外传感器", { battery: 91 }],
  [Type.smokeSensor]: ["烟雾探测器", { battery: 64 }],
  [Type.coSensor]: ["CO探测器", { battery: 73 }],
  [Type.gasSensor]: ["可燃气体探测器", { battery: 100 }],
  [Type.waterSensor]: ["水浸探测器", { battery: 18 }],
  [Type.sosButton]: ["SOS紧急按钮", { battery: 95 }],
  [Type.camera]: ["摄像头", {}],
  [Type.catEye]: ["智能猫眼", { battery: 57 }],
  [Type.doorBell]: ["可视门铃", {}],
  [Type.lock]: ["智能门锁", { battery: 72 }],
  [Type.valve]: ["燃气阀开关", { status: true }],
  [Type.infraredBlaster]: ["万能遥控器", {}],
  [Type.humiture]: ["温湿度传感器", { battery: 88 }],
  [Type.sceneSwitch]: ["情景开关", {}],
  [Type.thermostat]: ["温控面板", { status: true, mode: 3, set_temperature: 2600 }],
  [Type.curtain]: ["窗帘", { status: false, position: 0, direction: 0 }],
  [Type.robot]: ["扫地机器人", { state: 8, suction: 0, battery: 100 }],
  [Type.televisionRemote]: ["电视遥控", {}],
  [Type.airConditionerRemote]: ["空调遥控", {}],
  [Type.gateway]: ["智能网关", {}],
};

/** What waits for a gateway's search. */
export const pairable: Record<string, string> = Object.fromEntries(
  [
    Type.doorSensor,
    Type.motionSensor,
    Type.waterSensor,
    Type.socket,
    Type.switch,
    Type.lamp,
    Type.humiture,
    Type.thermostat,
    Type.lock,
    Type.valve,
    Type.sceneSwitch,
  ].map(type => [type, kinds[type][0]]),
);

/** Made up, but 32 characters as real ones. */
const productKeyOf = (deviceType: string): string => {
  if (deviceType === Type.doorBell) return VIDEO_BELL_KEY;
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
