import { simulate } from "../../test/kit";
import { ScreenUtil } from "./ScreenUtil";
import { BaseStyle, THEME } from "./Theme";

test.each([
  {
    phone: { os: "ios", width: 375, height: 667 },
    titleBar: 64,
    statusBar: 20,
    marginTop: 64,
    byProportions: [64, 20, 0],
    parts: [63.5, 42.5, 43],
  },
  {
    phone: { os: "ios", width: 375, height: 812 },
    titleBar: 88,
    statusBar: 44,
    marginTop: 88,
    byProportions: [88, 44, 34],
    parts: [87.5, 42.5, 43],
  },
  {
    // Tall by its proportions alone.
    phone: { os: "ios", width: 390, height: 844 },
    titleBar: 64,
    statusBar: 20,
    marginTop: 64,
    byProportions: [88, 44, 34],
    parts: [63.5, 42.5, 43],
  },
  {
    phone: { os: "android", apiLevel: 20 },
    titleBar: 72,
    statusBar: 24,
    marginTop: 48,
    byProportions: [72, 24, 0],
    parts: [71.5, 46.5, 47],
  },
  {
    phone: { os: "android", apiLevel: 19 },
    titleBar: 48,
    statusBar: 0,
    marginTop: 48,
    byProportions: [48, 0, 0],
    parts: [47.5, 46.5, 47],
  },
] as const)("title bar of $phone", ({ phone, titleBar, statusBar, marginTop, byProportions, parts }) => {
  simulate({ phone });
  expect(ScreenUtil.getStateBarHeight()).toBe(titleBar);
  expect(ScreenUtil.getTopHeight()).toBe(statusBar);
  expect(ScreenUtil.getMarginTopHeight()).toBe(marginTop);
  expect([ScreenUtil.getNavBarHeight(), ScreenUtil.getTopHeight1(), ScreenUtil.getTabBarBottom()]).toEqual(
    byProportions,
  );

  const { outNavBar, navBar, commonSizeStyle } = BaseStyle;
  expect(THEME.space).toMatchObject({ navBarHeight: titleBar - 1, statusBarHeight: statusBar });
  expect([outNavBar.height, navBar.height, commonSizeStyle.height]).toEqual(parts);
});

test("random texts have the form that the platform's servers know", () => {
  simulate({ phone: { os: "android" } });
  expect(ScreenUtil.rndNum(500)).toMatch(/^\d{500}$/);
  expect(ScreenUtil.randomWord(500)).toMatch(/^[0-9a-zA-Z]{500}$/);
  simulate({ phone: { os: "ios" } });
  expect(ScreenUtil.rndNum(500)).toMatch(/^[0-9A-Z]{499}\d$/);
});
