/*
 * Draws a one-line warning from the device's record. Being an observer, it is drawn again when an
 * observable `deviceStatus` changes.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { makeStyles } from "../../common/perDevice";
import type { AIoTDeviceRecord } from "../records";

/** A strip above a panel while its device is offline. It only informs. */
export const OfflineNotice = observer(function OfflineNotice({ device }: { device: AIoTDeviceRecord }) {
  // Compared with 0 exactly: a device that never told its status has `undefined` here and gets no
  // strip.
  if (device.deviceStatus !== 0) return null;
  return (
    <Text accessibilityRole="alert" style={styles.strip}>
      设备处于离线状态，暂时无法操作
    </Text>
  );
});

const styles = makeStyles(() => ({
  strip: {
    alignSelf: "stretch",
    height: 20,
    lineHeight: 20,
    fontSize: 12,
    textAlign: "center",
    color: "#8a5a00",
    backgroundColor: "#ffe9a8",
  },
}));
