/*
 * Builds the styles for application forms: the description on top, the rows, a submit bar fixed to
 * the bottom and a date picker layer. One inset lines up the left edges of text, rows and
 * separators, and the window's size places the picker.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

/**
 * Shared by the submit bar and the two entries that are nothing but this row, so a change here
 * reaches all three.
 */
const centredRow = { flexDirection: "row", justifyContent: "center", alignItems: "center" } as const;
/**
 * Used by the flag line, the description, the cells, the input and the separator; one changed
 * alone would stand out of line.
 */
const inset = 13.5;

/** Application forms, and the layer that holds a date picker. */
export const ApplyStyle = makeStyles(({ width, height }) => {
  const { focusTextColor, textColor, unEditableTextColor, lineColor } = THEME.colorStyle;
  // Serves as the picker's height and in its `top`, so the two cannot drift apart: in a window 800
  // high it starts at 550 and ends at the lower edge.
  const pickerHeight = 250;
  // The submit bar is positioned absolutely and takes no room from the rows, so content that
  // scrolls behind it needs its own space at the end. In a cell, `flexShrink` makes a long value
  // on the right give way to the title.
  return {
    // What the form is about
    descriptMainContainer: { flexDirection: "column", width, paddingBottom: 12, backgroundColor: "white" },
    flagContainer: { flexDirection: "row", alignItems: "center", paddingVertical: 12, paddingLeft: inset },
    flagView: { width: 2, height: 13, marginRight: 8, backgroundColor: focusTextColor },
    flagText: { fontSize: 16, color: textColor },
    descriptText: { marginHorizontal: inset, fontSize: 12, lineHeight: 18, color: colours.greyDeep },

    // Rows
    cellContainer: {
      flexDirection: "row",
      width,
      height: 45,
      justifyContent: "space-between",
      alignItems: "center",
      paddingHorizontal: inset,
      backgroundColor: "white",
    },
    mainTextStyle: { fontSize: 16, color: textColor },
    rightTitleStyle: {
      flexShrink: 1,
      marginHorizontal: 8,
      fontSize: 16,
      textAlign: "right",
      color: unEditableTextColor,
    },
    inputView: { paddingHorizontal: inset, backgroundColor: "white", fontSize: 16, color: textColor },
    lineStyle: { marginLeft: inset, backgroundColor: lineColor },
    imageOrTextStylr: centredRow,
    childCommitStyle: centredRow,

    // Submit bar, above an iPhone's home indicator
    commitStyle: {
      ...centredRow,
      position: "absolute",
      right: 0,
      bottom: ScreenUtil.getTabbarSafeHeight(),
      left: 0,
      height: 44,
      borderTopWidth: 1,
      borderTopColor: colours.line,
      backgroundColor: "white",
    },

    // Date picker at the foot of the dimmed window
    hintOutContainer: { width, height, backgroundColor: "rgba(0,0,0,0.3)" },
    hintInnerContainer: {
      position: "absolute",
      top: height - pickerHeight,
      left: 0,
      width,
      height: pickerHeight,
      backgroundColor: "white",
    },
  };
});
