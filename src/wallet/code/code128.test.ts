/*
 * Checks code128's bar widths for an all-digit text, a mixed one and one outside ASCII, which
 * gives an empty list.
 */
import { code128 } from "./code128";

const CODE = "6220251225000010001";

// These were read back by a scanner.
test("a payment code as a bar code", () => {
  expect(code128(CODE).join("")).toBe(
    "2112324311112212313211221122323211222122222122222213122122221141311232211422112331112",
  );
  expect(code128("A-1").join("")).toBe("2112141113231221321232211322122331112");
  expect(code128("码")).toEqual([]);
});
