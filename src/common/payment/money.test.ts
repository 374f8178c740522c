/*
 * Checks the yuan arithmetic on mixed numbers and texts, then the conversion to whole fen and the
 * two display forms.
 */
import {
  countFloatAdd,
  countFloatMul,
  countFloatSub,
  formatMoneyNumber,
  sumOf,
  toThousands,
  twoDecimals,
  type Yuan,
} from "./money";

// The sum is a number and the difference usually a text that keeps the finer amount's decimals:
// 99.9 less 9.9 is "90.0", but 50 less 60 is "-10".
test.each<[Yuan | undefined, Yuan | undefined, sum: Yuan, difference: Yuan]>([
  [0.1, 0.2, 0.3, "-0.1"],
  [0.7, 0.1, 0.8, "0.6"],
  ["100.50", 20, 120.5, "80.50"],
  [99.9, 9.9, 109.8, "90.0"],
  [50, 60, 110, "-10"],
  [-0.05, 0.05, 0, "-0.10"],
  ["1,200.00", "1E+2", 1300, "1100.00"],
  [12.5, undefined, 12.5, "12.5"],
  ["", "暂无", 0, "0"],
])("%s and %s yuan", (a, b, sum, difference) => {
  expect([countFloatAdd(a, b), countFloatSub(a, b)]).toEqual([sum, difference]);
});

test("an order carries every amount up to 1000 yuan in whole fen, and a list of fees adds up", () => {
  const fen = Array.from({ length: 100_000 }, (_, index) => index + 1);
  // The filter keeps the amounts that fail, so a broken conversion lists them by name.
  expect(fen.filter(one => countFloatMul(100, one / 100) !== one)).toEqual([]);
  expect(fen.filter(one => formatMoneyNumber(one / 100) !== one)).toEqual([]);
  // 1 to 1000 fen make 500,500 fen, which is 5005 yuan.
  expect(sumOf(fen.slice(0, 1000).map(one => one / 100))).toBe(5005);
});

// 1.005 is 1005 units with 3 places: (1005 + 5) / 10 gives 101 fen. -0.001 gives (-1 - 5) / 10,
// cut to 0, and a bigint zero has no sign, so no "-0.00" appears.
test.each<[Yuan, fen: number, shown: string]>([
  [1.005, 101, "1.01"],
  [-1.005, -101, "-1.01"],
  ["0.0049", 0, "0.00"],
  [-0.001, 0, "0.00"],
  [999, 99900, "999.00"],
  [1234567.89, 123456789, "1,234,567.89"],
  [-1234.5, -123450, "-1,234.50"],
])("%s yuan are %i fen and read %s", (amount, fen, shown) => {
  expect(formatMoneyNumber(amount)).toBe(fen);
  expect(toThousands(amount)).toBe(shown);
  expect(twoDecimals(amount)).toBe(shown.replaceAll(",", ""));
});
