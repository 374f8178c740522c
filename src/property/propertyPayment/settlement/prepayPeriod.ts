/** The month counts that can be paid ahead. */
export const defaultMonth = [3, 6, 12] as const;

const _fixedDay = (part: number): string => String(part).padStart(2, "0");

/**
 * The last day of so many months, of which that of the start is the first: from 2024年11月15日, three months end on
 * 2025年01月31日. Nothing where the start can't be read.
 */
export function periodEnd(start: string, months: number): string | undefined {
  const [year, month] = (start.match(/\d+/g) ?? []).map(Number);
  if (!month) return undefined;
  const end = new Date(year, month - 1 + months, 0);
  return `${end.getFullYear()}年${_fixedDay(end.getMonth() + 1)}月${_fixedDay(end.getDate())}日`;
}

/** 2024年11月15日 as 2024-11-15. */
export const _fiexdDate = (date: string): string =>
  date.replace("年", "-").replace("月", "-").replace("日", "");
