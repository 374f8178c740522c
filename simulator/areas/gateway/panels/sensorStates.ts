import type { EstateState } from "../../../estate/state";
import type { Gateway, GatewayDevice, Trigger } from "../home/Gateway";
import { react } from "../scenes/runScene";
import { alarmValue, RecordType } from "./deviceRecord";

/** A security sensor reports: what it watches for has begun (a door was opened, gas leaks), or has ended. */
export function reportSensor(state: EstateState, gateway: Gateway, device: GatewayDevice, begun: boolean) {
  const value = begun ? alarmValue(device) : 0;
  state.cloudRecords.add(gateway, device, { type: RecordType.sensorState, value });
  react(state, gateway, device.uId, ({ data1 }) => Number(data1) === (begun ? 1 : 0));
}

/** A climate sensor has a new reading. Automations wait for the moment in which it passes their threshold. */
export function reportClimate(state: EstateState, gateway: Gateway, device: GatewayDevice, reading: number) {
  const before = device.Sensordata ?? 0;
  device.Sensordata = reading;
  react(state, gateway, device.uId, trigger => holds(trigger, reading) && !holds(trigger, before));
}

const isPast = (condition: number, threshold: number, value: number): boolean =>
  (condition === 1 && value < threshold) ||
  (condition === 2 && Math.round(value) === threshold) ||
  (condition === 3 && value > threshold);

/** A threshold is a whole degree or percent, a reading has hundredths. */
const holds = ({ condition1, data1, condition2, data2 }: Trigger, reading: number): boolean =>
  condition1 > 0
    ? isPast(condition1, data1, ((reading << 16) >> 16) / 100)
    : isPast(condition2, data2, (reading >>> 16) / 100);
