/*
 * Draws a white touchable row with its text at the left and, when selected, a picture at the
 * right. It keeps no state: the caller says which row is selected and must pass new props after a
 * press.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import tick from "../../../newsmarthomealot/images/groupTick.png";

interface Props {
  text: string;
  selected: boolean;
  onPress(): void;
}

/** One of a few things of which one is chosen; that one has a tick. */
export const TickRow = ({ text, selected, onPress }: Props) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: selected }}
    style={styles.row}
    onPress={onPress}
  >
    <View style={styles.content}>
      <Text style={styles.text}>{text}</Text>
      {selected && <Image source={tick} resizeMode="contain" style={styles.tick} />}
    </View>
    <RowLine start={15} />
  </Touch>
);

/**
 * The content's fixed height of 50 keeps rows equally tall whether or not the 20 high tick is
 * drawn.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: {
    height: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 15,
  },
  text: { fontSize: 16, color: colours.ink },
  tick: { width: 20, height: 20 },
});
