/*
 * Builds the style sheet for the remote control panels from the window's width and height. Shared
 * pieces (`row`, `centred`, `key`, `numberPad`) are spread into the entries, and what an entry
 * lists after the spread overrides the piece. Sizes that must fill a row are worked out from the
 * width, so they hold on any window, while icons keep fixed sizes.
 */
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

/**
 * `as const` keeps "row" and "center" as literal types; widened to string they would not fit the
 * style types after a spread.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const centred = { justifyContent: "center", alignItems: "center" } as const;
/**
 * Colours the tab, the strips beside it and the borders between number keys, so that these look
 * like one surface.
 */
const padGrey = "rgb(247, 248, 249)";

/** A white key on the white page. */
const key = {
  ...centred,
  height: 46,
  borderRadius: 5,
  backgroundColor: "white",
  boxShadow: "0 1px 4px rgba(0,0,0,0.15)",
} as const;

/** The remote panels of televisions, fans and air conditioners, and the thermostat. */
export const AIoTIRControlStyle = makeStyles(({ width, height }) => {
  // Taken from the theme inside the function, so they are read when the styles are made.
  const { focusTextColor, textColor, unEditableTextColor } = THEME.colorStyle;

  // The number pad stands at the foot of a page under a title bar. Closed, it shows its handle alone.
  const padHeight = 216;
  // The strips beside the tab depend on this: their top margin of 25 and height of 17 add up to
  // 42, which brings their lower edge level with the tab's.
  const handleHeight = 42;
  // With a height of 800 and a state bar of 24 the closed pad starts at 734. The open one starts
  // 216 + 5 higher, at 513.
  const closedTop = height - ScreenUtil.getStateBarHeight() - handleHeight;
  // Both positions share this and differ in `top` alone. The height of 216 is four rows of keys,
  // each 54 high.
  const numberPad = { position: "absolute", left: 0, width, height: padHeight } as const;
  // The strips share what the tab leaves: at a width of 375 they get (375 - 145) / 2 = 115 each,
  // and 115 + 145 + 115 fills the row.
  const tabWidth = 145;

  // Worked at a width of 375: a fan key is (375 - 60) / 3 = 105 wide, and three of them in a row
  // of 355 leave two gaps of 20. A round button has margins of (375 - 220) / 8 = 19.375, so it
  // takes 93.75 and four make 375. A direction key is a third of the 160 pad, so three fit side by
  // side.
  return {
    mainContainer: { flexGrow: 1, alignItems: "center", backgroundColor: "white" },

    // Television: direction pad and volume
    tvIcon: { width: 184, height: 127, marginTop: 30 },
    tvDirectionBg: { alignItems: "center", width: 160, height: 160, marginTop: 50 },
    tvDirection: { ...centred, width: 160 / 3, height: 160 / 3 },
    tvLandscapeDirection: { ...row, width: 160, height: 160 / 3, justifyContent: "space-between" },
    tvDirectionImage: { width: 20, height: 20 },
    tvDirectionText: { fontSize: 12, color: unEditableTextColor },
    tvVoiceBg: { ...row, width: 280, height: 50, justifyContent: "space-between", marginTop: 30 },
    tvVoiceItem: { ...key, width: 110 },
    tvVoice: { width: 25, height: 25 },

    // Television: number pad, closed and open
    tvNumberPad: { ...numberPad, top: closedTop },
    tvNumberPadTop: { ...numberPad, top: closedTop - padHeight - 5 },
    tvNumberPadTopBg: { flexDirection: "row", width, height: handleHeight },
    tvNumberPadTopBgSub: {
      ...row,
      width: tabWidth,
      height: handleHeight,
      justifyContent: "center",
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: padGrey,
    },
    tvNumberPadTopBgColor: {
      width: (width - tabWidth) / 2,
      height: 17,
      marginTop: 25,
      backgroundColor: padGrey,
    },
    padTextBg: {
      ...centred,
      width: width / 3,
      height: 54,
      borderRightWidth: 2,
      borderBottomWidth: 2,
      borderColor: padGrey,
      backgroundColor: "white",
    },
    padText: {
      width: width / 3 - 4,
      height: 50,
      fontSize: 28,
      lineHeight: 54,
      textAlign: "center",
      color: textColor,
    },

    // Fan: three keys to a row
    fanIcon: { width: 112, height: 173, marginTop: 30 },
    fanBg: {
      ...row,
      alignSelf: "stretch",
      height: 50,
      justifyContent: "space-between",
      marginTop: 80,
      marginHorizontal: 10,
    },
    fan: { ...key, width: (width - 60) / 3 },
    fanText: { fontSize: 16, color: textColor },

    // Air conditioner and thermostat
    airIcon: { width: 227, height: 72, marginTop: 30 },
    airTempBg: { ...row, height: 100, marginTop: 70 },
    airTempDown: { width: 25, height: 25 },
    airTempTextBg: { flexDirection: "row", alignItems: "baseline", marginHorizontal: 30 },
    airTempText: { fontSize: 60, color: focusTextColor },
    airTempTextSmall: { fontSize: 30, color: focusTextColor },
    airBg: { flexDirection: "row", marginTop: 70 },

    // Round buttons with a caption: four fill a row
    airModeBg: { alignItems: "center", width: 55, marginHorizontal: (width - 4 * 55) / 8 },
    airModeIcon: { width: 55, height: 55 },
    airModeText: { marginTop: 5, fontSize: 14, color: unEditableTextColor },
  };
});
