/*
 * Draws a sensor's picture, name, arming and battery, with a control to arm or disarm it. Nothing
 * here changes the sensor: a press goes out through `onArm`, and the row redraws when the
 * observable record has been changed in place. While an armed sensor is in doubt, the switch gives
 * way to a button that can only disarm.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { ImageSwitch } from "../../../common/widgets/ImageSwitch";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import full from "../../images/electricityFull.png";
import low from "../../images/electricityLow.png";
import normal from "../../images/electricityNormal.png";
import { isArmed, isOnline, type SecurityDevice } from "./SecurityDevice";

interface Props {
  sensor: SecurityDevice;
  /** The resident wants it armed, or disarmed. The switch follows the record. */
  onArm(arm: boolean): unknown;
  /** Nobody knows of any sensor whether it is still as it was. */
  isUnsure?: boolean;
  /** Stands under the switch. */
  caption?: string;
}

/** A sensor: what it is, whether it is armed and reachable, and the switch for that. */
export const SensorHeader = observer(function SensorHeader({ sensor, onArm, isUnsure, caption }: Props) {
  // A sensor that never told whether it is online is shown as away here, yet `armSensor` turns
  // down only those that told they are away.
  const { deviceType, automaticName, online, battery } = sensor;
  const picture = AIoTUtils.getAIoTDeviceTypeImg(deviceType);
  const armed = isArmed(sensor);
  // Doubt counts only against an armed sensor. State 1 with `isUnsure` gives false, so neither
  // "armed" nor a switch is shown; state 0 with `isUnsure` gives true and is shown as not armed.
  const isTold = !armed || !(isUnsure || sensor.isUnsure);
  return (
    <View style={styles.row}>
      <View style={styles.picture}>{picture && <Image source={picture} style={styles.picture} />}</View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {automaticName}
        </Text>
        <View style={styles.state}>
          {isTold && <Text style={[styles.small, armed && styles.armed]}>{armed ? "已启动" : "未启动"}</Text>}
          {isOnline(online) ? <Battery percent={battery} /> : <Text style={styles.small}>离线</Text>}
        </View>
      </View>
      <View style={styles.switch}>
        {isTold ? (
          <ImageSwitch
            switchState={armed}
            accessibilityLabel={`${automaticName ?? ""}布防`}
            onSwitchStateListener={onArm}
          />
        ) : (
          // Whoever stands at home while it rings has to get it quiet all the same.
          <Touch hitSlop={10} style={styles.unknown} onPress={() => onArm(false)}>
            <Text style={styles.small}>未知</Text>
            <Text style={[styles.small, styles.armed]}>点击撤防</Text>
          </Touch>
        )}
        {caption && <Text style={styles.caption}>{caption}</Text>}
      </View>
    </View>
  );
});

function Battery({ percent }: { percent: SecurityDevice["battery"] }) {
  // The empty text has to be caught before `Number`, which would turn it into 0 and show an empty
  // battery.
  const charge = percent === undefined || percent === null || percent === "" ? 100 : Number(percent);
  // 100 is full, 34 to 99 normal, and 33 or less low. Text that is no number becomes NaN, fails
  // both comparisons and ends as low too.
  const picture = charge === 100 ? full : charge > 33 ? normal : low;
  return <Image source={picture} accessibilityLabel={`电量${charge}%`} style={styles.battery} />;
}

/**
 * `picture` sizes both the frame and the image in it, so the texts keep their place when a device
 * type has no picture.
 */
const styles = makeStyles(() => ({
  row: { minHeight: 57, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  picture: { width: 50, height: 50 },
  texts: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 16, color: colours.ink },
  state: { flexDirection: "row", alignItems: "center", gap: 10, marginTop: 4 },
  small: { fontSize: 12, color: colours.grey },
  armed: { color: colours.green },
  battery: { width: 22, height: 12 },
  switch: { alignItems: "center" },
  unknown: { alignItems: "center", gap: 4 },
  caption: { marginTop: 3, fontSize: 10, color: colours.grey },
}));
