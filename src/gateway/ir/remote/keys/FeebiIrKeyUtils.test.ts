/*
 * Pins what the other modules take for granted: the names and order of the start keys, the choice
 * of a free code, the looks, and the text form of infrared codes. Several helpers go to `map`
 * bare, so they must work without `this`.
 */
import { FeebiIrKey } from "./FeebiIrKey";
import { FeebiIrKeyUtils as utils } from "./FeebiIrKeyUtils";
import { AirCode, CustomCode, StbCode, TvCode } from "./keyCodes";

test("learning finds keys by names that differ from remote to remote", () => {
  const names = (keys: FeebiIrKey[]) => keys.map(({ keyName }) => keyName).join(" ");
  expect(names(utils.generateTvKeys())).toBe(
    "开 静音 1 2 3 4 5 6 7 8 9 --/-- 0 TV/AV 确定 返回 音量加 音量- 节目加 节目- 上 下 左 右 菜单",
  );
  expect(names(utils.generateStbKeys())).toBe(
    "电源 导视 1 2 3 4 5 6 7 8 9 确定 0 返回 音量加 音量- 节目加 节目- 上 下 左 右 菜单",
  );
  expect(names(utils.generateAirKeys())).toBe("电源 温度- 温度+ 模式 风速 自动风向 手动风向");
  expect(names(utils.generateCustomKeys())).toBe("新建按键＋");
  // 311016 begins the cooling run at 16 degrees, and 311130 is 311116 + 14, so 16 + 14 = 30
  // degrees of heating. Own codes have no fixed name.
  expect([311016, 311130, 311004, CustomCode.MIN_CODE].map(utils.getKeyName)).toEqual([
    "制冷16度",
    "制热30度",
    "关",
    undefined,
  ]);
});

test("a new key takes the lowest code that is free", () => {
  const { MIN_CODE, MAX_CODE } = CustomCode;
  const coded = (...codes: number[]) => codes.map(keyCode => new FeebiIrKey({ keyCode }));
  expect(utils.generateCustomKeyCode(utils.generateCustomKeys())).toBe(MIN_CODE);
  expect(utils.generateCustomKeyCode(coded(MIN_CODE, MIN_CODE + 2))).toBe(MIN_CODE + 1);
  const all = Array.from({ length: MAX_CODE - MIN_CODE + 1 }, (_, place) => MIN_CODE + place);
  expect(utils.generateCustomKeyCode(coded(...all))).toBeUndefined();
});

test("keys of each kind have their looks, and own keys the same one", () => {
  const [learned, unlearned] = utils.getKeyBgImg(StbCode.KEY_OK);
  expect(learned).not.toBe(unlearned);
  expect(utils.getKeyBgImg(AirCode.KEY_POWER)).toEqual([undefined, undefined]);
  // -1 lies in neither range of own codes, so it gets this look through `isAddBtn`, and as a text.
  expect(utils.getKeyBgImg("-1")).toEqual(utils.getKeyBgImg(CustomCode.MAX_CODE));
  expect(utils.getKeyBgImg(CustomCode.MAX_CODE + 1)).toEqual([undefined, undefined]);
  expect([TvCode.KEY_9, AirCode.KEY_MODE, 370000, undefined].map(utils.getKeyFontSize)).toEqual([
    30, 12, 16, 14,
  ]);
});

test("codes travel as texts", () => {
  // Just the low byte counts: -1 gives ff, and 300 (0x12c) gives 2c.
  expect(utils.irCodeToString([1, 255, 16, 0, -1, 300, "7x", null])).toBe("01ff1000ff2c0700");
  expect(utils.decodeCodeString("01ff1000")).toEqual([1, 255, 16, 0]);
  // The pairs are "ab", "cz" and "z": one bad digit makes its whole pair 0.
  expect(utils.decodeCodeString("abczz")).toEqual([171, 0, 0]);
  expect(utils.decodeCodeString("abc")).toEqual([171, 12]);
});
