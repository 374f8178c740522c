/*
 * Draws one title, with a mark under it while it is selected, and hands a press back to the bar
 * together with its entry and place.
 */
import { observer } from "mobx-react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { Touch } from "../Touch";

export interface TabTitle {
  title: string;
  isSelected: boolean;
}

interface Props {
  rowData: TabTitle;
  rowID: number;
  onItemClick(entry: TabTitle, index: number): void;
}

export const TopTabBarItem = observer(function TopTabBarItem({ rowData, rowID, onItemClick }: Props) {
  // Read inside the observed render, which is what ties the item to its entry: `selectIndex`
  // changes `isSelected` in place, and the props stay the same.
  const { title, isSelected } = rowData;
  return (
    <Touch
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      hitSlop={{ top: 6, bottom: 6 }}
      style={styles.item}
      onPress={() => onItemClick(rowData, rowID)}
    >
      <Text style={[styles.title, isSelected && styles.selectedTitle]}>{title}</Text>
      {isSelected && <View style={styles.mark} />}
    </Touch>
  );
});

/**
 * Title and mark together fill the item: 28 + 3 = 31 points.
 */
const styles = StyleSheet.create({
  item: { width: 90, height: 31, alignItems: "center" },
  title: { height: 28, lineHeight: 28, fontSize: 14, fontWeight: "bold", color: colours.grey },
  selectedTitle: { color: "#000000" },
  mark: { width: 15, height: 3, borderRadius: 1.5, backgroundColor: colours.green },
});
