/*
 * Styles for choosing and confirming a prepayment, worked out from the screen's width. Only the
 * period options depend on it: the 50 taken off are two side paddings of 15 and two gaps of 10. At
 * a width of 390 that gives (390 - 50) / 3, rounded down to 113, and 3 × 113 + 50 = 389 still
 * fits. Rounding up would push the third option to the next line, and so would a wider gap or
 * padding without a change to the 50.
 */
import { StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/**
 * `as const` keeps values such as "row" and "center" as literal types. As plain strings they
 * wouldn't fit the style types once the object is defined apart from the sheet.
 */
const ROW = {
  minHeight: 50,
  flexDirection: "row",
  alignItems: "center",
  paddingHorizontal: 15,
  paddingVertical: 8,
  backgroundColor: "white",
} as const;

/** The two screens of prepayment. */
export const LifeStyle = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: colours.ground },
  content: { paddingBottom: 10 },
  label: { flex: 1, marginRight: 10, fontSize: 15, color: colours.ink },
  heading: { marginHorizontal: 15, marginTop: 15, marginBottom: 10, fontSize: 14, color: colours.greyDeep },
  hint: { margin: 15, fontSize: 14, color: colours.grey, textAlign: "center" },

  row: ROW,
  card: { marginTop: 10, backgroundColor: "white" },
  divider: { height: StyleSheet.hairlineWidth, marginHorizontal: 15, backgroundColor: colours.line },
  afterMark: { marginLeft: 10 },
  amount: { fontSize: 15, color: colours.green },

  // Three to a line.
  options: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingHorizontal: 15, paddingBottom: 10 },
  option: {
    width: Math.floor((width - 50) / 3),
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: colours.lineSoft,
  },
  optionChosen: { backgroundColor: colours.green },
  optionText: { fontSize: 14, color: "black" },
  optionTextChosen: { color: "white" },

  fee: { marginBottom: 10, backgroundColor: "white" },
  discount: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    paddingVertical: 6,
  },
  discountName: { flex: 1, marginRight: 10, fontSize: 13, color: colours.greyDeep },
  discountAmount: { fontSize: 14, color: colours.orange },
  more: { marginLeft: 6 },

  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  sums: { flex: 1, marginRight: 10 },
  sumLabel: { fontSize: 14, lineHeight: 22, color: colours.ink },
  sum: { fontSize: 18, color: colours.green },
  saved: { fontSize: 12, lineHeight: 16, color: colours.orange },
  button: {
    width: 112,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colours.green,
  },
  buttonText: { fontSize: 16, color: "white" },
}));
