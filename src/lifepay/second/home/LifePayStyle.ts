/*
 * Builds the styles that the home page and its promotions share, from the measures of the device.
 * Only the list of promotions depends on them: its height is capped at the screen's less 334, so a
 * screen 800 high leaves it at most 466, and the rest scrolls. The white blocks have 13 of padding
 * on either side. The dashed lines among the promotions take off the same 26 from the device's
 * width, so the two numbers have to change together.
 */
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

export const LifePayStyle = makeStyles(({ height }) => ({
  page: { flex: 1 },
  head: { alignItems: "center", paddingHorizontal: 15, paddingBottom: 20, backgroundColor: colours.green },
  house: { maxWidth: "100%", minHeight: 40, flexDirection: "row", alignItems: "center" },
  houseText: { flexShrink: 1, marginRight: 8, fontSize: 14, color: "white" },

  amount: { height: 56, justifyContent: "center" },
  money: { fontSize: 40, fontWeight: "bold", color: "white" },
  caption: { fontSize: 13, color: "white" },
  button: {
    minWidth: 140,
    alignItems: "center",
    marginTop: 16,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: "white",
    borderRadius: 20,
  },
  buttonText: { fontSize: 16, color: "white" },

  promotions: { marginTop: 10, paddingHorizontal: 13, backgroundColor: "white" },
  promotionsTitle: { marginVertical: 13, fontSize: 15, fontWeight: "bold", color: colours.ink },
  // What stands above and below it stays in sight.
  promotionList: { flexGrow: 0, maxHeight: height - 334 },
  promotion: { minHeight: 120 },
  promotionBody: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 8 },
  promotionTexts: { flex: 1, marginLeft: 12, gap: 5 },
  promotionTitle: { fontSize: 15, color: colours.ink },
  promotionText: { fontSize: 12, lineHeight: 17, color: colours.grey },

  bills: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 10,
    paddingHorizontal: 13,
    backgroundColor: "white",
  },
  billsTitle: { flex: 1, fontSize: 15, color: colours.ink },
  unpaid: { marginRight: 8, fontSize: 13, color: colours.orange },
}));
