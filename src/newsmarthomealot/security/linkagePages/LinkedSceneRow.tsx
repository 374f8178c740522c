/*
 * Draws a scene as a radio button that is marked when the passage sets it off. The row holds no
 * state; a tap hands the scene to the page, which decides whether to link or unlink it. Being
 * memoised, a row is drawn again only when one of its props changes.
 */
import { memo } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import unselected from "../../images/lab_btn_nor.png";
import selected from "../../images/lab_btn_sel.png";
import type { AutomationListItem } from "../../scenes/SceneService";

interface Props {
  scene: AutomationListItem;
  isSelect: boolean;
  /**
   * Gets the scene itself, so one handler can serve every row. It should stay the same function
   * between renderings, or the memo saves nothing.
   */
  onPress(scene: AutomationListItem): unknown;
}

/** A scene that a passage can set off. */
export const LinkedSceneRow = memo(function LinkedSceneRow({ scene, isSelect, onPress }: Props) {
  // The checked state is passed on for screen readers, since the mark itself is only a picture.
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityLabel={scene.automaticName}
      accessibilityState={{ checked: isSelect }}
      onPress={() => onPress(scene)}
    >
      <View style={styles.row}>
        <Text numberOfLines={2} style={[styles.name, isSelect && styles.selected]}>
          {scene.automaticName}
        </Text>
        <Image source={isSelect ? selected : unselected} style={styles.mark} />
      </View>
      <RowLine start={15} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: { height: 60, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  name: { flex: 1, marginRight: 12, fontSize: 16, color: colours.greyDeep },
  selected: { color: colours.green },
  mark: { width: 20, height: 20 },
});
