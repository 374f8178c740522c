/*
 * Gives the name and look of a key by its order, and lists the orders that each kind of remote
 * starts with. The first four digits of an order choose a table of faces and the last two choose
 * the face in it. VezavaIrKeyUtils reads the faces through faceOf and turns the lists in keySets
 * into keys, so an order added to a list also needs a face here, or its key has no name.
 */
import { grounds, icons, type KeyLook } from "../remote/keys/keyPictures";

interface KeyFace {
  name: string;
  /** Keys without an icon show their name. */
  icon?: KeyLook;
  /**
   * Without a ground or a fontSize, VezavaIrKeyUtils falls back to no picture and to size 14.
   */
  ground?: KeyLook;
  fontSize?: number;
}

/** By the last two digits of the order. */
type Faces = Record<string, KeyFace>;

const { plain, steps, pad } = grounds;
/**
 * Keeps the leading zero: 7 becomes "07". A plain 7 would never match the two digits cut from an
 * order.
 */
const twoDigits = (value: number): string => String(value).padStart(2, "0");

/**
 * The faces that televisions and set-top boxes have in common. Both tables spread this first, so
 * an entry of their own with the same number would win.
 */
const shared: Faces = {
  ...Object.fromEntries(
    Array.from({ length: 10 }, (_, digit) => [
      twoDigits(digit),
      { name: String(digit), ground: plain, fontSize: 30 },
    ]),
  ),
  12: { name: "静音", icon: icons.mute, ground: plain },
  18: { name: "--/--", ground: plain, fontSize: 12 },
  19: { name: "菜单", ground: plain },
  20: { name: "上", icon: icons.up, ground: pad },
  21: { name: "下", icon: icons.down, ground: pad },
  22: { name: "左", icon: icons.left, ground: pad },
  23: { name: "右", icon: icons.right, ground: pad },
  24: { name: "确定", ground: pad },
};

const television: Faces = {
  ...shared,
  10: { name: "开", icon: icons.open, ground: plain },
  11: { name: "关", icon: icons.open, ground: plain },
  13: { name: "音量+", icon: icons.add, ground: steps },
  14: { name: "音量-", icon: icons.sub, ground: steps },
  15: { name: "节目+", icon: icons.add, ground: steps },
  16: { name: "节目-", icon: icons.sub, ground: steps },
  17: { name: "回看", ground: plain },
  25: { name: "退出", ground: plain },
  26: { name: "TV/AV", ground: plain, fontSize: 12 },
  27: { name: "设置", ground: plain },
  28: { name: "喜爱", ground: plain },
  29: { name: "声道", ground: plain },
  30: { name: "字幕", ground: plain },
  31: { name: "待机", ground: plain },
  32: { name: "自定义1", ground: plain },
  33: { name: "自定义2", ground: plain },
};

/**
 * The keys with nothing but a name are not among those in keySets.stb.
 */
const settopBox: Faces = {
  ...shared,
  10: { name: "电源", icon: icons.open, ground: plain },
  11: { name: "待机" },
  13: { name: "音量+" },
  14: { name: "音量-" },
  15: { name: "节目+" },
  16: { name: "节目-" },
  17: { name: "返回", icon: icons.back, ground: plain },
  25: { name: "退出" },
  26: { name: "预约", icon: icons.lookBack, ground: plain },
  27: { name: "设置" },
  28: { name: "喜爱" },
  29: { name: "声道" },
  30: { name: "字幕" },
  41: { name: "首页", icon: icons.home, ground: plain },
};

const small = { ground: plain, fontSize: 12 };

/**
 * Numbers below 10 are written as text, because a numeric key would lose its zero and not be
 * found. The numbers 16 to 30 are left to the temperatures that are merged in for 3110.
 */
const airConditioner: Faces = {
  "00": { name: "制冷", icon: icons.cold, ...small },
  "01": { name: "抽湿", icon: icons.wet, ...small },
  "03": { name: "制热", icon: icons.hot, ...small },
  "04": { name: "关", icon: icons.close, ...small },
  "05": { name: "低风", icon: icons.lowWind, ...small },
  "06": { name: "中风", icon: icons.midWind, ...small },
  "07": { name: "高风", icon: icons.highWind, ...small },
  "09": { name: "自动摆风", icon: icons.autoSwing, ...small },
  10: { name: "停止摆风", icon: icons.stopSwing, ...small },
  11: { name: "开", icon: icons.open, ...small },
};

/** One key for each temperature. */
const degrees = (mode: string): Faces =>
  Object.fromEntries(Array.from({ length: 15 }, (_, step) => [16 + step, { name: `${mode}${16 + step}度` }]));

/** By the first four digits. */
const remotes: Record<string, Faces> = {
  3101: television,
  3102: settopBox,
  3110: { ...airConditioner, ...degrees("制冷") },
  3111: degrees("制热"),
};

/**
 * "311025" is cut into "3110" and "25", which gives 制冷25度. An empty, short or unknown order, such
 * as "-1", finds no table or no face and gives undefined.
 */
export const faceOf = (order = ""): KeyFace | undefined => remotes[order.slice(0, 4)]?.[order.slice(4)];

/**
 * Both ends are included: 311016 to 311030 gives 15 orders.
 */
const between = (first: number, last: number): string[] =>
  Array.from({ length: last - first + 1 }, (_, step) => String(first + step));

/** The keys that a remote starts with, in their places. */
export const keySets = {
  tv: [
    ...["310112", "310110", ...between(310101, 310109), "310118", "310100", "310126", "310113", "310114"],
    ...["310122", "310120", "310124", "310121", "310123", "310115", "310116"],
  ],
  stb: [
    ...["310212", "310210", ...between(310201, 310209), "310218", "310200", "310226", "310241"],
    ...["310222", "310220", "310224", "310221", "310223", "310217"],
  ],
  air: [
    ...["311011", "311004", ...between(311016, 311030), ...between(311116, 311130)],
    ...["311000", "311003", "311001", "311009", "311005", "311006", "311007", "311010"],
  ],
};
