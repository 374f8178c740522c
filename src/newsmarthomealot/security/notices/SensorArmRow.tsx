/*
 * Draws a sensor as two touch areas: a header holding the switch, and the alarms beneath it. The
 * sensor comes in through the props and taps go back out through the callbacks, so the row keeps
 * no state; `observer` redraws it when observable data it has read change. `hideRecords` takes the
 * lower area away altogether. Otherwise the presence of `records` decides both what that area
 * shows and what a tap on it does.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import arrow from "../../images/close_more.png";
import { AlarmEntry } from "../sensors/AlarmEntry";
import type { AlarmRecord, SecurityDevice } from "../sensors/SecurityDevice";
import { alarmKey } from "../sensors/SecurityStore";
import { SensorHeader } from "../sensors/SensorHeader";

interface Props {
  itemData: SecurityDevice;
  /** Nobody knows whether it is still armed. */
  isUnsure: boolean;
  /** The user may not see alarms. */
  hideRecords: boolean;
  onItemClick(sensor: SecurityDevice): void;
  switchValueChange(sensor: SecurityDevice, arm: boolean): unknown;
  /** Asks for alarms that couldn't be read. */
  onRetryRecords(): unknown;
}

/** As many alarms as a row shows. */
const LATEST = 3;

/** A sensor with its switch and its latest alarms. */
export const SensorArmRow = observer(function SensorArmRow(props: Props) {
  const { itemData, isUnsure, hideRecords, onItemClick, switchValueChange, onRetryRecords } = props;
  // Missing and empty mean different things. Without a list the lower area offers a retry and a
  // tap calls `onRetryRecords`; an empty list says that there are no alarms and a tap opens the
  // sensor.
  const { records } = itemData;
  const open = () => onItemClick(itemData);
  return (
    <View>
      {/* Takes taps without being one element to a screen reader, which must reach the switch inside. */}
      <Touch accessible={false} accessibilityRole="none" dim={1} onPress={open}>
        <SensorHeader
          sensor={itemData}
          isUnsure={isUnsure}
          onArm={arm => switchValueChange(itemData, arm)}
          caption="报警通知"
        />
      </Touch>
      {hideRecords ? (
        <View style={styles.gap} />
      ) : (
        <Touch dim={1} onPress={records ? open : onRetryRecords}>
          <Text style={styles.caption}>报警记录</Text>
          {records ? <LatestAlarms records={records} /> : <Text style={styles.note}>加载失败，点击重试</Text>}
        </Touch>
      )}
    </View>
  );
});

function LatestAlarms({ records }: { records: AlarmRecord[] }) {
  if (records.length === 0) return <Text style={styles.note}>暂无报警记录</Text>;
  // Nothing is sorted here, so the list must come with the newest alarm first. Of 5 records the
  // first 3 are shown with the "more" line, which also appears at exactly 3; with 2 there is just
  // a gap. A single record is both first and last.
  const latest = records.slice(0, LATEST);
  return (
    <>
      {latest.map((record, place) => (
        <AlarmEntry
          key={alarmKey(record)}
          record={record}
          isFirst={place === 0}
          isLast={place === latest.length - 1}
        />
      ))}
      {records.length < LATEST ? (
        <View style={styles.gap} />
      ) : (
        <View style={styles.more}>
          <Text style={styles.moreText}>更多</Text>
          <Image source={arrow} style={styles.arrow} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  gap: { height: 20 },
  caption: { marginTop: 8, marginHorizontal: 15, fontSize: 14, color: colours.ink },
  note: { paddingVertical: 20, fontSize: 14, color: colours.grey, textAlign: "center" },
  more: { height: 40, flexDirection: "row", justifyContent: "center", alignItems: "center", gap: 5 },
  moreText: { fontSize: 14, color: colours.grey },
  arrow: { width: 8, height: 12 },
});
