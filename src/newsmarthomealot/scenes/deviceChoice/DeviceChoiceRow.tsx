import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";
import deviceIcon from "../../images/device_smart_switch.png";

/** What can be chosen: a device, or a sensor's arming, which has the name of its automation. */
export interface DeviceChoice {
  deviceId?: string;
  deviceName?: string;
  automaticName?: string;
}

interface Props<Device> {
  device: Device;
  onPress(device: Device): void;
}

export const DeviceChoiceRow = observer(function DeviceChoiceRow<Device extends DeviceChoice>({
  device,
  onPress,
}: Props<Device>) {
  return (
    <Touch onPress={() => onPress(device)}>
      <View style={styles.row}>
        <Image source={deviceIcon} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {device.deviceName || device.automaticName}
        </Text>
        <Image source={arrowRight} style={styles.arrow} />
      </View>
      <RowLine start={15} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  row: { height: 60, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  icon: { width: 50, height: 50, marginRight: 10 },
  name: { flex: 1, fontSize: 16, color: colours.ink },
  arrow: { width: 8, height: 14 },
});
