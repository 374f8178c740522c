import { StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { LoadMoreStatus } from "./LoadMoreStatus";

interface Props {
  status: string;
  /** Once that was all. */
  end?: string;
}

/** Tells in words under a list whether more is to come, or that was all. */
export function ListFooterView({ status, end = "到底了~" }: Props) {
  const texts: Record<string, string> = {
    [LoadMoreStatus.CanLoadMore]: "加载中...",
    [LoadMoreStatus.NoMoreData]: end,
  };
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
