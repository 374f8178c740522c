import { device } from "../phone/device";
import { random } from "../phone/random";

const digits = "0123456789";
const upperCase = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";
const lowerCase = upperCase.toLowerCase();

const isIos = (): boolean => device().os === "ios";
const androidStatusBar = (): number => (device().apiLevel > 19 ? device().statusBarHeight : 0);

/** Bar heights by platform and phone shape, and a few texts that screens need. */
export class ScreenUtil {
  static trim(text: string): string {
    return text.trim();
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

  /** A tall iPhone, told by its window's height. */
  static isIphonX(): boolean {
    return isIos() && (device().height === 812 || device().height === 896);
  }

  /** A tall iPhone, told by its window's proportions. */
  static isIphoneX(): boolean {
    const { width, height } = device();
    return isIos() && String(height / width).startsWith("2.16");
  }

  static getTabbarSafeHeight(): number {
    return ScreenUtil.isIphonX() ? 34 : 0;
  }

  static getSafeTopOffset(): number {
    return ScreenUtil.isIphonX() ? 24 : 0;
  }

  static getNavHeight(): number {
    return ScreenUtil.isIphonX() ? 88 : 64;
  }

  /** The status bar's share of a title bar. */
  static getTopHeight(): number {
    return isIos() ? iosStatusBar(ScreenUtil.isIphonX()) : androidStatusBar();
  }

  /** A title bar's height, status bar included. */
  static getStateBarHeight(): number {
    return isIos() ? iosTitleBar(ScreenUtil.isIphonX()) : 48 + androidStatusBar();
  }

  static getMarginTopHeight(): number {
    return isIos() ? iosTitleBar(ScreenUtil.isIphonX()) : 48;
  }

  static getAiotStatusBarOffset(): number {
    return ScreenUtil.getTopHeight();
  }

  /** The smart home's bottom bar. */
  static getAiotNavHeight(): number {
    return ScreenUtil.isIphonX() ? 83 : 49;
  }

  static getAiotStatusBarHeight(): number {
    return isIos() ? iosStatusBar(ScreenUtil.isIphonX()) : device().statusBarHeight;
  }

  static getNavBarHeight(): number {
    return isIos() ? iosTitleBar(ScreenUtil.isIphoneX()) : 48 + androidStatusBar();
  }

  static getTopHeight1(): number {
    return isIos() ? iosStatusBar(ScreenUtil.isIphoneX()) : androidStatusBar();
  }

  static getTabBarBottom(): number {
    return ScreenUtil.isIphoneX() ? 34 : 0;
  }
}

const iosStatusBar = (tall: boolean): number => (tall ? 44 : 20);
const iosTitleBar = (tall: boolean): number => (tall ? 88 : 64);
