/** The days as residents choose them. Bit `id` - 1 of a `workMode` stands for a day; without any it means once. */
const week = [
  { id: 7, name: "日" },
  { id: 1, name: "一" },
  { id: 2, name: "二" },
  { id: 3, name: "三" },
  { id: 4, name: "四" },
  { id: 5, name: "五" },
  { id: 6, name: "六" },
];

export interface Weekday {
  id: number;
  name: string;
  isChosen: boolean;
}

export const dayBit = (id: number): number => 1 << (id - 1);

export const daysOf = (workMode: number | string): Weekday[] =>
  week.map(day => ({ ...day, isChosen: (Number(workMode) & dayBit(day.id)) !== 0 }));

/** "周三、周一": in the order given. */
export const dayNames = (days: readonly { name: string }[]): string =>
  days.map(({ name }) => `周${name}`).join("、");

/** The same, or the common word for these days. */
export function daySummary(days: readonly Weekday[]): string {
  const atWeekend = days.filter(({ id }) => id > 5).length;
  if (days.length === 7) return "每天";
  if (days.length === 5 && atWeekend === 0) return "工作日";
  if (days.length === 2 && atWeekend === 2) return "周末";
  return dayNames(days);
}

/** When a timer runs: "工作日", "周日、周一", "单次". */
export const workModeText = (workMode: number | string): string =>
  daySummary(daysOf(workMode).filter(({ isChosen }) => isChosen)) || "单次";

const twoDigits = (number: number | string): string => String(Number(number)).padStart(2, "0");

/** "07:05" */
export const timeText = ({ h, m }: { h: number | string; m: number | string }): string =>
  `${twoDigits(h)}:${twoDigits(m)}`;
