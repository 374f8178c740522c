/*
 * Builds the title bars' styles from the device's width and the bar heights of `ScreenUtil`. The
 * bar reaches up behind the status bar, and its content is kept below that.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";

/** The named styles of the title bars. A bar may replace entries by name, see `customStyles`. */
export const CommonBase = makeStyles(({ width }) => {
  const full = ScreenUtil.getStateBarHeight();
  const top = ScreenUtil.getTopHeight();
  // The height left for content: with a title bar of 64 and a status bar of 20 it is 64 - 1 - 20 =
  // 43.
  const item = full - 1 - top;
  // The side views are positioned absolutely, so their widths don't push the title off centre. The
  // bar's `paddingTop` doesn't move them, which is why each sets `top` itself.
  return {
    outerBarStyle: { flexDirection: "column", width, height: full, backgroundColor: "white" },
    NavBarStytle: {
      flexDirection: "row",
      width,
      height: full - 1,
      justifyContent: "center",
      alignItems: "center",
      paddingTop: top,
    },
    leftViewStytle: {
      position: "absolute",
      left: 0,
      top,
      height: item,
      justifyContent: "center",
      alignItems: "center",
      paddingLeft: 12,
    },
    middleTextViewStyle: { height: item, justifyContent: "center", alignItems: "center" },
    rightViewStytle: {
      position: "absolute",
      right: 0,
      top,
      height: item,
      justifyContent: "center",
      alignItems: "center",
      paddingRight: 14,
    },
    navRightViewStyle: { position: "absolute", right: 0, flexDirection: "row", top, height: item },
    navRightViewStyle1: { height: item, justifyContent: "center", alignItems: "center", paddingRight: 14 },
    navRightViewStyle2: {
      flexDirection: "row",
      height: item,
      justifyContent: "center",
      alignItems: "center",
      paddingRight: 14,
    },
    NavLeftImageStyle: { width: 20, height: 20 },
    NavRightImageStyle: { width: 20, height: 20 },
    bottomLineStyle: { width, height: 0.5, backgroundColor: colours.line },
  };
});

/**
 * Taken from the value, so the type follows when a style is added or renamed.
 */
export type NavBarStyles = typeof CommonBase;
