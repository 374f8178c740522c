/*
 * Holds the shared look of the consume card's screens: the payment form, its password sheet, the
 * recharge, and the result and detail pages. The styles come from a function of the device's
 * width, so that sizes which must fill a row can be worked out from it. Three amount buttons share
 * a row: paddings of 15 at both sides and two gaps of 27 take 84, and 85 is taken off, which
 * leaves one point spare against the third button wrapping. At a width of 375 a button is about
 * 96.7 wide and the row takes 374.
 */
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";

/**
 * Spread first into the styles of single rows, so that keys written after it add to it or win over
 * it. `as const` keeps "row" and "center" as literal types; widened to string they would no longer
 * fit React Native's style types. The container of the amount buttons goes without it, since that
 * one wraps. A change here moves the amount line, the card's line on the sheet and the rows of
 * label and value together.
 */
const row = { flexDirection: "row", alignItems: "center" } as const;

/** The screens of the consume card. */
export const CardStyles = makeStyles(({ width }) => ({
  text: { fontSize: 15, color: colours.ink },
  quiet: { fontSize: 15, color: colours.grey },
  link: { fontSize: 14, color: colours.green },
  /** At the right of a row, after its label. */
  value: { flex: 1, marginLeft: 15, fontSize: 15, color: colours.greyDeep, textAlign: "right" },
  icon: { width: 28, height: 28, marginRight: 10 },
  button: { marginHorizontal: 15, marginTop: 30, marginBottom: 20 },
  greyButton: { opacity: 1, borderColor: colours.greySoft, backgroundColor: colours.greySoft },

  // The payment
  payee: { margin: 15, fontSize: 16, color: colours.ink },
  form: { paddingHorizontal: 15, paddingTop: 15, backgroundColor: "white" },
  amountLine: { ...row, height: 64 },
  currency: { fontSize: 28, color: colours.ink },
  // A browser gives a field a least width, which would push the clear button out of a narrow row.
  amountField: { flex: 1, minWidth: 0, marginHorizontal: 8, padding: 0, fontSize: 34, color: colours.ink },
  clear: { width: 18, height: 18 },
  remarkField: {
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 0,
    fontSize: 15,
    color: colours.ink,
    textAlignVertical: "top",
  },

  // Its password sheet
  sheetLayer: { justifyContent: "flex-end" },
  sheet: { width, paddingBottom: ScreenUtil.getTabBarBottom(), backgroundColor: "white" },
  sheetHead: { height: 50, justifyContent: "center", alignItems: "center" },
  sheetTitle: { fontSize: 16, color: colours.ink },
  sheetCancel: { position: "absolute", left: 0, height: 50, justifyContent: "center", paddingHorizontal: 15 },
  sheetMoney: { marginBottom: 12, fontSize: 30, color: colours.ink, textAlign: "center" },
  sheetCard: { ...row, height: 48, paddingHorizontal: 15 },
  forgotten: { alignSelf: "flex-end", paddingHorizontal: 15, paddingVertical: 12 },

  // The recharge
  line: { ...row, minHeight: 50, paddingHorizontal: 15, backgroundColor: "white" },
  band: { paddingHorizontal: 15, paddingVertical: 12, fontSize: 14, color: colours.greyDeep },
  amounts: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: 27,
    rowGap: 15,
    padding: 15,
    backgroundColor: "white",
  },
  amountButton: {
    width: (width - 85) / 3,
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colours.green,
    backgroundColor: "white",
  },
  chosenButton: { backgroundColor: colours.green },
  amountText: { fontSize: 16, color: colours.green, textAlign: "center" },
  chosenText: { color: "white" },
  freeField: { alignSelf: "stretch", flex: 1, minWidth: 0, padding: 0 },
  tick: { width: 20, height: 20, marginLeft: "auto" },

  // Result and detail
  result: { alignItems: "center", paddingHorizontal: 15, paddingVertical: 40 },
  resultPicture: { width: 80, height: 80, marginBottom: 20 },
  resultText: { fontSize: 16, lineHeight: 26, color: colours.ink, textAlign: "center" },
  /** The longest line just fits the narrowest phones. */
  failureText: { fontSize: 14, lineHeight: 26, color: colours.ink, textAlign: "center" },
  money: { marginVertical: 15, fontSize: 34, color: colours.ink },
  resultButton: { alignSelf: "stretch", marginTop: 40 },
  detail: { backgroundColor: "white" },
  detailHead: { alignItems: "center", paddingVertical: 15 },
  dashes: { marginHorizontal: 15 },
  remark: { paddingHorizontal: 15, paddingBottom: 20, fontSize: 15, color: colours.greyDeep },
}));
