import { toNumber } from "../../base/devices/kinds";
import { DeviceType } from "../../base/FeebiConstants";
import type { FeebiDevice } from "../../base/records";
import { timeText, workModeText } from "../time/weekdays";

/** What a temperature-humidity sensor is asked for. */
export const SensirionType = { humidity: 0, temperature: 1 } as const;
export type SensirionType = (typeof SensirionType)[keyof typeof SensirionType];

/** When a device sets an automation off. */
export interface Happening {
  /** A threshold's side, as in `conditionWords`; of a device with states 2. */
  condition: number;
  /** Degrees or percent; of a device with states 1, or 0 for a door that closes. */
  data: number;
  /** Only a temperature-humidity sensor has it. */
  sensirionType?: SensirionType;
}

export type TaskDevice = FeebiDevice & Happening;

/** When a time sets it off. */
export interface TaskTimer {
  /** The weekdays; 0: once. */
  workMode: number;
  h: number;
  m: number;
}

/** The gateway knows "等于", too, but nobody can choose it. */
export const conditionWords: Record<number, string> = { 1: "低于", 2: "等于", 3: "高于" };

export const isClimate = ({ deviceId }: FeebiDevice): boolean =>
  toNumber(deviceId) === DeviceType.ID_SENSOR_THTB;

export const isDoor = ({ deviceId, zoneType }: FeebiDevice): boolean =>
  toNumber(deviceId) === DeviceType.ID_SENSOR_ZLL && toNumber(zoneType) === DeviceType.SENSOR_DOOR;

const sensorStates: Record<number, string> = {
  [DeviceType.SENSOR_DOOR]: "打开",
  [DeviceType.SENSOR_HUMAN]: "有人",
  [DeviceType.SENSOR_SMOKE]: "泄露",
  [DeviceType.SENSOR_CO]: "泄露",
  [DeviceType.SENSOR_CO2]: "泄露",
  [DeviceType.SENSOR_GAS]: "泄露",
  [DeviceType.SENSOR_WATER]: "有水",
  [DeviceType.SENSOR_SOS]: "呼救",
};

export const unitOf = (type: SensirionType): string => (type === SensirionType.temperature ? "℃" : "%");

function stateText(device: TaskDevice): string {
  const { deviceId, zoneType, condition, data, sensirionType = SensirionType.humidity } = device;
  if (isClimate(device)) {
    const reading = sensirionType === SensirionType.temperature ? "温度" : "湿度";
    return `${reading}${conditionWords[condition] ?? "高于"}${data}${unitOf(sensirionType)}`;
  }
  if (toNumber(deviceId) === DeviceType.ID_DOOR_LOCK) return "打开";
  if (isDoor(device) && data === 0) return "关闭";
  return toNumber(deviceId) === DeviceType.ID_SENSOR_ZLL ? (sensorStates[toNumber(zoneType)] ?? "") : "";
}

/** "走廊人体感应 有人" */
export const deviceTriggerText = (device: TaskDevice): string =>
  [device.deviceName, stateText(device)].filter(Boolean).join(" ");

/** "工作日  07:30" */
export const timeTriggerText = (timer: TaskTimer): string =>
  `${workModeText(timer.workMode)}  ${timeText(timer)}`;
