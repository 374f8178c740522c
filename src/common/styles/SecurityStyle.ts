/*
 * Builds the styles for a binding form with its waiting view and for alarm cards, taking the
 * window width from the factory's argument and the main colours from the theme. Only the alarm
 * part depends on the width; the form stretches between its margins.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";

const lightGrey = "rgb(159,159,159)";

/** Binding a security gateway, and the cards of its alarm messages. */
export const SecurityStyle = makeStyles(({ width }) => {
  // Read inside the factory, so the colours are those the theme holds when the styles are built.
  const { focusTextColor, textColor, lineColor } = THEME.colorStyle;
  // A card and its two margins of 15 fill the window: at 360 wide, 330 + 15 + 15. The title row
  // repeats the card's width and keeps its padding inside it, so the two widths must change
  // together.
  return {
    containerMain: { flex: 1, flexDirection: "column", alignItems: "stretch", backgroundColor: "white" },
    hintText: { fontSize: 16, textAlign: "center", color: lightGrey },

    // Binding form and its waiting view
    inputView: {
      flexDirection: "row",
      height: 44,
      alignItems: "center",
      marginTop: 15,
      marginHorizontal: 15,
      borderWidth: 0.5,
      borderColor: "rgb(215,215,215)",
      borderRadius: 5,
    },
    mainMsg: { fontSize: 18, textAlign: "center", color: textColor },
    horizontalContainer: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
    smallCircle: { width: 6, height: 6, marginHorizontal: 5, borderRadius: 3 },
    defaultBtn: {
      padding: 10,
      borderRadius: 5,
      overflow: "hidden",
      backgroundColor: focusTextColor,
      fontSize: 18,
      textAlign: "center",
      color: "white",
    },

    // Alarm message: the time over a card with a title, a line and the text
    content: { width, alignItems: "center" },
    timeTitle: { marginTop: 15, fontSize: 16, color: lightGrey },
    itemContainer: {
      width: width - 30,
      height: 97,
      margin: 15,
      paddingTop: 10,
      borderRadius: 5,
      backgroundColor: "white",
    },
    topContent: {
      flexDirection: "row",
      width: width - 30,
      justifyContent: "space-between",
      alignItems: "center",
      paddingHorizontal: 10,
    },
    topTextStyle: { flexShrink: 1, fontSize: 16, color: textColor },
    rightImg: {},
    lineStyle: { height: 0.5, marginVertical: 6, marginHorizontal: 10, backgroundColor: lineColor },
    endTextStyle: { marginHorizontal: 10, fontSize: 14, color: colours.greyDeep },
  };
});
