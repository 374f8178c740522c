/*
 * Pins down which phone and identity numbers count, and how much of them the masks leave readable.
 */
import { isIdentityNumber, isPhone, maskIdentityNumber, maskPhone } from "./personalNumbers";

// Lengths of 15 and 18 pass, with an X allowed at the end; 16 and 19 digits don't.
test.each([
  ["440101199001011", true],
  ["44010119900101123X", true],
  ["4401011990010112", false],
  ["4401011990010112345", false],
])("the identity number %s counts: %p", (number, counts) => expect(isIdentityNumber(number)).toBe(counts));

test("a mobile number has 11 digits and begins with 1", () => {
  expect(["13800001001", "1380000100", "23800001001", "138000010011"].map(isPhone)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("the middle of people's numbers is hidden", () => {
  expect(maskPhone("13800001001")).toBe("138****1001");
  expect([maskPhone(null), maskIdentityNumber(null)]).toEqual(["", ""]);
  // Seven signs are too few to mask. Of eight, the last four remain, and of eighteen, the first
  // ten and the last four.
  expect(["1234567", "12345678", "44010119900101123X"].map(maskIdentityNumber)).toEqual([
    "1234567",
    "****5678",
    "4401011990****123X",
  ]);
});
