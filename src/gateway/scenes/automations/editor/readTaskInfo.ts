import { toNumber } from "../../../base/devices/kinds";
import type { TaskInfo } from "../FeebiTaskModel";
import { type Happening, isClimate, SensirionType, type TaskTimer } from "../triggers";

interface Read {
  /** One of the two, unless the gateway tells of neither. */
  device?: Happening & { uId: number; deviceId: number };
  timer?: TaskTimer;
}

/** What sets an automation off. The two phones have names of their own for the fields. */
export function readTaskInfo(info: TaskInfo): Read {
  const uId = Number(info.uID ?? info.uId);
  if (!(uId > 0)) {
    const { workMode = info.WorkMode, hour = info.h, minute = info.m } = info;
    const timer = { workMode: Number(workMode), h: Number(hour), m: Number(minute) };
    return timer.workMode >= 0 ? { timer } : {};
  }
  const device = { uId, deviceId: toNumber(info.deviceID ?? info.deviceId) };
  const first = { condition: Number(info.condition1), data: Number(info.data1) };
  if (!isClimate(device)) return { device: { ...device, ...first } };
  if (first.condition > 0)
    return { device: { ...device, ...first, sensirionType: SensirionType.temperature } };
  const second = { condition: Number(info.condition2), data: Number(info.data2) };
  return { device: { ...device, ...second, sensirionType: SensirionType.humidity } };
}
