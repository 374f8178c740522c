/*
 * Builds the styles that cashier pages share, from the list of channels down to the confirm
 * button. Full-width rows take the window's width, and separators and buttons are worked out from
 * it. Pieces used more than once are named first and spread into the entries.
 */
import { makeStyles } from "../perDevice";
import { THEME } from "../Theme";

/**
 * Lays children side by side, centred in height; entries add their own width and padding.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;
const centred = { justifyContent: "center", alignItems: "center" } as const;

/** Ways to pay, the agreement line and the confirm button of every cashier. */
export const PayWayStyle = makeStyles(({ width }) => {
  const { focusTextColor, textColor, unEditableTextColor, lineColor } = THEME.colorStyle;
  // The bank, the account's name and its number use this same object, so the three lines look
  // alike.
  const account = { fontSize: 14, lineHeight: 20, color: unEditableTextColor };
  // Between channels, under their names.
  const channelLine = { width: width - 51, marginLeft: 51, backgroundColor: lineColor };
  // Width and margins together fill the window: 345 + 2 × 15 = 375. Both states of the button
  // build on it, so they keep the same width.
  const button = { ...centred, width: width - 30, margin: 15, borderRadius: 5 } as const;
  // An icon of 22 with margins of 13 ends at 48, a little before the channel lines start at 51. In
  // `ConfirmBtn` the `marginTop` of 25 beats the general margin of 15 for that side only.
  // `LawPromptContainer` wraps, so a long agreement line goes on below instead of running out of
  // the row.
  return {
    // Online channels
    OnlinePayContainer: { ...row, width, height: 40, paddingLeft: 15 },
    OnlinePay: { fontSize: 15, color: unEditableTextColor },
    PayCell: { ...row, width, minHeight: 48, backgroundColor: "white" },
    PayIcon: { width: 22, height: 22, marginHorizontal: 13 },
    PayName: { flex: 1, fontSize: 14, color: textColor },
    PayCheck: { marginHorizontal: 15 },
    OnlineSeperator: { ...channelLine, height: 0.5 },
    OnlineSeperator_local: { ...channelLine, height: 1 },

    // Transfer to the property office's account
    LocalContainer: { flexDirection: "column", width, backgroundColor: "white" },
    LocalSeparator: { alignSelf: "center", width: width - 30, height: 0.5, backgroundColor: lineColor },
    LocalPayCell: { ...row, width, minHeight: 70, backgroundColor: "white" },
    BankInfo: { flexDirection: "column", flexGrow: 1, width: width - 180 },
    BankDetailContainer: { flexDirection: "column", paddingVertical: 5 },
    BankName: account,
    AccountName: account,
    BankAccount: account,

    // Remark
    PayAddition: { ...row, width, height: 44, paddingHorizontal: 15, backgroundColor: "white" },
    PayAdditionInput: { flex: 1, height: 44, padding: 0, fontSize: 14, color: textColor },

    // Agreement
    LawContainer: { ...row, width, height: 40, paddingHorizontal: 15 },
    LawPromptContainer: { flex: 1, flexDirection: "row", flexWrap: "wrap", marginLeft: 8 },
    LawPromptStyle: { fontSize: 12, color: "black" },
    LawDetailEntry: { fontSize: 12, color: focusTextColor },

    // Confirm button, and its look while the agreement is not accepted
    ConfirmBtn: { ...button, height: 44, marginTop: 25, backgroundColor: focusTextColor },
    ConfirmBtn2_disabled: { ...button, height: 58, backgroundColor: "rgb(112,128,144)" },
    ConfirmBtnText: { fontSize: 16, color: "white" },

    // The card that pays, and a way to change it
    UnionPayContainer: { ...row, width, justifyContent: "center", marginTop: 10, marginBottom: 20 },
    UnionPaySubContainer: row,
    UnionPayTextGrey: { fontSize: 14, color: textColor },
    UnionPayTextGreen: { fontSize: 14, color: focusTextColor },
  };
});
