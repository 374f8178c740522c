/*
 * Pins down what the temperature field keeps while typing, and which values can be reported once
 * completed.
 */
import { completeTemperature, isTemperature, typedTemperature } from "./temperature";

test.each([
  ["036", "36"],
  ["36..5", "36.5"],
  ["36.5.", "36.5"],
  ["36.55", "36.5"],
  ["36a", "36"],
  [".", "."],
])("typed, %j becomes %j", (typed, expected) => expect(typedTemperature(typed)).toBe(expected));

// "30" fails because only whole numbers above 30 are completed with ".0".
test.each([
  ["36.5", true],
  ["37", true],
  ["30.0", true],
  ["30", false],
  ["29.9", false],
  ["50.0", false],
  ["365", false],
  ["", false],
])("%j can be reported: %j", (text, expected) =>
  expect(isTemperature(completeTemperature(text))).toBe(expected),
);
