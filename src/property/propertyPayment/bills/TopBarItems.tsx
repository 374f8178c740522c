/*
 * Draws one tab with a bar under its title. It keeps no state: the caller sets `select`, and
 * learns of a press through the `tag` that it gave.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  title?: string;
  /** Handed back by `onPress`. */
  tag?: number;
  select?: boolean;
  onPress?(tag: number): unknown;
}

/** The title of one list among several. */
export const TopBarItems = ({ title = "", tag = 0, select = false, onPress }: Props) => (
  <Touch
    accessibilityRole="tab"
    accessibilityState={{ selected: select }}
    style={styles.item}
    onPress={() => onPress?.(tag)}
  >
    <Text style={[styles.title, select && styles.selected]}>{title}</Text>
    <View style={[styles.mark, select && { backgroundColor: colours.green }]} />
  </Touch>
);

/**
 * The mark keeps its room when the tab isn't chosen and merely has no colour, so the titles don't
 * jump. `flex: 1` shares the row evenly among the tabs.
 */
const styles = StyleSheet.create({
  item: { flex: 1, alignItems: "center", justifyContent: "center" },
  title: { fontSize: 15, color: colours.grey },
  selected: { fontWeight: "bold", color: colours.green },
  mark: { width: 20, height: 3, marginTop: 5, borderRadius: 1.5 },
});
