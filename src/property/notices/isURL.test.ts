/*
 * Pins down which texts `isURL` accepts, odd ones included, and that it refuses long ones quickly.
 */
import { isURL } from "./isURL";

test.each([
  ["estate.test", true],
  ["https://www.estate.test:8080/notice?id=7&type=a", true],
  ["://estate.test", true],
  ["zhou: min@estate.test", true],
  ["10.0.0.12:8080/notices/", true],
  ["estate", true],
  ["www estate test", true],
  ["www.Estate.test", false],
  ["www.exAmple.com", false],
  ["https://estate.test/Notice", false],
  ["abc", false],
  ["1234", false],
  ["https://", false],
  ["", false],
  ["estate.test\n", false],
])("%j is a web address: %s", (text, is) => {
  expect(isURL(text)).toBe(is);
});

test("a long address that is none is refused at once", () => {
  const started = performance.now();
  expect(isURL(`https://estate.test/${"0a1b2c3d".repeat(4)}?标题`)).toBe(false);
  // 2000 label characters in a row, then one that fits nowhere: trying every way to cut them up
  // would take far longer than a second.
  expect(isURL(`${"0a1b2c3d".repeat(250)}/楼`)).toBe(false);
  expect(performance.now() - started).toBeLessThan(1000);
});
