/*
 * Draws one alarm as a green dot with its time and description beside it, and up to two pieces of
 * vertical line. Each entry draws only its own pieces, and they meet those of its neighbours at
 * the edges, so the time line looks unbroken without anything spanning the list.
 */
import { memo } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { DateFormat } from "../../../common/DateFormat";
import { makeStyles } from "../../../common/perDevice";
import type { AlarmRecord } from "./SecurityDevice";

interface Props {
  record: AlarmRecord;
  isFirst: boolean;
  isLast: boolean;
}

/** One alarm on a time line, which runs from the first dot to the last. */
export const AlarmEntry = memo(function AlarmEntry({ record, isFirst, isLast }: Props) {
  // The line pieces come before the dot, so the dot is painted over them. A sole alarm is both
  // first and last and gets no line.
  return (
    <View style={styles.entry}>
      {!isFirst && <View style={[styles.line, styles.above]} />}
      {!isLast && <View style={[styles.line, styles.below]} />}
      <View style={styles.dot} />
      <Text style={styles.text}>
        {DateFormat.formatDate(record.timestamp, "yyyy-MM-dd hh:mm")}
        {"\n"}
        {record.desc}
      </Text>
    </View>
  );
});

/** The middle of the dot, from the top of its entry. */
const MIDDLE = 18;

/**
 * The line runs through the dot's centre: 15 padding + 4 half dot - 0.5 half line = 18.5 across,
 * and 8 padding + 6 margin + 4 half dot = 18 down, which is MIDDLE.
 */
const styles = makeStyles(() => ({
  entry: { flexDirection: "row", paddingHorizontal: 15, paddingVertical: 8 },
  line: { position: "absolute", left: 18.5, width: 1, backgroundColor: colours.line },
  above: { top: 0, height: MIDDLE },
  below: { top: MIDDLE, bottom: 0 },
  dot: {
    width: 8,
    height: 8,
    marginTop: MIDDLE - 12,
    marginRight: 12,
    borderRadius: 4,
    backgroundColor: colours.green,
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colours.grey },
}));
