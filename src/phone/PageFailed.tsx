import { StyleSheet, Text } from "react-native";
import { colours } from "../common/colours";

/** Stands in for a page that can't be opened. */
export const PageFailed = () => <Text style={styles.text}>网页无法打开</Text>;

const styles = StyleSheet.create({
  text: { flex: 1, padding: 40, textAlign: "center", color: colours.grey },
});
