const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A time that is left, in days, hours and whole minutes. */
export function formatDateStr(milliseconds: number): string {
  const left = Math.max(0, milliseconds);
  return `${Math.trunc(left / DAY)}天${Math.trunc((left % DAY) / HOUR)}小时${Math.trunc((left % HOUR) / MINUTE)}分钟`;
}
