/** The alarms of an hour or a day. */
export interface AlarmStatPoint {
  /** 0 to 24 in a day, 1 to 7 from Monday in a week, 1 to 31 in a month. */
  timeUnit: number;
  alarmCount: number | string;
}

/** 1 day, 2 week, 3 month. */
export type StatType = 1 | 2 | 3;

export const ORIGIN_X = 24;
export const ORIGIN_Y = 146;
export const HEIGHT = 170;
const CANVAS_HEIGHT = 140;
/** Between two of the five value labels. */
export const STEP = CANVAS_HEIGHT / 4;

const WEEKDAYS = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"];

const axes: Record<StatType, readonly number[]> = {
  1: [0, 3, 6, 9, 12, 15, 18, 21, 24],
  2: [1, 2, 3, 4, 5, 6, 7],
  3: [1, 5, 10, 15, 20, 25, 30],
};

export function axisLabels(type: StatType): string[] {
  const month = new Date().getMonth() + 1;
  return axes[type].map(unit => {
    if (type === 2) return WEEKDAYS[unit - 1];
    return type === 3 ? `${month}.${unit}` : String(unit);
  });
}

/** The value labels, from the bottom up. */
export function scaleOf(list: readonly AlarmStatPoint[]): number[] {
  const counts = list.map(({ alarmCount }) => Number.parseInt(String(alarmCount), 10));
  const most = Math.max(0, ...counts.filter(Number.isFinite));
  return [0, 1, 2, 3, 4].map(part => (most > 20 ? Math.floor((part * most) / 4) : 5 * part));
}

const clamp = (value: number, least: number, most: number): number => Math.min(Math.max(value, least), most);

/** Where a list's points lie on a chart of this width. */
export function placesOf(list: readonly AlarmStatPoint[], type: StatType, width: number) {
  const top = scaleOf(list)[4];
  const room = width - ORIGIN_X;
  return list.map(({ timeUnit, alarmCount }) => ({
    x: ORIGIN_X + share(Number(timeUnit), type) * (type === 2 ? room : room - 20),
    y: ORIGIN_Y - (CANVAS_HEIGHT * clamp(Number(alarmCount) || 0, 0, top)) / top,
  }));
}

/** How far along the axis a point lies, from 0 to 1. */
function share(unit: number, type: StatType): number {
  if (type === 1) return clamp(unit, 0, 24) / 24;
  const length = type === 2 ? 7 : 31;
  return clamp(unit - 1, 0, length) / length;
}
