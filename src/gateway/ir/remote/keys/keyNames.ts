/*
 * Builds one map from a key's code to the name it shows. Names are written by constant and joined
 * to the numbers of each code class, while older codes are listed directly and temperature keys
 * are computed. Own codes aren't in it, as their names come from whoever adds the key.
 */
import { AirCode, StbCode, TvCode } from "./keyCodes";

/** By the constants of the codes. Learning looks a key up by these texts, too: they stay as they are. */
const names: Record<string, string> = {
  KEY_POWER: "电源",
  KEY_MUTE: "静音",
  KEY_GUIDE: "导视",
  KEY_1: "1",
  KEY_2: "2",
  KEY_3: "3",
  KEY_4: "4",
  KEY_5: "5",
  KEY_6: "6",
  KEY_7: "7",
  KEY_8: "8",
  KEY_9: "9",
  KEY_0: "0",
  KEY_SELECT: "--/--",
  KEY_TV_AV: "TV/AV",
  KEY_OK: "确定",
  KEY_BACK: "返回",
  KEY_COLUMN_ADD: "音量加",
  KEY_COLUMN_SUB: "音量-",
  KEY_CHANNEL_ADD: "节目加",
  KEY_CHANNEL_SUB: "节目-",
  KEY_UP: "上",
  KEY_DOWN: "下",
  KEY_LEFT: "左",
  KEY_RIGHT: "右",
  KEY_MENU: "菜单",
};

/**
 * The order here has no effect: keys stand in the order of `AirCode`.
 */
const airNames: Record<string, string> = {
  KEY_POWER: "电源",
  KEY_MODE: "模式",
  KEY_WIND_SPEED: "风速",
  KEY_WIND_DIRECTION: "手动风向",
  KEY_AUTO_WIND_DIRECTION: "自动风向",
  KEY_TEMP_ADD: "温度+",
  KEY_TEMP_SUB: "温度-",
};

/** Remotes of an earlier numbering. */
const olderNames: Record<number, string> = {
  310111: "关",
  310117: "回看",
  310125: "退出",
  310127: "设置",
  310128: "喜爱",
  310129: "声道",
  310130: "字幕",
  310131: "待机",
  310132: "自定义1",
  310133: "自定义2",
  310212: "静音",
  310218: "--/--",
  310225: "退出",
  310226: "预约",
  310227: "设置",
  310228: "喜爱",
  310229: "声道",
  310230: "字幕",
  310241: "首页",
  311000: "制冷",
  311001: "抽湿",
  311003: "制热",
  311004: "关",
  311005: "低风",
  311006: "中风",
  311007: "高风",
  311009: "自动摆风",
  311010: "停止摆风",
  311011: "开",
};

/**
 * A constant without an entry gets undefined as its name despite the declared type, and
 * `generateKey` then makes it empty.
 */
const named = (codes: object, byConstant: Record<string, string>): [number, string][] =>
  Object.entries(codes).map(([constant, code]) => [code, byConstant[constant]]);

/** An air conditioner's key for one temperature: "制冷16度" to "制热30度". */
const temperatures = [
  { from: 311016, mode: "制冷" },
  { from: 311116, mode: "制热" },
].flatMap(({ from, mode }) =>
  Array.from({ length: 15 }, (_, step): [number, string] => [from + step, `${mode}${16 + step}度`]),
);

/**
 * `KEY_POWER` must follow the spread to replace the shared name, so a television's key reads "开"
 * and a set-top box's "电源". The temperatures fill 311016 to 311030 and 311116 to 311130, clear of
 * the older codes above.
 */
export const keyNames = new Map<number, string>([
  ...named(TvCode, { ...names, KEY_POWER: "开" }),
  ...named(StbCode, names),
  ...named(AirCode, airNames),
  ...Object.entries(olderNames).map(([code, name]): [number, string] => [Number(code), name]),
  ...temperatures,
]);
