/*
 * Holds the measures and colours of a settings row, which `SettingsMenuRow` draws with.
 */
import { StyleSheet } from "react-native";
import { colours } from "../../../common/colours";

/**
 * The heights depend on each other: a row of 45 holds content of 44 and a divider of 0.5, and
 * `space-between` pushes the divider to the bottom edge. Change them together.
 */
export const AIoTSettingsStyle = StyleSheet.create({
  mainContainer: { flex: 1, backgroundColor: colours.groundSoft },
  itemMainContainer: { height: 45, backgroundColor: "white", justifyContent: "space-between" },
  itemContainer: {
    height: 44,
    backgroundColor: "white",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  itemTextContainer: { height: 44, flexDirection: "row", alignItems: "center" },
  itemImage: { width: 20, height: 20, marginLeft: 15 },
  itemText: { marginLeft: 10, fontSize: 15, color: colours.ink },
  itemArray: { width: 7, height: 13, marginRight: 15 },
  itemDivider: { height: 0.5, marginLeft: 15, backgroundColor: colours.lineFaint },
});
