import { StyleSheet, Text } from "react-native";
import { colours } from "../common/colours";

interface Props {
  /** Given where another try may help. */
  onRetry?(): void;
}

/** Stands in for a page that can't be opened. It covers the web view, which has an error page of its own. */
export const PageFailed = ({ onRetry }: Props) => (
  <Text accessibilityRole={onRetry && "button"} style={styles.text} onPress={onRetry}>
    {onRetry ? "网页无法打开，点击重试" : "网页无法打开"}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    position: "absolute",
    width: "100%",
    height: "100%",
    padding: 40,
    backgroundColor: "white",
    textAlign: "center",
    color: colours.grey,
  },
});
