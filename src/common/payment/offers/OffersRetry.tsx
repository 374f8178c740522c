import { StyleSheet, Text } from "react-native";
import { colours } from "../../colours";
import { Touch } from "../../Touch";

interface Props {
  text?: string;
  onPress(): unknown;
}

/** Stands where offers would, when they couldn't be had: they would be missed otherwise. */
export const OffersRetry = ({ text = "优惠信息加载失败，点击重试", onPress }: Props) => (
  <Touch style={styles.retry} onPress={onPress}>
    <Text style={styles.hint}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  retry: { marginTop: 10, padding: 15, alignItems: "center", backgroundColor: "white" },
  hint: { fontSize: 14, color: colours.green },
});
