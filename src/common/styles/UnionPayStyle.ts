/*
 * Builds the styles for bank cards, identity checks and the payment code from the window's size
 * and the theme. Rows and buttons share a few pieces declared above the table, and most full-width
 * blocks are either the window's width or 30 less, with 15 on each side. The binding page keeps
 * its own blue, while the other pages take their accent from the theme.
 */
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { THEME } from "../Theme";

const row = { flexDirection: "row", alignItems: "center" } as const;
/**
 * Builds on the plain row, so children are centred along the line as well as across it. A change
 * to the row piece therefore reaches the buttons too.
 */
const centredRow = { ...row, justifyContent: "center" } as const;
/**
 * Lies behind the identity check and the binding form, whose input rows are white and stand out
 * against it.
 */
const pageGrey = colours.pressed;
/**
 * Ties the binding page's title strip to its commit button. It is a fixed value, so a change of
 * theme leaves both as they are.
 */
const bindingBlue = "#5ca3d9";

/** Bank cards, the pay password and the payment code. */
export const UnionPayStyle = makeStyles(({ width, height }) => {
  // The focus colour is used for text and also as a fill: card faces, two buttons and the whole
  // payment code page. White text lies on several of these, so the theme's value has to contrast
  // with white.
  const { focusTextColor, textColor, unEditableTextColor, lineColor } = THEME.colorStyle;
  // Has no background of its own; each commit button adds one after the spread. Width and margins
  // go together: 330 + 2 * 15 = 360.
  const button = { ...centredRow, width: width - 30, height: 50, margin: 15, borderRadius: 5 } as const;
  // Several sizes depend on each other. The badge in the binding title is centred by hand: (50 -
  // 24) / 2 = 13 from the top. At 360 wide the code input asks for 260, leaving 100 for the text
  // that requests a code; it may shrink when that text needs more, and the automatic left margin
  // holds the text at the row's end. The bar code is 280 wide in a white card of 330, which leaves
  // 25 clear on either side.
  return {
    background: { flex: 1, flexDirection: "column", paddingBottom: 15, backgroundColor: colours.ground },

    // No card yet. The small icon and its hint also stand above the boxes of a pay password.
    emptyMainContainer: { alignItems: "center", marginTop: ScreenUtil.getNavHeight() },
    emptyImage: { width: 100, height: 100 },
    emptySubContainer: { ...centredRow, marginTop: 20 },
    emptySmallImage: { width: 30, height: 30 },
    emptyHint: { marginLeft: 8, fontSize: 15, color: textColor },
    emptyCommit: {
      ...centredRow,
      height: 34,
      marginTop: 20,
      paddingHorizontal: 18,
      borderRadius: 17,
      backgroundColor: focusTextColor,
    },
    emptyCommitImage: { width: 14, height: 14 },
    emptyCommitHint: { marginLeft: 5, fontSize: 14, color: "white" },

    // A card: its face, and its row in a chooser
    itemMainContainer: {
      ...row,
      width: width - 30,
      marginTop: 15,
      marginHorizontal: 15,
      borderRadius: 10,
      backgroundColor: focusTextColor,
    },
    itemPayMainContainer: {
      ...row,
      width,
      height: 44,
      justifyContent: "space-between",
      paddingHorizontal: 15,
    },
    itemImage: { width: 46, height: 46, marginLeft: 26 },
    itemSubContainer: { flexShrink: 1, margin: 20 },

    // Card detail and its bottom menu
    detailContainer: { ...row, width: width - 30, justifyContent: "space-between", margin: 15 },
    detailSubContainer: row,
    detailLimitIcon: { width: 24, height: 24, marginRight: 8 },
    detailLimitHint: { fontSize: 16, color: textColor },
    modalView: { flex: 1, justifyContent: "flex-end", backgroundColor: colours.shade },
    modalSubView: { ...centredRow, width, height: 60, backgroundColor: "white" },
    modalText: { fontSize: 16, textAlign: "center", color: textColor },

    // The way from a forgotten pay password to the identity check
    byPhoneContainer: { ...centredRow, width, marginTop: 15 },
    byPhoneText: { fontSize: 14, color: focusTextColor },

    // Identity check by a code in a text message
    checkMainContainer: { width, height, backgroundColor: pageGrey },
    checkInputContainer: { ...row, width, height: 45, marginTop: 10, backgroundColor: "white" },
    checkInput: {
      flexShrink: 1,
      width: width - 100,
      height: 45,
      paddingVertical: 0,
      paddingHorizontal: 15,
      fontSize: 16,
      color: textColor,
    },
    checkGetCodeText: { marginLeft: "auto", marginRight: 15, fontSize: 14, color: focusTextColor },
    checkCommit: { ...button, backgroundColor: focusTextColor },
    checkCommitText: { fontSize: 16, color: "white" },
    checkHintText: { marginHorizontal: 15, fontSize: 14, color: unEditableTextColor },

    // Binding a card
    bindTitleContainer: { ...row, width, height: 50, paddingLeft: 15, backgroundColor: bindingBlue },
    bindTitle: { fontSize: 18, color: "white" },
    bindTitleImg: { position: "absolute", top: 13, right: 5, width: 105, height: 24 },
    bindBackground: { flex: 1, backgroundColor: pageGrey },
    bindHintText: { margin: 15, fontSize: 14, color: textColor },
    bindDivider: { width, height: 1, backgroundColor: lineColor },
    bindInputContainer: { ...row, width, height: 50, paddingLeft: 15, backgroundColor: "white" },
    bindInputText: { fontSize: 14, color: textColor },
    bindInput: {
      width: width - 120,
      height: 45,
      paddingVertical: 0,
      paddingHorizontal: 10,
      fontSize: 14,
      color: textColor,
    },
    bindDeleteImg: { width: 18, height: 18 },
    bindCommit: { ...button, backgroundColor: bindingBlue },
    bindCommitText: { fontSize: 16, color: "white" },
    bindCommitContainer: { width, backgroundColor: "white" },

    // Payment code
    payCodeContainer: { flex: 1, alignItems: "center", backgroundColor: focusTextColor },
    payCodeSubContainer: {
      width: width - 30,
      alignItems: "center",
      marginTop: 20,
      borderRadius: 5,
      backgroundColor: "white",
    },
    payCodeBarCode: { width: width - 80, height: 85, marginTop: 36 },
    payCodeText: { marginVertical: 12, fontSize: 16, color: textColor },
    payCodeCardContainer: {
      ...row,
      width: width - 30,
      height: 52,
      justifyContent: "space-between",
      marginTop: 36,
      paddingHorizontal: 15,
      borderRadius: 5,
      backgroundColor: "rgb(251, 251 , 251)",
    },
    payCodeCardText: { fontSize: 14, color: textColor },
    payCodeRefresh: { ...centredRow, marginTop: 18, marginBottom: 15 },
    payCodeRefreshText: { marginLeft: 5, fontSize: 14, color: "white" },
  };
});
