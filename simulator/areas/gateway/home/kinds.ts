import { DeviceType as Type } from "../../../../src/gateway/base/FeebiConstants";
import type { GatewayDevice } from "./Gateway";

interface Kind {
  name: string;
  deviceId: number;
  zoneType?: number;
  /** A wall switch is listed once for each of its keys. */
  keys?: number;
  state?: Partial<GatewayDevice>;
}

/** The reading of a temperature-humidity sensor: hundredths in 16 bits each, the temperature in the lower ones. */
export const climate = (temperature: number, humidity: number): number =>
  ((humidity * 100) << 16) | ((temperature * 100) & 0xffff);

const off = { deviceState: 0 };
const sensor = (name: string, zoneType: number): Kind => ({ name, deviceId: Type.ID_SENSOR_ZLL, zoneType });

/** What can join a ZigBee gateway, and what it is called at first. */
export const kinds = {
  switch: { name: "智能开关", deviceId: Type.ID_SWITCH, state: off },
  doubleSwitch: { name: "双键开关", deviceId: Type.ID_SWITCH, state: off, keys: 2 },
  socket: { name: "智能插座", deviceId: Type.ID_SOCKET, state: off },
  colourLamp: { name: "智能彩灯", deviceId: Type.ID_LIGHT_RGB_IN_LP, state: off },
  curtain: { name: "窗帘", deviceId: Type.ID_CURTAIN, state: off },
  lock: { name: "智能门锁", deviceId: Type.ID_DOOR_LOCK, state: { ...off, snid: "LK20F7B301" } },
  scenePanel: { name: "情景面板", deviceId: Type.ID_SWITCH_SCENE, keys: 3 },
  repeater: { name: "红外转发器", deviceId: Type.ID_IR_CONTROL_FEEBI },
  climate: { name: "温湿度传感器", deviceId: Type.ID_SENSOR_THTB, state: { Sensordata: climate(24, 40) } },
  door: sensor("门磁传感器", Type.SENSOR_DOOR),
  motion: sensor("人体传感器", Type.SENSOR_HUMAN),
  smoke: sensor("烟雾传感器", Type.SENSOR_SMOKE),
  gas: sensor("可燃气体传感器", Type.SENSOR_GAS),
  carbonMonoxide: sensor("一氧化碳传感器", Type.SENSOR_CO2),
  water: sensor("水浸传感器", Type.SENSOR_WATER),
  sos: sensor("紧急按钮", Type.SENSOR_SOS),
} satisfies Record<string, Kind>;

export type KindName = keyof typeof kinds;

export const kindOf = (name: KindName): Kind => kinds[name];
