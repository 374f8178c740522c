/*
 * A fixed page of text without state or parameters, which scrolls where the screen is too short
 * for it.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";

/** How a gateway gets back to its factory settings. */
export const FactoryResetHelp = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <Text style={styles.heading}>如何恢复出厂设置</Text>
    <Text style={styles.text}>请长按主机底部Reset按键5秒以上，主机指示灯会在红蓝绿三色中交替闪烁。</Text>
    <Text style={[styles.text, styles.warning]}>此操作会抹除设备中的所有数据，请谨慎操作!</Text>
  </ScrollView>
);

/**
 * `gap` adds to the heading's own margin, so 30 lie below the heading and 15 between the other
 * texts. `warning` must come after `text` in the style array, or the grey would win over the
 * orange.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  content: { gap: 15, paddingHorizontal: 15, paddingVertical: 30 },
  heading: { marginBottom: 15, textAlign: "center", fontSize: 18, color: colours.ink },
  text: { fontSize: 14, lineHeight: 22, color: colours.grey },
  warning: { color: colours.orange },
});
