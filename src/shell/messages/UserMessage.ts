import { DateFormat } from "../../common/DateFormat";

/** A message as the server sends it. The host gets the whole record when the resident opens it. */
export interface UserMessage {
  reqId: string;
  /** "0" unread, "1" read; some services send numbers. */
  isView: string | number;
  /** The kind: "1" community, "2" system, "3" activity, "4" order. */
  typeB: string;
  title: string;
  message: string;
  /** Seconds since 1970. */
  createTimes: number;
}

export const isUnread = (message: UserMessage): boolean => Number(message.isView) === 0;

const kinds: Record<string, { name: string; colour: string }> = {
  "1": { name: "小区", colour: "32, 191, 122" },
  "2": { name: "系统", colour: "66, 155, 250" },
  "3": { name: "活动", colour: "166, 126, 254" },
  "4": { name: "订单", colour: "254, 175, 54" },
};
const otherKind = { name: "其他", colour: "32, 191, 173" };

/** The badge of a message: its kind, paler once it has been read. */
export function badgeOf(message: UserMessage): { name: string; colour: string } {
  const { name, colour } = kinds[message.typeB] ?? otherKind;
  return { name, colour: `rgba(${colour}, ${isUnread(message) ? 1 : 0.5})` };
}

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long ago a message came; from a day on, its month and day. */
export function ageText(createTimes: number, now = Date.now()): string {
  const age = now - createTimes * 1000;
  if (age < MINUTE) return "1分钟前";
  if (age < HOUR) return `${Math.floor(age / MINUTE)}分钟前`;
  if (age < DAY) return `${Math.floor(age / HOUR)}小时前`;
  return DateFormat.formatDate(createTimes * 1000, "M-d");
}
