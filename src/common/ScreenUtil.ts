import { device } from "../phone/device";
import { random } from "../phone/random";

const digits = "0123456789";
const upperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
const lowerCase = upperCase.toLowerCase();

const isIos = (): boolean => device().os === "ios";
/** What iPhones had before they had a home bar. */
const CLASSIC_STATUS_BAR = 20;

/** Bar heights by platform and phone, and a few texts that screens need. */
export class ScreenUtil {
  /** What came without a text has an empty one. */
  static trim(text: string | undefined): string {
    return text?.trim() ?? "";
  }

  /** A random text of `n` characters; each platform has its own form, and servers know both. */
  static rndNum(n: number): string {
    const digit = () => digits[Math.floor(10 * random())];
    if (!isIos()) return Array.from({ length: n }, digit).join("");
    const letters = Array.from({ length: n - 1 }, () => (digits + upperCase)[Math.ceil(35 * random())]);
    return letters.join("") + digit();
  }

  static randomWord(n: number): string {
    const alphabet = digits + lowerCase + upperCase;
    return Array.from({ length: n }, () => alphabet[Math.round(61 * random())]).join("");
  }

  /** A tall iPhone, told by its home bar. */
  static isIphonX(): boolean {
    return isIos() && device().bottomBarHeight > 0;
  }

  static isIphoneX(): boolean {
    return ScreenUtil.isIphonX();
  }

  /** What a screen leaves free at its bottom. On Android it ends above the system's buttons. */
  static getTabbarSafeHeight(): number {
    return isIos() ? device().bottomBarHeight : 0;
  }

  /** What a notch or an island takes beyond the status bar of old. */
  static getSafeTopOffset(): number {
    return ScreenUtil.isIphonX() ? device().statusBarHeight - CLASSIC_STATUS_BAR : 0;
  }

  static getNavHeight(): number {
    return 64 + ScreenUtil.getSafeTopOffset();
  }

  /** The status bar's share of a title bar. Up to API level 19 an Android window begins below it. */
  static getTopHeight(): number {
    return isIos() || device().apiLevel > 19 ? device().statusBarHeight : 0;
  }

  /** A title bar's height, status bar included. */
  static getStateBarHeight(): number {
    return (isIos() ? 44 : 48) + ScreenUtil.getTopHeight();
  }

  static getMarginTopHeight(): number {
    return isIos() ? ScreenUtil.getStateBarHeight() : 48;
  }

  static getAiotStatusBarOffset(): number {
    return ScreenUtil.getTopHeight();
  }

  /** The smart home's bottom bar. */
  static getAiotNavHeight(): number {
    return 49 + ScreenUtil.getTabbarSafeHeight();
  }

  static getAiotStatusBarHeight(): number {
    return device().statusBarHeight;
  }

  static getNavBarHeight(): number {
    return ScreenUtil.getStateBarHeight();
  }

  static getTopHeight1(): number {
    return ScreenUtil.getTopHeight();
  }

  static getTabBarBottom(): number {
    return ScreenUtil.getTabbarSafeHeight();
  }
}
