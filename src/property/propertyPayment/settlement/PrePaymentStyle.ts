/*
 * Styles the prepayment screen: the card with its month buttons and period, and the bar at the
 * bottom. Chosen buttons and a missing date have styles of their own, to be laid over the basic
 * ones.
 */
import { StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";

export const PrePaymentStyle = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  card: { marginTop: 10, paddingHorizontal: 15, paddingBottom: 15, backgroundColor: "white" },
  heading: { marginVertical: 13, fontSize: 15, fontWeight: "bold", color: colours.ink },

  months: { flexDirection: "row", gap: 10 },
  month: {
    flex: 1,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: colours.groundSoft,
  },
  monthChosen: { backgroundColor: colours.greenSoft },
  monthText: { fontSize: 14, color: colours.greyDeep },
  monthTextChosen: { fontWeight: "bold", color: colours.green },

  period: { flexDirection: "row", alignItems: "flex-start" },
  date: { fontSize: 14, lineHeight: 20, color: colours.ink },
  dateMissing: { color: colours.greySoft },
  caption: { marginTop: 4, fontSize: 12, color: colours.grey },
  dash: { width: 8, height: 1, marginHorizontal: 5, marginTop: 10, backgroundColor: colours.grey },
  count: { flex: 1, fontSize: 12, lineHeight: 20, color: colours.greyDeep, textAlign: "right" },

  bottomBar: {
    paddingHorizontal: 15,
    paddingTop: 8,
    paddingBottom: 8 + ScreenUtil.getTabBarBottom(),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
}));
