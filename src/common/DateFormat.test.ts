/*
 * Checks both directions between times and texts, with dates built from local parts so that the
 * expected texts hold in any time zone.
 */
import { DateFormat } from "./DateFormat";

const afternoon = new Date(2020, 4, 1, 16, 5, 9, 7).getTime();

// Months count from 0, so 4 is May, and its quarter is floor(4 / 3) + 1 = 2.
test.each([
  [afternoon, undefined, "2020-05-01 16:05"],
  [String(afternoon), "yyyy年M月d日 hh:mm:ss", "2020年5月1日 16:05:09"],
  [afternoon, "yy/MM/dd h:m:s S, q", "20/05/01 16:5:9 7, 2"],
  ["明天", undefined, ""],
  // Only the first run of a letter is filled.
  [afternoon, "MM-dd, MM-dd", "05-01, MM-dd"],
])("formats %p by %p", (time, pattern, text) => {
  expect(DateFormat.formatDate(time, pattern)).toBe(text);
});

test("tells the current time", () => {
  jest.setSystemTime(afternoon);
  expect(DateFormat.currentDate()).toBe("2020-05-01 16:05:09");
  expect(DateFormat.currentDate1()).toBe("2020-05-01 16:05");
});

test("tells a date by its day, its time or both", () => {
  // One millisecond short of 00:06: seconds are cut off, never rounded up.
  const midnight = new Date(2020, 2, 5, 0, 5, 59, 999);
  expect(DateFormat.getDateStr(midnight)).toBe("2020-03-05 00:05");
  expect(DateFormat.getDateNoneHourStr(midnight)).toBe("2020-03-05");
  expect(DateFormat.getDateOnlyHourStr(midnight)).toBe("00:05");
});

test.each([
  ["2020-05-01 08:30:00", new Date(2020, 4, 1, 8, 30)],
  ["2020/5/1 8:30", new Date(2020, 4, 1, 8, 30)],
  ["2020-05-01", new Date(2020, 4, 1)],
  ["tomorrow", new Date(Number.NaN)],
  ["", undefined],
])("reads %p as a local time", (text, date) => {
  // An empty text gives undefined on both sides, and toBe takes NaN as equal to NaN, so the
  // invalid date matches too.
  expect(DateFormat.parserDateString(text)?.getTime()).toBe(date?.getTime());
});
