/*
 * Draws a red text with a green button beside it that calls `onRetry`. It holds no state and
 * doesn't go away by itself: the screen that shows it has to stop drawing it once an access
 * succeeds.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";

/** Says why most settings of a camera are closed, and tries again. */
export const AccessFailedRow = ({ onRetry }: { onRetry(): unknown }) => (
  <View style={styles.row}>
    <Text style={styles.text}>访问摄像机失败</Text>
    <Touch style={styles.retry} onPress={onRetry}>
      <Text style={styles.retryText}>重试</Text>
    </Touch>
  </View>
);

/**
 * The text takes all the free width, which puts the button at the end; `stretch` lets the button
 * take taps over the row's whole height.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: "row", alignItems: "center", paddingLeft: 15 },
  text: { flex: 1, fontSize: 14, color: colours.red },
  retry: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
  retryText: { fontSize: 14, color: colours.green },
});
