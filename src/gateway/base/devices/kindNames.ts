/*
 * Holds the Chinese labels of devices as plain look-up tables, without any logic. Device kinds and
 * the zone types of security sensors are separate sets of keys, so a code must be looked up in the
 * table of its own set. A code without an entry gives undefined, and the fallback is up to the
 * caller.
 */
import { DeviceType } from "../FeebiConstants";
import { each, LIGHTS } from "./kinds";

/** The remotes that have a name. */
export const remoteNames: Record<number, string> = {
  [DeviceType.IR_AIR]: "空调",
  [DeviceType.IR_TV]: "电视",
  [DeviceType.IR_STB]: "机顶盒",
  [DeviceType.IR_DVD]: "DVD",
  [DeviceType.IR_CUSTOM]: "自定义遥控器",
};

/**
 * `each` spreads one label over several codes, and where a code occurs twice the later entry wins.
 * Remotes missing from `remoteNames`, such as `IR_FAN`, have no label here either, although the
 * type promises a string.
 */
export const kindNames: Record<number, string> = {
  ...remoteNames,
  ...each([DeviceType.ID_NOTEPAPER, DeviceType.ID_SWITCH, DeviceType.ID_SWITCH_SCENE], "智能开关"),
  [DeviceType.ID_SOCKET]: "插座",
  [DeviceType.ID_SMARTSOCKET]: "智能插座",
  ...each(LIGHTS, "智能照明"),
  [DeviceType.ID_CURTAIN]: "窗帘",
  ...each([DeviceType.ID_CONTROL_JZ, DeviceType.ID_CONTROL_N], "遥控器"),
  ...each([DeviceType.ID_IR_CONTROL, DeviceType.ID_IR_CONTROL_FEEBI], "红外转发器"),
  [DeviceType.ID_SENSOR_THTB]: "温湿度传感器",
  [DeviceType.ID_SENSOR_ZLL]: "传感器",
  [DeviceType.ID_DOOR_LOCK]: "门锁",
  [DeviceType.GW_DOOR_BELL]: "可视门铃",
};

/** Security sensors by zone type; the others are a "传感器". */
export const sensorNames: Record<number, string> = {
  [DeviceType.SENSOR_DOOR]: "门磁传感器",
  [DeviceType.SENSOR_HUMAN]: "人体传感器",
  [DeviceType.SENSOR_SMOKE]: "烟雾传感器",
  [DeviceType.SENSOR_GAS]: "可燃气体传感器",
  [DeviceType.SENSOR_CO]: "一氧化碳传感器",
  [DeviceType.SENSOR_CO2]: "一氧化碳传感器",
  [DeviceType.SENSOR_VIBRATE]: "震动传感器",
  [DeviceType.SENSOR_WATER]: "水浸传感器",
  [DeviceType.SENSOR_SOS]: "紧急按钮",
  [DeviceType.SENSOR_SECURITY]: "安防传感器",
};

/** What a security sensor must notice for an automation to start. */
export const sensorTriggers: Record<number, string> = {
  [DeviceType.SENSOR_DOOR]: "设置门磁传感器打开或者关闭时触发",
  [DeviceType.SENSOR_HUMAN]: "人体传感器检测到有人触发",
  [DeviceType.SENSOR_SMOKE]: "烟雾报警器检测到烟雾泄露时触发",
  [DeviceType.SENSOR_CO]: "一氧化碳报警器检测到一氧化碳泄露时触发",
  [DeviceType.SENSOR_CO2]: "一氧化碳报警器检测到一氧化碳泄露时触发",
  [DeviceType.SENSOR_GAS]: "可燃气体报警器检测到燃气泄露时触发",
  [DeviceType.SENSOR_WATER]: "水浸探头检测到漏水时触发",
  [DeviceType.SENSOR_SOS]: "当有人按下紧急按钮求救器时触发",
};
