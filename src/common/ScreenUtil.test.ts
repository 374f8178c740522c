/*
 * Checks the bar heights of `ScreenUtil` and the sizes that `THEME` and `BaseStyle` derive from
 * them, first for a table of simulated phones, then for a window whose real measures arrive later.
 * `simulate` has to come before the reads in each test, because the results depend on the current
 * device. The last test checks the length and alphabet of the random texts on both platforms.
 */
import { simulate } from "../../test/kit";
import { device, followWindow, learnWindow } from "../phone/device";
import { ScreenUtil } from "./ScreenUtil";
import { BaseStyle, THEME } from "./Theme";

// `parts` holds the heights of `outNavBar`, `navBar` and `commonSizeStyle`. On the first phone the
// title bar is 44 + 20 = 64 and `navBarHeight` 63, which gives 63 + 0.5, 63 - 0.5 - 20 and 63 -
// 20. API levels 19 and 20 stand on either side of the step in `getTopHeight`.
test.each([
  {
    phone: { os: "ios", width: 375, height: 667 },
    titleBar: 64,
    statusBar: 20,
    bottom: 0,
    parts: [63.5, 42.5, 43],
  },
  {
    phone: { os: "ios", width: 375, height: 812 },
    titleBar: 88,
    statusBar: 44,
    bottom: 34,
    parts: [87.5, 42.5, 43],
  },
  {
    phone: { os: "ios", width: 390, height: 844 },
    titleBar: 91,
    statusBar: 47,
    bottom: 34,
    parts: [90.5, 42.5, 43],
  },
  {
    phone: { os: "ios", width: 393, height: 852 },
    titleBar: 103,
    statusBar: 59,
    bottom: 34,
    parts: [102.5, 42.5, 43],
  },
  { phone: { os: "android", apiLevel: 20 }, titleBar: 72, statusBar: 24, bottom: 0, parts: [71.5, 46.5, 47] },
  { phone: { os: "android", apiLevel: 35 }, titleBar: 72, statusBar: 24, bottom: 0, parts: [71.5, 46.5, 47] },
  { phone: { os: "android", apiLevel: 19 }, titleBar: 48, statusBar: 0, bottom: 0, parts: [47.5, 46.5, 47] },
] as const)("title bar of $phone", ({ phone, titleBar, statusBar, bottom, parts }) => {
  simulate({ phone });
  expect(ScreenUtil.getStateBarHeight()).toBe(titleBar);
  expect(ScreenUtil.getTopHeight()).toBe(statusBar);
  // On Android this height leaves the status bar out, so it stays 48 at every API level.
  expect(ScreenUtil.getMarginTopHeight()).toBe(phone.os === "ios" ? titleBar : 48);
  expect(ScreenUtil.getTabBarBottom()).toBe(bottom);

  const { outNavBar, navBar, commonSizeStyle } = BaseStyle;
  expect(THEME.space).toMatchObject({ navBarHeight: titleBar - 1, statusBarHeight: statusBar });
  expect([outNavBar.height, navBar.height, commonSizeStyle.height]).toEqual(parts);
});

test("a window's edges are learnt from the views that reach them", () => {
  simulate({ phone: { os: "android", width: 360, height: 640 } });
  const window = { y: 0, width: 412, height: 915 };
  learnWindow({ frame: window, insets: { top: 30, bottom: 48 } });
  // The learnt window replaces the simulated 360 by 640: 48 + 30 = 78 for the title bar, and 915 -
  // 48 = 867 for the height above the system's buttons.
  expect([ScreenUtil.getStateBarHeight(), THEME.space.wWidth, THEME.space.wHeight]).toEqual([78, 412, 867]);
  // The host has drawn a title bar above this one.
  learnWindow({ frame: { y: 74, width: 412, height: 841 }, insets: { top: 0, bottom: 48 } });
  // This view starts at 74 but still ends at 74 + 841 = 915, so the height stays. Its top inset of
  // 0 must not wipe out the 30 learnt before.
  expect([ScreenUtil.getStateBarHeight(), THEME.space.wHeight]).toEqual([78, 867]);

  // It gets the whole window when a keyboard has gone, and gives nothing away to the next one.
  followWindow({ frame: { ...window, height: 615 }, insets: { top: 30, bottom: 0 } });
  expect(THEME.space.wHeight).toBe(867);
  followWindow({ frame: { ...window, height: 960 }, insets: { top: 30, bottom: 24 } });
  // Here the window has really grown, and its bottom inset has changed with it: 960 - 24 = 936.
  expect([THEME.space.wHeight, device().bottomBarHeight]).toEqual([936, 24]);

  // An iPhone counts the host's tab bar, too.
  simulate({ phone: { os: "ios", width: 375, height: 667 } });
  learnWindow({ frame: { y: 0, width: 393, height: 852 }, insets: { top: 59, bottom: 83 } });
  // The title bar is 44 + 59 = 103. Of the bottom inset of 83 only 34 may remain, 49 less.
  expect([ScreenUtil.getStateBarHeight(), ScreenUtil.getTabBarBottom()]).toEqual([103, 34]);
});

test("random texts have the form that the platform's servers know", () => {
  simulate({ phone: { os: "android" } });
  // An index beyond the alphabet would join as an empty text and make the result shorter, so the
  // exact length matters as much as the characters.
  expect(ScreenUtil.rndNum(500)).toMatch(/^\d{500}$/);
  expect(ScreenUtil.randomWord(500)).toMatch(/^[0-9a-zA-Z]{500}$/);
  simulate({ phone: { os: "ios" } });
  // On iOS the last character is drawn apart from the others and is a digit.
  expect(ScreenUtil.rndNum(500)).toMatch(/^[0-9A-Z]{499}\d$/);
});
