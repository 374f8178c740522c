/*
 * Draws one sensor with its room, its reach and its switch, and redraws when the store changes
 * isConditioned, because it is a MobX observer. A press is only reported through onSwitch.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../../../common/colours";
import { ImageSwitch } from "../../../../common/widgets/ImageSwitch";
import { isOffline } from "../../../base/devices/deviceState";
import { roomNameOf } from "../../../base/records";
import { GatewayDeviceRow } from "../../../base/views/GatewayDeviceRow";
import type { SecuritySensor } from "./SecuritySensor";

interface Props {
  sensor: SecuritySensor;
  /** Nobody knows whether it is still as it was. */
  isUnsure: boolean;
  onSwitch(sensor: SecuritySensor, newState: boolean): unknown;
}

/** A security sensor with its switch, which shows what the cloud has confirmed. */
export const FeebiDefenseRow = observer(function FeebiDefenseRow({ sensor, isUnsure, onSwitch }: Props) {
  // Only an armed sensor turns into 未知 when unsure, since a false promise of alarms is what must
  // not be shown; a disarmed one keeps a switch that can be pressed.
  return (
    <GatewayDeviceRow device={sensor} detail={roomNameOf(sensor)} state={isOffline(sensor) ? "离线" : "在线"}>
      {sensor.isConditioned && isUnsure ? (
        <Text style={{ fontSize: 12, color: colours.grey }}>未知</Text>
      ) : (
        <ImageSwitch
          accessibilityLabel={`${sensor.deviceName}布防`}
          switchState={sensor.isConditioned}
          onSwitchStateListener={newState => onSwitch(sensor, newState)}
        />
      )}
    </GatewayDeviceRow>
  );
});
