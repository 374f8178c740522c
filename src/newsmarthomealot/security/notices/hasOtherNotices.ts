import type { NoticeCount } from "../../../smartHome/records";

/** Whether something new is there besides alarms. */
export const hasOtherNotices = ({ count, msgAlarmCount }: NoticeCount): boolean =>
  Number.parseInt(String(count), 10) - Number.parseInt(String(msgAlarmCount), 10) > 0;
