import { StyleSheet, Text } from "react-native";
import { colours } from "../colours";
import { Touch } from "../Touch";

interface Props {
  /** What went wrong: "设备加载失败". */
  text: string;
  onRetry(): unknown;
}

/** Stands where something couldn't be loaded, and tries again. */
export const RetryLine = ({ text, onRetry }: Props) => (
  <Touch style={styles.line} onPress={() => onRetry()}>
    <Text style={styles.text}>{text}，点击重试</Text>
  </Touch>
);

const styles = StyleSheet.create({
  line: { minHeight: 44, alignItems: "center", justifyContent: "center", paddingHorizontal: 15 },
  text: { fontSize: 14, color: colours.grey },
});
