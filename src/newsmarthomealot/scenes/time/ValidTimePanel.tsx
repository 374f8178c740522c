/*
 * Shows a sheet with a start and an end time above two pairs of hour and minute wheels. It holds
 * nothing itself: `times` comes from its holder, each wheel reports only the field it changes, and
 * the holder passes the new times back down. Both times above the wheels thus follow the wheels
 * before anything is confirmed.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { HourMinutePicker } from "../../../common/pickers/HourMinutePicker";
import { PickerSheet } from "../../../common/pickers/PickerSheet";
import { device } from "../../../phone/device";

/** A window of the day on the wheels, each with two digits. */
export interface WindowTimes {
  /**
   * Two digits matter: the end is compared with the start as text, where "9:00" would count as
   * later than "10:00".
   */
  startHour: string;
  startMin: string;
  endHour: string;
  endMin: string;
}

interface Props {
  visible: boolean;
  times: WindowTimes;
  /** A wheel has come to rest. */
  onChange(changed: Partial<WindowTimes>): void;
  /**
   * Also called for a tap outside the sheet.
   */
  onCancel(): void;
  onSure(): void;
}

/** Chooses from when until when. */
export function ValidTimePanel({ visible, times, onChange, onCancel, onSure }: Props) {
  const { startHour, startMin, endHour, endMin } = times;
  const start = `${startHour}:${startMin}`;
  const end = `${endHour}:${endMin}`;
  // An end that isn't later than the start falls on the next day. From 19:30, 20:00 reads "当日" and
  // 19:00 "次日"; equal times also read "次日".
  const day = end > start ? "(当日)" : "(次日)";
  // Four wheels share the width less 40: on a screen 360 wide each gets 80, so a pair takes 160 of
  // its 180.
  const look = { itemWidth: (device().width - 40) / 4, timeContainer: styles.picker };
  return (
    <PickerSheet visible={visible} title="" onCancel={onCancel} onSure={onSure} onOutsideTap={onCancel}>
      <View>
        <View style={styles.times}>
          <Time time={start} label="开始时间" />
          <View style={styles.dash} />
          <Time time={end} label={`结束时间${day}`} />
        </View>
        <View style={styles.pickers}>
          <HourMinutePicker
            {...look}
            label="开始"
            defaultHour={startHour}
            defaultMinutes={startMin}
            onHourSelected={hour => onChange({ startHour: hour })}
            onMinutesSelected={minutes => onChange({ startMin: minutes })}
          />
          <HourMinutePicker
            {...look}
            label="结束"
            defaultHour={endHour}
            defaultMinutes={endMin}
            onHourSelected={hour => onChange({ endHour: hour })}
            onMinutesSelected={minutes => onChange({ endMin: minutes })}
          />
        </View>
      </View>
    </PickerSheet>
  );
}

const Time = ({ time, label }: { time: string; label: string }) => (
  <View style={styles.time}>
    <Text style={styles.clock}>{time}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = makeStyles(({ width }) => ({
  times: { height: 70, flexDirection: "row", justifyContent: "center", alignItems: "center" },
  time: { flex: 1, alignItems: "center" },
  clock: { fontSize: 20, color: colours.ink },
  label: { marginTop: 4, fontSize: 13, color: colours.grey },
  dash: { width: 15, height: StyleSheet.hairlineWidth * 2, backgroundColor: colours.grey },
  pickers: { flexDirection: "row" },
  picker: { width: width / 2 },
}));
