/*
 * Builds one map from a key's code to its icon, ground and text size. The faces of current keys
 * are written by constant name, and `facesByCode` joins them to the numbers in the code classes,
 * so televisions and set-top boxes share a table although their codes differ. Older codes are
 * listed by number. `FeebiIrKeyUtils` reads the map and fills in whatever a face leaves out.
 */
import { AirCode, StbCode, TvCode } from "./keyCodes";
import { grounds, icons, type KeyLook } from "./keyPictures";

interface KeyFace {
  /** Keys without an icon show their name. */
  icon?: KeyLook;
  ground?: KeyLook;
  /**
   * Left out, it means 14, which `getKeyFontSize` supplies.
   */
  fontSize?: number;
}

const { plain, steps, pad, own, temperature } = grounds;
const digit: KeyFace = { ground: plain, fontSize: 30 };
const small: KeyFace = { ground: plain, fontSize: 12 };

/** By the constants of the codes: televisions and set-top boxes look alike. */
const faces: Record<string, KeyFace> = {
  KEY_POWER: { icon: icons.open, ground: plain },
  KEY_MUTE: { icon: icons.mute, ground: plain },
  KEY_GUIDE: { ground: plain },
  KEY_SELECT: small,
  KEY_TV_AV: small,
  KEY_OK: { ground: plain },
  KEY_BACK: { ground: plain },
  KEY_COLUMN_ADD: { icon: icons.add, ground: steps },
  KEY_COLUMN_SUB: { icon: icons.sub, ground: steps },
  KEY_CHANNEL_ADD: { icon: icons.add, ground: steps },
  KEY_CHANNEL_SUB: { icon: icons.sub, ground: steps },
  KEY_UP: { icon: icons.up, ground: pad },
  KEY_DOWN: { icon: icons.down, ground: pad },
  KEY_LEFT: { icon: icons.left, ground: pad },
  KEY_RIGHT: { icon: icons.right, ground: pad },
  KEY_MENU: { ground: pad },
};

/**
 * A table of its own, since `KEY_POWER` looks different here. That key has no ground, so
 * `getKeyBgImg` gives two undefined pictures for it.
 */
const airFaces: Record<string, KeyFace> = {
  KEY_POWER: { icon: icons.airPower, fontSize: 12 },
  KEY_TEMP_ADD: { icon: icons.warmer, ground: temperature, fontSize: 12 },
  KEY_TEMP_SUB: { icon: icons.cooler, ground: own, fontSize: 12 },
  KEY_MODE: { icon: icons.airMode, ...small },
  KEY_WIND_SPEED: { icon: icons.airSpeed, ...small },
  KEY_AUTO_WIND_DIRECTION: { icon: icons.airSwing, ...small },
  KEY_WIND_DIRECTION: { icon: icons.airDirection, ...small },
};

/**
 * These have a ground but no icon, and the default text size. 310200 to 310210 get the same face
 * below.
 */
const PLAIN_OLDER_KEYS = [310117, 310125, 310127, 310128, 310129, 310130, 310131, 310132, 310133, 310219];

/** Remotes of an earlier numbering. */
const olderFaces: Record<number, KeyFace> = {
  ...Object.fromEntries(PLAIN_OLDER_KEYS.map(code => [code, { ground: plain }])),
  ...Object.fromEntries(Array.from({ length: 11 }, (_, place) => [310200 + place, { ground: plain }])),
  310212: { icon: icons.mute, ground: plain },
  310217: { icon: icons.back, ground: plain },
  310218: small,
  310220: { icon: icons.up, ground: pad },
  310221: { icon: icons.down, ground: pad },
  310222: { icon: icons.left, ground: pad },
  310223: { icon: icons.right, ground: pad },
  310224: { ground: pad },
  310226: { icon: icons.lookBack, ground: plain },
  310241: { icon: icons.home, ground: plain },
  311000: { icon: icons.cold, ...small },
  311001: { icon: icons.wet, ...small },
  311003: { icon: icons.hot, ...small },
  311004: { icon: icons.close, ...small },
  311005: { icon: icons.lowWind, ...small },
  311006: { icon: icons.midWind, ...small },
  311007: { icon: icons.highWind, ...small },
  311009: { icon: icons.autoSwing, ...small },
  311010: { icon: icons.stopSwing, ...small },
  311011: { icon: icons.open, ...small },
};

/**
 * The pattern takes one digit after `KEY_`, so `KEY_7` gets the digit face and `KEY_OK` goes to
 * the table. A constant renamed without its table entry ends up with no face, and the types don't
 * notice.
 */
const facesByCode = (codes: object, byConstant: Record<string, KeyFace>): [number, KeyFace][] =>
  Object.entries(codes).map(([constant, code]) => [
    code,
    /^KEY_\d$/.test(constant) ? digit : byConstant[constant],
  ]);

/**
 * Stands outside the map because own codes are whole ranges: `faceOf` falls back to it.
 */
export const ownKey: KeyFace = { ground: own, fontSize: 16 };

/**
 * Object keys come back as texts, and a `Map` doesn't find 310212 under "310212", hence the
 * `Number` for older codes.
 */
export const keyFaces = new Map<number, KeyFace>([
  ...facesByCode(TvCode, faces),
  ...facesByCode(StbCode, faces),
  ...facesByCode(AirCode, airFaces),
  ...Object.entries(olderFaces).map(([code, face]): [number, KeyFace] => [Number(code), face]),
]);
