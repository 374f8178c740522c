import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import type { LogLine } from "./logLines";

interface Props {
  lines: LogLine[];
  /** The space under the last item. */
  end: number;
}

/** Labels and values, strung on a line from the first dot to the last. */
export function LogTimeline({ lines, end }: Props) {
  return lines.map(({ label, value }, place) => {
    const isLast = place === lines.length - 1;
    return (
      <View key={place} style={[styles.item, isLast && { paddingBottom: end }]}>
        {!isLast && <View style={styles.thread} />}
        <View style={styles.dot} />
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    );
  });
}

const styles = makeStyles(({ width }) => ({
  item: { flexDirection: "row", paddingBottom: 30 },
  // From this dot's middle to the next one's.
  thread: { position: "absolute", left: 2.5, top: 10, bottom: -10, width: 1, backgroundColor: colours.line },
  dot: { width: 6, height: 6, marginTop: 7, marginRight: 9, borderRadius: 3, backgroundColor: colours.green },
  label: { width: width / 2 - 45, paddingRight: 10, fontSize: 14, lineHeight: 20, color: colours.ink },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: colours.greyDeep },
}));
