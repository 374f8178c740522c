/*
 * Draws one scene as a radio button in a list. It holds no choice of its own: a press only calls
 * `onPress`, and the mark moves when the parent draws the row with another `selected`.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { RowLine } from "../../../../common/rows/RowLine";
import { Touch } from "../../../../common/Touch";
import { ChoiceMark } from "../../../../common/widgets/ChoiceMark";
import type { FeebiScene } from "../../../base/records";

interface Props {
  scene: FeebiScene;
  /**
   * Sets both the visible mark and the state told to screen readers, so they agree.
   */
  selected: boolean;
  onPress(): void;
}

/** A scene to choose. */
export const FeebiTaskSenceRow = ({ scene, selected, onPress }: Props) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: selected }}
    style={styles.row}
    onPress={onPress}
  >
    <View style={styles.content}>
      <ChoiceMark checked={selected} />
      <Text numberOfLines={1} style={styles.name}>
        {scene.senceName}
      </Text>
    </View>
    <RowLine start={15} />
  </Touch>
);

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { height: 50, flexDirection: "row", alignItems: "center", gap: 10, paddingHorizontal: 15 },
  name: { flex: 1, fontSize: 16, color: colours.ink },
});
