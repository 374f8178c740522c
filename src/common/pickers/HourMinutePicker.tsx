import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { device } from "../../phone/device";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { SceneNumberWheel } from "./SceneNumberWheel";

interface Props {
  defaultHour?: number | string;
  defaultMinutes?: number | string;
  /** The wheels can't be turned. */
  isEdit?: boolean;
  /** The width of each wheel. */
  itemWidth?: number;
  /** Narrows the picker, which is as wide as the window. */
  timeContainer?: StyleProp<ViewStyle>;
  /** What the time is for, said before "小时" and "分钟" to those who can't see it. */
  label?: string;
  onHourSelected?(hour: string): void;
  onMinutesSelected?(minutes: string): void;
}

const HEIGHT = 224.5;

/** A time of day, chosen on two wheels. */
export function HourMinutePicker({
  defaultHour = "00",
  defaultMinutes = "00",
  isEdit = false,
  itemWidth = (device().width - 40) / 2,
  timeContainer,
  label = "",
  onHourSelected,
  onMinutesSelected,
}: Props) {
  return (
    <View style={[styles.picker, timeContainer]}>
      <View style={StyleSheet.absoluteFill}>
        {[-2, -1, 0, 1, 2].map(distance => (
          <View key={distance} style={[styles.band, distance === 0 && styles.chosen]} />
        ))}
      </View>
      <View style={styles.wheels} onStartShouldSetResponderCapture={() => isEdit}>
        <SceneNumberWheel
          maxCount={23}
          // As a text: the wheel takes the number 0 for none.
          value={String(defaultHour)}
          width={itemWidth}
          height={HEIGHT}
          selectPostion="flex-end"
          selectItemStyle={styles.hour}
          accessibilityLabel={`${label}小时`}
          onSelect={onHourSelected}
        />
        <SceneNumberWheel
          maxCount={59}
          value={String(defaultMinutes)}
          width={itemWidth}
          height={HEIGHT}
          selectPostion="flex-start"
          selectItemStyle={styles.minutes}
          accessibilityLabel={`${label}分钟`}
          onSelect={onMinutesSelected}
        />
      </View>
      <View style={[styles.veil, styles.top]} />
      <View style={[styles.veil, styles.bottom]} />
    </View>
  );
}

const styles = makeStyles(({ width }) => ({
  picker: { width, height: HEIGHT, overflow: "hidden" },
  band: { flex: 1, borderBottomWidth: 0.5, borderColor: colours.line, backgroundColor: colours.mist },
  chosen: { backgroundColor: "white" },
  wheels: { flexDirection: "row", justifyContent: "center", gap: 40 },
  hour: { marginRight: 5 },
  minutes: { marginLeft: 5 },
  veil: {
    position: "absolute",
    left: 0,
    right: 0,
    backgroundColor: colours.mist,
    opacity: 0.75,
    pointerEvents: "none",
  },
  top: { top: 0, height: 17.96 },
  bottom: { bottom: 0, height: 15.715 },
}));
