import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { device } from "../../phone/device";
import { colours } from "../colours";

interface Props {
  /** The width of a dash with its gap, in a line as wide as the window. Read once. */
  itemWidth?: number;
}

/** A dashed line. It has as many dashes in a narrow box as over the whole window, only shorter ones. */
export function DashLine({ itemWidth = 10 }: Props) {
  const [count] = useState(() => Math.ceil(device().width / itemWidth));
  return (
    <View style={styles.line}>
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={styles.dash} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignSelf: "stretch" },
  dash: { flex: 1, height: 1, marginRight: 2, backgroundColor: colours.line },
});
