import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";

/** A gateway's row. */
export const GatewayCellStyle = makeStyles(({ width }) => ({
  cell: { marginTop: 10, paddingHorizontal: 15, paddingTop: 6, backgroundColor: "white" },
  line: { minHeight: 34, flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  label: { fontSize: 15, color: colours.ink },
  value: {
    width: width - 85 - 30,
    paddingVertical: 6,
    fontSize: 14,
    lineHeight: 20,
    textAlign: "right",
    color: colours.grey,
  },

  nameArea: { width: width - 85 - 30, flexDirection: "row", alignItems: "center" },
  // A browser gives a field a least width, which would push the mark out of the row.
  name: {
    flex: 1,
    minWidth: 0,
    height: 34,
    padding: 0,
    fontSize: 15,
    textAlign: "right",
    color: colours.grey,
  },
  editedName: { color: colours.ink },
  clear: { height: 34, justifyContent: "center", paddingLeft: 8 },
  clearPicture: { width: 20, height: 20 },
  mark: { width: 30, height: 30, marginLeft: 6 },

  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 10, marginVertical: 12 },
  button: {
    width: 80,
    height: 25,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
  },
  buttonText: { fontSize: 13, color: colours.green },
}));
