/*
 * Lays out the hub screen of property payment. A background lies behind everything, a translucent
 * pill shows the house, a white card holds the entries in a row, and the bills follow by month.
 */
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/**
 * The background is positioned absolutely, so it takes no room from the content and must get its
 * size here: the `width` passed in, 240 high. In the pill, `houseText` may shrink and the pill
 * stops at the full width, so a long name gives way.
 */
export const PropertyPaymentStyle = makeStyles(({ width }) => ({
  page: { flex: 1 },
  background: { position: "absolute", top: 0, left: 0, width, height: 240 },
  content: { paddingHorizontal: 10, paddingBottom: 20 },

  houseBar: { minHeight: 38, paddingHorizontal: 10 },
  house: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    minHeight: 32,
    flexDirection: "row",
    alignItems: "center",
    marginTop: 6,
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: "rgba(255,255,255,0.25)",
  },
  houseText: { flexShrink: 1, marginRight: 8, fontSize: 14, color: "white" },

  card: { marginTop: 12, borderRadius: 10, backgroundColor: "white", overflow: "hidden" },
  entryRow: { flexDirection: "row", alignItems: "center" },
  entry: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 14, paddingHorizontal: 12 },
  entryTexts: { flex: 1, marginLeft: 10, gap: 3 },
  entryName: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  entryHint: { fontSize: 12, color: colours.grey },
  divider: { width: 1, height: 28, backgroundColor: colours.line },

  billsTitle: { margin: 12, fontSize: 16, fontWeight: "bold", color: colours.ink },
  month: { paddingLeft: 12 },
  nothing: { marginTop: 60, fontSize: 14, color: colours.grey, textAlign: "center" },
  loading: { marginTop: 60 },
}));
