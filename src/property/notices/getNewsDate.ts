/*
 * Words a publication time by its age, in the first unit whose upper limit the age stays under.
 */
import { DateFormat } from "../../common/DateFormat";

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;

/** How long ago something was published; after three months, the day. */
export function getNewsDate(publishTime?: string | null): string {
  const time = DateFormat.parserDateString(publishTime)?.getTime();
  // Covers a missing time and an unreadable one.
  if (!time) return "";
  const age = (Date.now() - time) / 1000;
  // Rounds after the unit is chosen: 90 seconds read "2分钟前", and 3599 read "60分钟前", not an hour.
  const inUnits = (unit: number, name: string) => `${Math.round(age / unit)}${name}前`;
  if (age < MINUTE) return "刚刚";
  if (age < HOUR) return inUnits(MINUTE, "分钟");
  if (age < DAY) return inUnits(HOUR, "小时");
  if (age < MONTH) return inUnits(DAY, "天");
  return age < 3 * MONTH ? inUnits(MONTH, "月") : DateFormat.formatDate(time, "yyyy-M-d");
}
