/*
 * Draws the red delete button at the right edge of its parent, as tall as the parent itself.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";

/**
 * A row lying over the button must open by this much to uncover it fully.
 */
export const DELETE_WIDTH = 74;

/** Lies behind a condition that can be swiped. */
export const DeleteButton = ({ onPress }: { onPress(): void }) => (
  <Touch style={styles.button} dim={0.8} onPress={onPress}>
    <Text style={styles.text}>删除</Text>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 0,
    top: 0,
    bottom: 0,
    width: DELETE_WIDTH,
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: colours.red,
  },
  text: { fontSize: 14, color: "white" },
});
