import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import beginning from "./images/service_icon_node.png";
import step from "./images/service_icon_node1.png";

/** A step in the progress of an order or a sheet. */
export interface ServiceProcessEntry {
  /** What was done or said. */
  content: string;
  /** When, as it is shown. */
  createDate: string;
}

const ORANGE = "#FFB23E";

/** What has become of a matter, the newest first: a line leads from marker to marker down to its beginning. */
export const ProgressList = ({ entries }: { entries: readonly ServiceProcessEntry[] }) =>
  entries.map(({ content, createDate }, place) => {
    const last = place === entries.length - 1;
    return (
      <View key={place} style={styles.entry}>
        <View style={styles.marks}>
          {!last && <View style={[styles.above, place > 0 && styles.line]} />}
          <Image source={last ? beginning : step} />
          {!last && <View style={[styles.below, styles.line]} />}
        </View>
        <View style={[styles.texts, !last && styles.apart]}>
          <Text style={styles.content}>{content}</Text>
          <Text style={styles.time}>{createDate}</Text>
        </View>
      </View>
    );
  });

const styles = StyleSheet.create({
  entry: { flexDirection: "row" },
  marks: { width: 30, alignItems: "center" },
  above: { width: 1, height: 5 },
  below: { flex: 1, width: 1 },
  line: { backgroundColor: ORANGE },
  texts: { flex: 1, paddingLeft: 5 },
  apart: { paddingBottom: 15 },
  content: { fontSize: 15, lineHeight: 20, color: colours.ink },
  time: { marginTop: 3, fontSize: 12, color: colours.grey },
});
