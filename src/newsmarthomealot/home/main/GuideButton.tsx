import { StyleSheet, Text } from "react-native";
import { Touch } from "../../../common/Touch";

/** Keeps a guide's words apart from the home that shows through behind them. */
export const guideGround = { borderRadius: 9, backgroundColor: "#3b4a43" };

/** The white frame that every step of the guide has for a button. */
export const GuideButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touch style={styles.button} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    minWidth: 80,
    marginTop: 16,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    ...guideGround,
    borderColor: "white",
    alignItems: "center",
  },
  text: { fontSize: 15, color: "white" },
});
