import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/** The tiles that open a community's doors. */
export const DoorVisitorStyle = makeStyles(({ width }) => ({
  doors: { flexDirection: "row", flexWrap: "wrap", gap: 15, padding: 15 },
  // Half a point less, so that rounding never sends the second one to the next row.
  tile: { width: (width - 46) / 2, height: 100, alignItems: "center", paddingTop: 14, paddingHorizontal: 10 },
  tileIcon: { width: 34, height: 34 },
  tileText: { marginTop: 4, fontSize: 15, lineHeight: 19, color: "white", textAlign: "center" },
  noDoors: { width: "100%", alignItems: "center", paddingVertical: 15 },
  noDoorsText: { marginTop: 8, fontSize: 14, color: colours.grey },

  overlay: { justifyContent: "center", alignItems: "center", backgroundColor: "rgba(0,0,0,0.08)" },
}));
