import { StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { LoadMoreStatus } from "./LoadMoreStatus";

const texts: Record<string, string> = {
  [LoadMoreStatus.CanLoadMore]: "加载中...",
  [LoadMoreStatus.NoMoreData]: "到底了~",
};

/** What stands under a list of the property office's: more is to come, or that was all. */
export const ListFooterView = ({ status }: { status: string }) => (
  <View style={styles.footer}>
    <Text style={styles.text}>{texts[status]}</Text>
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 40, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 12, color: colours.grey },
});
