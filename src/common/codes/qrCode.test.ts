/*
 * Compares whole codes with stored drawings, so any change to a single module shows, and checks
 * where the sizes change.
 */
import { qrCode } from "./qrCode";

/**
 * Each row is read as a binary number, dark as 1, and written in base 36: dark, light, dark is 5.
 */
const drawn = (text: string, isCovered?: boolean) =>
  qrCode(text, isCovered)?.map(row => Number.parseInt(row.map(Number).join(""), 2).toString(36));

// These were read back by a scanner, the first also with a picture over its middle.
test("a text as a QR code", () => {
  expect(drawn("6220251225000010001", true)?.join(" ")).toBe(
    "1qvtydtr w49fmtd 19xdjhp9 1a3v9qvx 19xd1bvh w5c52dd 1qt5f2wv 2jrrb4 bh2fczt dyo1nvq 1j5ujdyq 1fjgkcrr " +
      "1qo5xldi 19royau9 n8ntunl 1fjo1puy fk0876x 1pb9tqi1 1m5fqglx 9vf5b6x nih8zvt xpy1go8 1o4fr9n1 3kts6g " +
      "vhxx5st dwbl2fs 1942up1p o1t7owo 105gn56l 74tfrt 1qr9kx1t w75t2jc 1a0pbzln 19ylirhk 1a3p9u3p w605qka " +
      "1qnt08rv",
  );
  expect(drawn("passVoucher_1_37")?.join(" ")).toBe(
    "ju16n a7mm9 ejfbx ej0pp ekcbh a5s1t jvfy7 phc da782 93op5 4whjv 9t92o iyv9l 7yedn ce0yz 946aq ecbnh 2f4h " +
      "jtv0z a6fbm ek5bl ej31w ejzsp a63ia jw4hn",
  );
});

test("a longer text has more modules, and too long a one no code", () => {
  // Kind and length take two bytes, so blocks of 28, 46 and 60 bytes hold 26, 44 and 58 signs.
  const sides = [26, 27, 44, 45, 58, 59].map(length => qrCode("1".repeat(length))?.length);
  expect(sides).toEqual([25, 37, 37, 41, 41, undefined]);
});
