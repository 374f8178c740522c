import { DateFormat } from "../DateFormat";

/** What a resident's smart home has noticed. */
export interface UserAlarmRecord {
  /** Milliseconds since 1970. */
  alarmTime: number;
  content: string;
}

/** Records have no id. */
export const recordKey = ({ alarmTime, content }: UserAlarmRecord): string => `${alarmTime} ${content}`;

const weekDays = ["周天", "周一", "周二", "周三", "周四", "周五", "周六"];

export const weekDay = (time: number): string => weekDays[new Date(time).getDay()];

/** "2018-3-9" */
export const dayText = (time: number): string => DateFormat.formatDate(time, "yyyy-M-d");

export interface PlaceInDay {
  startsDay: boolean;
  endsDay: boolean;
}

/** For each record, whether it is its day's first and last one in the list. */
export function placesInDays(records: UserAlarmRecord[]): PlaceInDay[] {
  const days = records.map(({ alarmTime }) => dayText(alarmTime));
  const last = new Map(days.map((day, place) => [day, place]));
  const seen = new Set<string>();
  return days.map((day, place) => {
    const startsDay = !seen.has(day);
    seen.add(day);
    return { startsDay, endsDay: last.get(day) === place };
  });
}
