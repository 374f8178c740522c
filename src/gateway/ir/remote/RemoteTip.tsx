/*
 * Shows the text and calls onEnd when SHOWN has passed. It keeps no state and doesn't hide itself,
 * so the line stays until the parent stops rendering it.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { useLife } from "../../../common/useLife";

const SHOWN = 5000;

/** A line above the keys that goes by itself. */
export function RemoteTip({ text, onEnd }: { text: string; onEnd(): void }) {
  useLife(life => life.after(SHOWN, onEnd));
  return (
    <View style={styles.band}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 40, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 15, color: colours.grey },
});
