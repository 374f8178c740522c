/*
 * Holds the instructions for waking a keypad as pieces in reading order: plain strings, and
 * between them the keys to press, which `key` turns green.
 */
import { colours } from "../../common/colours";
import type { Coloured } from "../../common/views/DocumentView";

const key = (text: string): Coloured => ({ text, colour: colours.green });

/** How a lock's keypad is woken, by the brand's `type`. */
export const wakingSteps: Record<number, readonly (string | Coloured)[]> = {
  1: ["请在门锁界面上唤醒键盘，先按", key("6"), "再按", key("#"), "号键，听到一个成功音提示;"],
  2: ["请在门锁界面上唤醒键盘"],
  3: ["请在门锁界面上唤醒键盘，先按", key("1"), "再按", key("#"), "号键，听到提示音;"],
  4: ["请在门锁界面上唤醒键盘，按", key("#"), "号键"],
  5: ["请轻触门锁上的键盘，输入", key("8#"), "完成门锁的唤醒"],
};
