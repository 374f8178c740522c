/*
 * Turns key codes into start keys, names and looks, and finds free codes for own keys. It keeps no
 * state: names come from `keyNames`, looks from `keyFaces`, and own codes are recognised by their
 * ranges. Lookups pass a code through `Number`, so 8203 and "8203" mean the same key. The methods
 * name the class instead of `this`, which lets callers pass them on as plain functions.
 */
import { ID } from "../../../../host/GatewayKitConstants";
import { decodeCodeString, irCodeToString } from "./codeText";
import { FeebiIrKey } from "./FeebiIrKey";
import { AirCode, CustomCode, StbCode, TvCode } from "./keyCodes";
import { keyFaces, ownKey } from "./keyFaces";
import { keyNames } from "./keyNames";
import type { KeyLook } from "./keyPictures";

const ADD_CODE = Number(ID.ADD);

/** Own keys of an earlier numbering. */
const OLDER_OWN_KEYS = { first: 370000, last: 379999 };

/** Some servers send codes as texts. */
type Code = number | string | null | undefined;
type Keys = readonly FeebiIrKey[] | null;

const none: KeyLook = [undefined, undefined];
const isBetween = (value: number, first: number, last: number): boolean => value >= first && value <= last;

/**
 * Static fields come out in the order of their declaration, which thus becomes the order of the
 * keys. Any further static field in a code class would turn into a key as well.
 */
const keysOf = (codes: object): FeebiIrKey[] => Object.values(codes).map(FeebiIrKeyUtils.generateKey);

/** The keys that remotes start with, and what is known of a key by its code. */
export class FeebiIrKeyUtils {
  static generateTvKeys = (): FeebiIrKey[] => keysOf(TvCode);
  static generateStbKeys = (): FeebiIrKey[] => keysOf(StbCode);
  static generateAirKeys = (): FeebiIrKey[] => keysOf(AirCode);
  static generateCustomKeys = (): FeebiIrKey[] => [FeebiIrKeyUtils.getAddBtnKeys()];
  /** The tile that adds a key. */
  static getAddBtnKeys = (): FeebiIrKey => FeebiIrKeyUtils.generateKey(ADD_CODE);

  static generateKey(this: void, code: number): FeebiIrKey {
    // A code without a name, such as 0xfb000, gives a key with an empty one.
    return new FeebiIrKey({ keyCode: code, keyName: FeebiIrKeyUtils.getKeyName(code) ?? "" });
  }

  static getKey(keys: Keys | undefined, code: Code): FeebiIrKey | undefined {
    // `Number(null)` is 0, so without this check a missing code could match a key with code 0.
    if (code === undefined || code === null) return undefined;
    return keys?.find(({ keyCode }) => keyCode !== undefined && keyCode === Number(code));
  }

  static getKeyName(code: Code): string | undefined {
    return FeebiIrKeyUtils.isAddBtn(code) ? "新建按键＋" : keyNames.get(Number(code));
  }

  static getKeyImg(code: Code): KeyLook {
    return keyFaces.get(Number(code))?.icon ?? none;
  }

  static getKeyBgImg(code: Code): KeyLook {
    return FeebiIrKeyUtils.faceOf(code)?.ground ?? none;
  }

  static getKeyFontSize(code: Code): number {
    return FeebiIrKeyUtils.faceOf(code)?.fontSize ?? 14;
  }

  private static faceOf(code: Code) {
    // A listed face comes first; the ranges of own codes are tried just for codes that have none.
    return keyFaces.get(Number(code)) ?? (FeebiIrKeyUtils.isCustomKey(code) ? ownKey : undefined);
  }

  static hasIrCode(key?: FeebiIrKey | null): boolean {
    return Boolean(key?.codeValue);
  }

  /** A key that a resident has made, or the tile for making one. */
  static isCustomKey(code: Code): boolean {
    // NaN fails all the comparisons below, so a missing code is in no range.
    const value = Number(code ?? Number.NaN);
    return (
      FeebiIrKeyUtils.isAddBtn(code) ||
      isBetween(value, OLDER_OWN_KEYS.first, OLDER_OWN_KEYS.last) ||
      isBetween(value, CustomCode.MIN_CODE, CustomCode.MAX_CODE)
    );
  }

  static isAddBtn(code: Code): boolean {
    return Number(code ?? Number.NaN) === ADD_CODE;
  }

  /** The lowest code that no key has; nothing when there is none left. */
  static generateCustomKeyCode(keys?: Keys): number | undefined {
    // Without keys the set is empty and the first code is free. Gaps are filled: with 0xfb000 and
    // 0xfb002 taken, the answer is 0xfb001.
    const taken = new Set(keys?.map(({ keyCode }) => keyCode));
    for (let code = CustomCode.MIN_CODE; code <= CustomCode.MAX_CODE; code += 1)
      if (!taken.has(code)) return code;
    return undefined;
  }

  static irCodeToString = irCodeToString;
  static decodeCodeString = decodeCodeString;
}
