/*
 * Checks the drawn code by reading it back: the test takes the path out of the SVG, paints it into
 * a picture of pixels and has a decoder read that. Where a mark is given, its area is painted
 * light first, so the test fails if the mark hides more than the correction can restore.
 */
import { render, screen } from "@testing-library/react-native";
import decodeQR from "qr/decode.js";
import { Path, Svg } from "react-native-svg";
import mark from "../../wallet/images/payCodeMark.png";
import { QrCodeView } from "./QrCodeView";

const SIZE = 150;
/** The mark of a payment code: 64 by 41 in the middle. */
const isUnderMark = (x: number, y: number) => Math.abs(x - SIZE / 2) < 32 && Math.abs(y - SIZE / 2) < 20.5;

/** What a camera reads from the drawn code, with a light rim around it. */
function read(isCovered: boolean): string {
  // The view box starts at 1 1, past the encoder's rim, so a module's number is its place plus
  // that start.
  const [left, top, side] = screen.UNSAFE_getByType(Svg).props.viewBox.split(" ").map(Number);
  const dark = new Set(String(screen.UNSAFE_getByType(Path).props.d).match(/\d+ \d+(?=h1v1h-1z)/g));
  const width = SIZE + 60;
  const data = Array.from({ length: width * width }, (_, pixel) => {
    const [x, y] = [(pixel % width) - 30, Math.floor(pixel / width) - 30];
    // With 25 modules on 150 pixels each takes 6: pixel 13 falls in module 2, which the path calls
    // 3.
    const module = (place: number, start: number) => Math.floor((place * side) / SIZE) + start;
    const isDark = dark.has(`${module(x, left)} ${module(y, top)}`);
    const light = isDark && !(isCovered && isUnderMark(x, y)) ? 0 : 255;
    return [light, light, light, 255];
  });
  return decodeQR({ width, height: width, data: new Uint8ClampedArray(data.flat()) });
}

test.each([
  ["a pass", "passVoucher_1_37", undefined],
  ["a payment code under its mark, which hides too much of a smaller one", "6221953485940456357", mark],
  ["a long payment code under its mark", `https://pay.example/${"6220251225000010001".repeat(4)}`, mark],
  ["other than ASCII", "3幢2单元", undefined],
])("a camera reads %s", (_, code, picture) => {
  render(<QrCodeView code={code} size={SIZE} mark={picture} />);
  expect(read(picture !== undefined)).toBe(code);
});

test("a text that no code can hold is told", () => {
  // Even the largest QR code holds fewer than 8000 digits.
  render(<QrCodeView code={"1".repeat(8000)} size={SIZE} />);
  screen.getByText("内容过长，无法生成二维码");
});
