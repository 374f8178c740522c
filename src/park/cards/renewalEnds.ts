import { DateFormat } from "../../common/DateFormat";

const MONTHS = 12;

const daysIn = (date: Date): number => new Date(date.getFullYear(), date.getMonth() + 1, 0).getDate();

const isMonthEnd = (date: Date): boolean => date.getDate() === daysIn(date);

/** The same day some months on, or the last one of a month that is too short for it. */
function plusMonths(date: Date, months: number): Date {
  const found = new Date(date.getFullYear(), date.getMonth() + months, 1);
  found.setDate(Math.min(date.getDate(), daysIn(found)));
  return found;
}

/**
 * The last days of 1 to 12 months that begin on a day, as texts. Once a month has ended on its last day, all later ones
 * do.
 */
export function renewalEnds(start: Date): string[] {
  const first = new Date(start.getFullYear(), start.getMonth(), start.getDate() + daysIn(start) - 1);
  let staysAtEnd = false;
  return Array.from({ length: MONTHS }, (_, month) => {
    const end = plusMonths(first, month);
    staysAtEnd ||= month > 0 && isMonthEnd(plusMonths(end, -1));
    if (staysAtEnd) end.setDate(daysIn(end));
    return DateFormat.getDateNoneHourStr(end);
  });
}
