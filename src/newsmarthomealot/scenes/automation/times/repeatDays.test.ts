/*
 * Checks that repeat codes read in the right words and come back unchanged after a trip through
 * their seven day flags.
 */
import { RepeatType, repeatCode, repeatText, weekdaysOf } from "./repeatDays";

const { VALID_TIME, TIMER } = RepeatType;

test.each([
  [VALID_TIME, "01111111", "每天"],
  [VALID_TIME, "01111100", "工作日"],
  [VALID_TIME, "00000011", "周末"],
  [VALID_TIME, "01010100", "周一、周三、周五"],
  [TIMER, "11111111", "每天"],
  [TIMER, "11111100", "工作日"],
  [TIMER, "10000011", "周末"],
  [TIMER, "10000001", "周天"],
  [TIMER, "00000000", "永不"],
])("the days of kind %i with the code %s read %s", (repeatType, code, text) => {
  expect(repeatText(code, repeatType)).toBe(text);
  expect(repeatCode(weekdaysOf(code), repeatType)).toBe(code);
});

// This code doesn't come back unchanged: seven false flags give "01111111" for a valid time.
test("a valid time without any day counts on every day", () => {
  expect(repeatCode(weekdaysOf("00000000"), VALID_TIME)).toBe("01111111");
});
