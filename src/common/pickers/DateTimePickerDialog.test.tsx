/*
 * Opens the date dialog through its ref, turns wheels by one step and compares what the owner
 * hears, in order. The last table opens nothing: it reads the date from the ref right after the
 * first render, when the limits have been applied.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap, turn } from "../../../test/kit";
import { DateTimePickerDialog } from "./DateTimePickerDialog";
import type { DateTimeOwner } from "./DateTimePickerStore";

// Fixes today, since the store takes the current year as its first year when no earliest one is
// set.
beforeEach(() => jest.setSystemTime(new Date(2024, 0, 15)));

/** A dialog, and everything its owner hears. */
function dialog(owner: DateTimeOwner = {}) {
  const heard: unknown[][] = [];
  const hear =
    (name: string) =>
    (...values: unknown[]) =>
      heard.push([name, ...values]);
  const ref = createRef<DateTimePickerDialog>();
  show(
    <DateTimePickerDialog
      ref={ref}
      {...owner}
      onSureClick={hear("sure")}
      onCancleClick={hear("cancel")}
      onYearSelected={hear("year")}
      onMonthSelected={hear("month")}
      onDaySelected={hear("day")}
    />,
  );
  return { picker: ref.current!, heard };
}

// In 2025 February has 28 days, so the 29th gives way. The owner hears the year before the
// corrected day, and no time, because this way of opening hides the hour wheels.
test("a date that the chosen year lacks becomes the month's last day", async () => {
  const { picker, heard } = dialog();
  act(() => picker.showDialogDefault("2024", 2, 29));
  turn("年");
  await tap("确定");
  expect(heard).toEqual([
    ["year", "2025"],
    ["day", 28],
    ["sure", 2025, 2, 28],
  ]);
});

test("a month starts on its first day; time is handed over when it is shown", async () => {
  const { picker, heard } = dialog();
  act(() => picker.showDialog("选择时间", 2024, 12, 31, 23, 0));
  expect(screen.getByText("选择时间")).toBeTruthy();
  // December turns round to January and 23 to 0, while the year stays 2024. The day is told before
  // the month because the store resets it first.
  turn("月");
  turn("时");
  await tap("确定");
  expect(heard).toEqual([
    ["day", 1],
    ["month", "1"],
    ["sure", 2024, 1, 1, 0, 0],
  ]);
});

// Of the three ways out, the tap on "关闭" is the silent one.
test("every way out closes the dialog, and only a cancel is told", async () => {
  const { picker, heard } = dialog();
  for (const leave of [() => tap("取消"), pressBackKey, () => tap("关闭")]) {
    act(() => picker.changeDialogState(true));
    await leave();
    expect(screen.queryByText("确定")).toBeNull();
  }
  expect(heard).toEqual([["cancel"], ["cancel"]]);
});

test("on the earliest day the wheels begin at its earliest time, and on later days at midnight", async () => {
  const { picker, heard } = dialog({
    cusMinYear: 2024,
    cusMinMonth: 3,
    cusMinDay: 15,
    cusMinHour: 10,
    cusMinMinute: 20,
  });
  act(() => picker.showDialog("选择时间", 2024, 3, 16, 0, 5));
  // Going back to the 15th leaves 0:05 before the earliest time: the hour rises to 10, and only
  // then does the minute rise to 20.
  turn("日", "decrement");
  await tap("确定");
  act(() => picker.changeDialogState(true));
  turn("时");
  // At 11 the earliest minute no longer applies, so 20 may go down to 19.
  turn("分", "decrement");
  await tap("确定");
  // The store tells the day again with each correction on the earliest day, so only the results
  // are compared.
  expect(heard.filter(([name]) => name === "sure")).toEqual([
    ["sure", 2024, 3, 15, 10, 20],
    ["sure", 2024, 3, 15, 11, 19],
  ]);
});

const min = { cusMinYear: 2024, cusMinMonth: 3, cusMinDay: 15 };
const max = { cusMaxYear: 2024, cusMaxMonth: 11, cusMaxDay: 30 };

// The month is corrected before the day: 20 January becomes 20 March, as the 20th is past the
// 15th, but 31 January becomes 30 April. Without a day the earliest date doesn't count at all.
// 1900 was no leap year, 2000 was.
test.each([
  [min, [2024, 1, 20], [2024, 3, 20]],
  [min, [2024, 1, 10], [2024, 3, 15]],
  [max, [2024, 12, 31], [2024, 11, 30]],
  [{ ...min, cusMinMonth: 4 }, [2024, 1, 31], [2024, 4, 30]],
  [{ ...min, cusMinDay: undefined }, [2024, 1, 10], [2024, 1, 10]],
  [{}, [1900, 2, 29], [1900, 2, 28]],
  [{}, [2000, 2, 29], [2000, 2, 29]],
])("within %j %j becomes %j", (limits, [defaultYear, defaultMonth, defaultDay], date) => {
  const { picker } = dialog({ ...limits, defaultYear, defaultMonth, defaultDay });
  expect([picker.currentYear, picker.currentMonth, picker.currentDay]).toEqual(date);
});
