/*
 * Makes up the history of a device by calculation instead of storing it. `pastRecords` counts ages
 * back from `until`, and `climate` does the same for readings of temperature and humidity. Nothing
 * is random, so the same device, type and moment give the same records; `CloudRecords.list` relies
 * on this when it builds them anew for each query and then filters and sorts them.
 */
import { DeviceType as Type } from "../../../../src/gateway/base/FeebiConstants";
import type { GatewayDevice } from "../home/Gateway";
import { alarmValue, type DeviceRecord, RecordType } from "./deviceRecord";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The 30 days of a device up to a moment, as its cloud would have kept them. */
export function pastRecords(device: GatewayDevice, type: number, until: number): DeviceRecord[] {
  if (type === RecordType.temperature || type === RecordType.humidity) return climate(device, type, until);
  // A greater age is an earlier time. `more` adds how a lock was opened and by whom.
  const at = (age: number, value: number, more = {}) => ({ type, time: until - age, value, ...more });
  switch (type) {
    case RecordType.sensorState:
      // An alarm begins three minutes before it ends: for the first age, the alarm value 5 hours
      // and 3 minutes ago and 0 five hours ago.
      return sensorAges.flatMap(age => [at(age, 0), at(age + 3 * MINUTE, alarmValue(device))]);
    case RecordType.voltage:
      return days.map(day => at(day * DAY, day < 20 ? 30 : 31));
    case RecordType.lowBattery:
      return days.filter(day => day % 7 === 0).map(day => at(day * DAY, day === 28 ? 1 : 0));
    case RecordType.battery:
      // Day 0 is the newest, so the charge falls towards the present: 87 on day 29, 78 on day 0.
      return days.map(day => at(day * DAY, 78 + Math.floor(day / 3)));
    case RecordType.lockState:
      // The opening, 2, has the greater age and so comes a minute before the 1. Ways repeat every
      // four days and users every three: day 5 has operation 0 and user 3.
      return days.flatMap(day => [
        at(day * DAY + 3 * HOUR, 1, { operation: 0, user: 0 }),
        at(day * DAY + 3 * HOUR + MINUTE, 2, { operation: [2, 0, 3, 5][day % 4], user: 1 + (day % 3) }),
      ]);
    case RecordType.lockAlarm:
      return [at(2 * DAY, 1), at(2 * DAY + MINUTE, 1), at(19 * DAY, 1)];
    default:
      return [];
  }
}

const days = Array.from({ length: 30 }, (_, day) => day);
const sensorAges = [5 * HOUR, DAY + 2 * HOUR, DAY + 9 * HOUR, 6 * DAY, 17 * DAY];

/** A reading each minute of the last day and each hour of the days before; it swings by day, and ends at the present one. */
function climate({ deviceId, Sensordata = 0 }: GatewayDevice, type: number, until: number): DeviceRecord[] {
  if (deviceId !== Type.ID_SENSOR_THTB) return [];
  const isTemperature = type === RecordType.temperature;
  // One number holds both sides. With 0x17700AF0 the lower half gives 2800 for the temperature,
  // and the upper half 6000 for the humidity. The two shifts keep the sign of a temperature below
  // zero: 0xFFF6 becomes -10.
  const present = isTemperature ? (Sensordata << 16) >> 16 : Sensordata >>> 16;
  // One wave takes a day, with humidity falling while temperature rises; a slower one of about 31
  // days keeps the days from being alike.
  const swing = (time: number) =>
    Math.sin((time / DAY) * 2 * Math.PI) * (isTemperature ? 300 : -700) + Math.sin(time / (5 * DAY)) * 150;
  const latest = Math.floor(until / MINUTE) * MINUTE;
  const minutes = Array.from({ length: DAY / MINUTE }, (_, index) => latest - index * MINUTE);
  // Starts a full day back, one minute beyond the last of the 1440 minute readings, so no time
  // occurs twice.
  const hours = Array.from({ length: 29 * 24 }, (_, index) => latest - DAY - index * HOUR);
  // Subtracting the swing at `latest` makes the newest value exactly the present one.
  return [...minutes, ...hours].map(time => ({
    type,
    time,
    value: Math.round(present + swing(time) - swing(latest)),
  }));
}
