import { StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { LoadMoreStatus } from "./LoadMoreStatus";

const texts: Record<string, string> = {
  [LoadMoreStatus.CanLoadMore]: "加载中...",
  [LoadMoreStatus.NoMoreData]: "到底了~",
};

/** What stands under a list of the property office's: more is to come, or that was all. */
export function ListFooterView({ status }: { status: string }) {
  const text = texts[status];
  return text ? (
    <View style={styles.footer}>
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  footer: { height: 40, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 12, color: colours.grey },
});
