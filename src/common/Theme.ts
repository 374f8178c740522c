/*
 * Derives the shared colours, font sizes and measures from the device's width, height and pixel
 * ratio, together with the bar heights of `ScreenUtil`. `BaseStyle` takes its measures from
 * `THEME`, so a change to a spacing token moves the title bars, lines and page bodies together.
 * `navBarHeight` is one point less than the full title bar and still contains the status bar,
 * which styles for the bar's content must subtract.
 */
import { colours } from "./colours";
import { makeStyles, perDevice } from "./perDevice";
import { ScreenUtil } from "./ScreenUtil";

/** The design tokens: palette, type scale, spacing and bar heights. */
export const THEME = perDevice(({ width, height, pixelRatio }) => ({
  colorStyle: {
    mainBg: "white",
    textColor: colours.ink,
    /** The accent green: what is chosen, and what can be done. */
    focusTextColor: colours.green,
    unEditableTextColor: colours.grey,
    lineColor: colours.lineSoft,
    titleBarBgColor: "rgb(255,255,255)",
    irPageColor: colours.ground,
    whileBgPressedColor: colours.pressed,
  },
  fontSizeStyle: {
    smaller: 10,
    small: 12,
    normal: 14,
    large: 16,
    larger: 18,
    largeMore: 20,
    large22: 22,
    large24: 24,
  },
  space: {
    emptyTop: 0.12 * height,
    wWidth: width,
    wHeight: height,
    pageMargin: 15,
    pagePadding: 15,
    lineHeight: 0.5,
    px1: 1 / pixelRatio,
    navBarHeight: ScreenUtil.getStateBarHeight() - 1,
    statusBarHeight: ScreenUtil.getTopHeight(),
  },
}));

/** Title bars, separator lines and page bodies for screens that draw their own. */
export const BaseStyle = makeStyles(() => {
  // Read inside the function, so that the styles are built from the tokens of the device they are
  // made for; the bar heights differ from phone to phone.
  const { colorStyle, fontSizeStyle, space } = THEME;
  // With a title bar of 64 and a status bar of 20, `navBarHeight` is 63: `outNavBar` gets 63.5
  // with 20 of it as padding, and `navBar` 42.5. `hLine` and `h1pxLine` have no width and grow
  // along a row; in a column with room to spare they would grow taller instead. `vLine` and
  // `v1pxLine` need a column for the same reason. The `px1` lines are one physical pixel thick, a
  // third of a point at a pixel ratio of 3.
  return {
    outNavBar: {
      width: space.wWidth,
      height: space.navBarHeight + space.lineHeight,
      flexDirection: "column",
      paddingTop: space.statusBarHeight,
      backgroundColor: colorStyle.titleBarBgColor,
    },
    navBar: {
      width: space.wWidth,
      height: space.navBarHeight - space.lineHeight - space.statusBarHeight,
      flexDirection: "row",
      alignItems: "center",
      backgroundColor: colorStyle.titleBarBgColor,
    },
    navBarLeftImg: { width: 20, height: 20 },
    navBarLeftText: { fontSize: fontSizeStyle.large, color: colorStyle.focusTextColor },
    navBarLeftItem: { paddingHorizontal: space.pagePadding },
    navBarRightImg: {},
    navBarRightText: { fontSize: fontSizeStyle.large, color: colorStyle.focusTextColor },
    navBarRightItem: { paddingHorizontal: space.pagePadding },
    navBarTitle: {
      fontSize: fontSizeStyle.larger,
      fontWeight: "bold",
      color: colorStyle.textColor,
      alignSelf: "center",
    },
    commonSizeStyle: { height: space.navBarHeight - space.statusBarHeight, justifyContent: "center" },
    hLine: { flexGrow: 1, height: space.lineHeight, backgroundColor: colorStyle.lineColor },
    h1pxLine: { flexGrow: 1, height: space.px1, backgroundColor: colorStyle.lineColor },
    hFullScreenLine: { width: space.wWidth, height: space.lineHeight, backgroundColor: colorStyle.lineColor },
    h1pxFullScreenLine: { width: space.wWidth, height: space.px1, backgroundColor: colorStyle.lineColor },
    vLine: { flexGrow: 1, width: space.lineHeight, backgroundColor: colorStyle.lineColor },
    v1pxLine: { flexGrow: 1, width: space.px1, backgroundColor: colorStyle.lineColor },
    container: { flex: 1, flexDirection: "column", backgroundColor: colorStyle.irPageColor },
    conentViewSize: { width: space.wWidth, height: space.wHeight - space.navBarHeight + space.lineHeight },
    center: { justifyContent: "center", alignItems: "center" },
    loadFailText: { color: colorStyle.unEditableTextColor, fontSize: 16 },
  };
});
