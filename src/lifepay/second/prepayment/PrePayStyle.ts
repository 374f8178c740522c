/*
 * Gives a screen its looks: white sections on a coloured ground, headings, wrapping periods to
 * choose from, and rows that name a due beside its total. The two styles of a chosen period hold
 * just a colour, so they have to be laid over the plain ones, after them.
 */
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/**
 * In a row 330 wide, a period's basis of 28% is 92.4. Three periods and their two gaps need 297.2;
 * a fourth would need 399.6, and wraps. flexGrow shares out what is left over.
 */
export const PrePayStyle = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  content: { paddingBottom: 10 },

  section: { marginTop: 10, paddingHorizontal: 15, backgroundColor: "white" },
  head: { minHeight: 48, flexDirection: "row", alignItems: "center" },
  title: { flex: 1, fontSize: 15, fontWeight: "bold", color: colours.ink },
  fold: { minHeight: 48, flexDirection: "row", alignItems: "center", paddingLeft: 15 },
  chosen: { marginRight: 6, fontSize: 13, color: colours.orange },
  close: { marginRight: 6, fontSize: 13, color: colours.grey },

  periods: { flexDirection: "row", flexWrap: "wrap", gap: 10, paddingBottom: 12 },
  // Three fit beside each other on the narrowest phone.
  period: {
    flexGrow: 1,
    flexBasis: "28%",
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 4,
    backgroundColor: colours.groundSoft,
  },
  periodChosen: { backgroundColor: colours.green },
  periodText: { fontSize: 14, color: colours.ink },
  periodTextChosen: { color: "white" },

  due: { flexDirection: "row", alignItems: "center", borderTopWidth: 1, borderColor: colours.lineFaint },
  dueTexts: { flex: 1, paddingVertical: 12, gap: 5 },
  dueName: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  small: { fontSize: 12, lineHeight: 17, color: colours.grey },
  total: { marginLeft: 10, fontSize: 16, color: colours.ink },
}));
