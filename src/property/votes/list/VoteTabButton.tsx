/*
 * Draws one tab and reports a press; it keeps no state, so isSelect from the parent decides both
 * the colour and what a screen reader hears.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  title: string;
  isSelect: boolean;
  onClick(): void;
}

export const VoteTabButton = ({ title, isSelect, onClick }: Props) => (
  <Touch
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelect }}
    style={styles.tab}
    dim={1}
    onPress={onClick}
  >
    <Text style={[styles.title, isSelect && styles.selected]}>{title}</Text>
  </Touch>
);

/**
 * Tabs in a row share its width equally, and their white lets the row's ground show between them.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, height: 44, justifyContent: "center", alignItems: "center", backgroundColor: "white" },
  title: { fontSize: 16, color: colours.ink },
  selected: { color: colours.green },
});
