import type { Group, SmartHome } from "../../../estate/home/SmartHome";
import { Type } from "../../../estate/home/Type";
import { answering, Refusal, type Service } from "../../../estate/service";

interface Period {
  from: Date;
  /** The numbers by which its hours or days are told. */
  units: number[];
  unitOf(time: Date): number;
}

/** How many alarms a group had in each hour of today, or on each day of this week or month; nothing if it had none. */
export const alarmStatistics: Service = (app, state) => {
  answering(app, "/tessel-smarthome-data-fusion/app/deviceData/v1.0").post(
    "/getDeviceAlarmStatData",
    ({ statType, familyGroupId }) => {
      const { home } = state();
      const group = home.groups.find(({ groupId }) => groupId === familyGroupId);
      if (!group) throw new Refusal("404", "家庭组不存在");
      const { from, units, unitOf } = periodOf(Number(statType), new Date());
      const counted = alarmTimes(home, group)
        .filter(time => time >= from)
        .map(unitOf);
      if (counted.length === 0) return [];
      return units.map(timeUnit => ({
        timeUnit,
        alarmCount: counted.filter(unit => unit === timeUnit).length,
      }));
    },
  );
};

/** Locks note who opened them, and these are no alarms. */
function alarmTimes({ alarms }: SmartHome, { devices }: Group): Date[] {
  const sensors = devices
    .filter(({ deviceType }) => deviceType !== Type.lock)
    .map(({ deviceId }) => deviceId);
  return alarms
    .filter(({ deviceId }) => sensors.includes(deviceId))
    .map(({ timestamp }) => new Date(timestamp));
}

function periodOf(statType: number, now: Date): Period {
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  const numbers = (count: number, first: number) =>
    Array.from({ length: count }, (_, place) => place + first);
  if (statType === 1)
    return { from: new Date(year, month, day), units: numbers(24, 0), unitOf: time => time.getHours() };
  // Monday is 1.
  const weekday = (date: Date) => date.getDay() || 7;
  if (statType === 2)
    return { from: new Date(year, month, day - weekday(now) + 1), units: numbers(7, 1), unitOf: weekday };
  if (statType !== 3) throw new Refusal("400", "统计类型无效");
  const days = new Date(year, month + 1, 0).getDate();
  return { from: new Date(year, month, 1), units: numbers(days, 1), unitOf: time => time.getDate() };
}
