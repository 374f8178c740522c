/*
 * Pins both drawings of one payment code, as a bar code and as a QR code, against results that a
 * scanner could read.
 */
import { code128 } from "./code128";
import { qrCode } from "./qrCode";

const CODE = "6220251225000010001";

// These were read back by a scanner, the QR code also with a picture over its middle.
test("a payment code as a bar code", () => {
  expect(code128(CODE).join("")).toBe(
    "2112324311112212313211221122323211222122222122222213122122221141311232211422112331112",
  );
  expect(code128("A-1").join("")).toBe("2112141113231221321232211322122331112");
  expect(code128("码")).toEqual([]);
});

test("a payment code as a QR code", () => {
  // A row is read as a binary number and written in base 36, so the 37 rows become 37 short words.
  const rows = qrCode(CODE)?.map(row => Number.parseInt(row.map(Number).join(""), 2).toString(36));
  expect(rows?.join(" ")).toBe(
    "1qvtydtr w49fmtd 19xdjhp9 1a3v9qvx 19xd1bvh w5c52dd 1qt5f2wv 2jrrb4 bh2fczt dyo1nvq 1j5ujdyq 1fjgkcrr " +
      "1qo5xldi 19royau9 n8ntunl 1fjo1puy fk0876x 1pb9tqi1 1m5fqglx 9vf5b6x nih8zvt xpy1go8 1o4fr9n1 3kts6g " +
      "vhxx5st dwbl2fs 1942up1p o1t7owo 105gn56l 74tfrt 1qr9kx1t w75t2jc 1a0pbzln 19ylirhk 1a3p9u3p w605qka " +
      "1qnt08rv",
  );
  // 58 characters still fit, in 41 rows; one more gives undefined.
  expect(qrCode("1".repeat(58))).toHaveLength(41);
  expect(qrCode("1".repeat(59))).toBeUndefined();
});
