export const WHOLE_DAY = { start: "00:00:00", end: "23:59:00" };

interface ValidTime {
  title: string;
  subTitle: string;
  window?: { start: string; end: string };
}

/** The windows of the day that have a name. The last entry stands for all others. */
export const validTimes: ValidTime[] = [
  { title: "全天", subTitle: "24小时", window: WHOLE_DAY },
  { title: "白天", subTitle: "早上6:00-晚上6:00", window: { start: "06:00:00", end: "18:00:00" } },
  { title: "夜间", subTitle: "晚上6:00-早上6:00", window: { start: "18:00:00", end: "06:00:00" } },
  { title: "自定义", subTitle: "手动设定时间段" },
];

/** The name of a window of the day, or else its two times without their seconds. */
export function validTimeText(start: string, end: string): string {
  const named = validTimes.find(({ window }) => window?.start === start && window.end === end);
  return named?.title ?? `${start.slice(0, 5)}~${end.slice(0, 5)}`;
}
