import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";

/** Visitor codes, door by door. */
export const DoorPasswordStyle = makeStyles(() => ({
  body: { flex: 1 },
  results: { backgroundColor: "#f5f5f5" },
  card: { marginHorizontal: 15, marginVertical: 6, padding: 15, borderRadius: 8, backgroundColor: "white" },
  door: { flexDirection: "row", alignItems: "center", gap: 10 },
  address: { flex: 1, fontSize: 16, color: colours.ink },
  unitName: { maxWidth: "45%", fontSize: 13, color: colours.grey },
  code: { flexDirection: "row", alignItems: "center", marginTop: 10 },
  codeLabel: { fontSize: 14, color: colours.greyDeep },
  digits: { fontSize: 26, lineHeight: 32, fontWeight: "600", letterSpacing: 2, color: colours.green },
  validity: { marginTop: 4, fontSize: 13, color: colours.grey },
}));
