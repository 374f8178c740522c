/*
 * Draws one alarm record with its icon, text and time, and above it the date if the record opens a
 * day. The two flags come from outside, since a row can't see its neighbours. The connecting line
 * belongs to the upper of two rows.
 */
import { memo } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../colours";
import { DateFormat } from "../DateFormat";
import alarm from "./images/alarm.png";
import { dayText, type PlaceInDay, type UserAlarmRecord, weekDay } from "./UserAlarmRecord";

/**
 * The flags arrive as plain booleans, so `memo` can skip rows that stay the same. When a later
 * record of the same day is appended, the former last row gets `endsDay` false and is drawn again
 * with its line.
 */
interface Props extends PlaceInDay {
  record: UserAlarmRecord;
}

/** A record on the time line. The day's first one stands under its date; a line leads on to the next, but for the last. */
export const AlarmRecordRow = memo(function AlarmRecordRow({ record, startsDay, endsDay }: Props) {
  const { alarmTime, content } = record;
  return (
    <>
      {startsDay && (
        <View style={styles.day}>
          <View style={styles.bar} />
          <Text style={styles.weekDay}>{weekDay(alarmTime)}</Text>
          <Text style={styles.date}>{dayText(alarmTime)}</Text>
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.lineSide}>
          <Image source={alarm} style={styles.icon} />
          {!endsDay && <View style={styles.line} />}
        </View>
        <View style={styles.texts}>
          <Text style={styles.content}>{content}</Text>
          <Text style={styles.time}>{DateFormat.formatDate(alarmTime, "hh:mm:ss")}</Text>
        </View>
      </View>
    </>
  );
});

/**
 * `line` fills what the icon leaves of the row's height, which the texts usually set. Space
 * between records therefore belongs in the bottom padding of `texts`: a margin on `row` would
 * break the line.
 */
const styles = StyleSheet.create({
  day: { flexDirection: "row", alignItems: "center", paddingVertical: 12 },
  bar: { width: 4, height: 16, marginRight: 11, backgroundColor: colours.green },
  weekDay: { fontSize: 16, color: colours.ink },
  date: { marginLeft: 10, fontSize: 14, color: colours.grey },
  row: { flexDirection: "row", paddingHorizontal: 15 },
  lineSide: { width: 30, alignItems: "center" },
  icon: { width: 30, height: 30 },
  line: { flex: 1, width: 1, backgroundColor: colours.green },
  texts: { flex: 1, marginLeft: 12, paddingTop: 5, paddingBottom: 20 },
  content: { fontSize: 16, color: colours.ink },
  time: { marginTop: 5, fontSize: 14, color: colours.grey },
});
