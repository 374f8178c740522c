/*
 * Checks how weekday masks turn into words and how a `TimeChoice` keeps the order of taps beside
 * its mask.
 */
import { TimeChoice } from "./TimeChoice";
import { timeText, workModeText } from "./weekdays";

test("weekdays read as residents say them", () => {
  expect([31, "96", 127, 65, 0, 128].map(workModeText)).toEqual([
    "工作日",
    "周末",
    "每天",
    "周日、周一",
    "单次",
    "单次",
  ]);
  expect(timeText({ h: "7", m: 5 })).toBe("07:05");
});

test("chosen days stand in the order of choice, and in their own in the mask", () => {
  const choice = new TimeChoice({ week: 64, h: "6", m: 30 });
  const after = (...ids: number[]) => {
    // `toggleDay` goes over without its object, so it works only while the store binds its
    // methods.
    ids.forEach(choice.toggleDay);
    return [choice.summary, choice.workMode];
  };
  // Sunday comes from the mask 64, then 3 and 1 are appended: 64 + 4 + 1 = 69.
  expect(after(3, 1)).toEqual(["周日、周三、周一", 69]);
  expect(after(3, 1, 6)).toEqual(["周末", 96]);
  expect(after(6, 7)).toEqual(["", 0]);
  expect(after(1, 2, 3, 4, 5)).toEqual(["工作日", 31]);
  expect(choice.repeatDate).toBe("周一、周二、周三、周四、周五");
});
