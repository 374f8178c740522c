/*
 * Shows a panel at the bottom of a dimmed modal: a bar with cancel, start, end and confirm, and a
 * single wheel below it. It keeps no state of its own. The hours object says whether the panel is
 * visible and which end is selected, and hears of presses and turns, while confirming calls only
 * the `save` that was passed in.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { Wheel } from "../../../common/pickers/Wheel";
import { Touch } from "../../../common/Touch";
import { device } from "../../../phone/device";
import { DeviceListStyle as styles } from "../DeviceListStyle";
import { type AlarmHours, hourList } from "./AlarmHours";

interface Props {
  hours: AlarmHours;
  save(): unknown;
}

/** The hours for alarms: one wheel for both ends. */
export const HourPicker = observer(function HourPicker({ hours, save }: Props) {
  const { selected } = hours;
  // Serves twice: as the text of the two middle items and, looked up by `selected`, as the wheel's
  // accessibility label.
  const ends = { start: "开始时间", end: "结束时间" };
  return (
    <ModalFrame
      visible={hours.timePickerModalVisible}
      dim="rgba(200,200,200,0.5)"
      style={{ justifyContent: "flex-end" }}
    >
      <View style={styles.hourPanel}>
        <View style={styles.hourBar}>
          <Item text="取消" onPress={hours.cancel} />
          <Item text={ends.start} on={selected === "start"} onPress={() => hours.select("start")} />
          <Item text={ends.end} on={selected === "end"} onPress={() => hours.select("end")} />
          <Item text="确认" onPress={save} />
        </View>
        <Wheel
          // Each end has a wheel of its own: one that still glides doesn't turn the other.
          key={selected}
          accessibilityLabel={ends[selected]}
          entries={hourList}
          selected={hours.hours[selected]}
          width={device().width}
          selectedColor={colours.green}
          onSelect={(_, hour) => hours.turnTo(hour)}
        />
      </View>
    </ModalFrame>
  );
});

/**
 * Cancel and confirm leave `on` out and so become buttons. The two ends pass true or false and
 * become radios, so a false must not be treated like a missing one.
 */
function Item({ text, on, onPress }: { text: string; on?: boolean; onPress(): unknown }) {
  return (
    <Touch
      accessibilityRole={on === undefined ? "button" : "radio"}
      accessibilityState={{ checked: on }}
      style={styles.hourItem}
      onPress={onPress}
    >
      <Text style={[styles.hourText, on && styles.hourTextOn]}>{text}</Text>
    </Touch>
  );
}
