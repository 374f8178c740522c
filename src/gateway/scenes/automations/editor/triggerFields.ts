import { isClimate, SensirionType, type TaskDevice } from "../triggers";
import type { Trigger } from "./FeebiTaskBean";

/** What sets an automation off, in the gateway's words. */
export function triggerFields(trigger: Trigger): object {
  if ("device" in trigger) {
    const { uId, deviceId } = trigger.device;
    return { uId, deviceId, ...conditions(trigger.device) };
  }
  const { workMode, h, m } = trigger.timer;
  return { workMode, hour: h, minute: m, second: 0 };
}

/** A temperature-humidity sensor has a pair of numbers for each of its readings. */
function conditions(device: TaskDevice): object {
  const { condition, data, sensirionType } = device;
  const first = { condition1: condition, data1: data };
  if (!isClimate(device)) return first;
  return sensirionType === SensirionType.temperature
    ? { ...first, condition2: 0, data2: 0 }
    : { condition1: 0, data1: 0, condition2: condition, data2: data };
}
