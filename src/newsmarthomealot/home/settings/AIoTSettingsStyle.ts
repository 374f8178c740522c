import { StyleSheet } from "react-native";

export const AIoTSettingsStyle = StyleSheet.create({
  mainContainer: { flex: 1, backgroundColor: "rgb(242,244,246)" },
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
  itemText: { marginLeft: 10, fontSize: 15, color: "rgb(51,51,51)" },
  itemArray: { width: 7, height: 13, marginRight: 15 },
  itemDivider: { height: 0.5, marginLeft: 15, backgroundColor: "rgb(236,236,236)" },
});
