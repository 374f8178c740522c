import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { SceneDeviceChoice } from "../../automation/editorRows";

interface Props {
  name?: string;
  does: string;
}

/** What a condition or an action is about, under its title. */
export const RowDetail = ({ name, does }: Props) => (
  <View style={styles.line}>
    <Text numberOfLines={1} style={styles.text}>
      {name}
    </Text>
    <Text numberOfLines={1} style={[styles.text, styles.does]}>
      {does}
    </Text>
  </View>
);

/** A device without an id came with a template, and the home has none of its kind yet. */
export const DeviceDetail = ({ device }: { device: SceneDeviceChoice }) => (
  <RowDetail name={device.deviceName} does={device.deviceId ? device.func.statusName : "暂无设备"} />
);

const styles = StyleSheet.create({
  line: {
    minHeight: 44,
    flexDirection: "row",
    // What doesn't fit beside a name stands beneath it.
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignContent: "center",
    columnGap: 10,
    padding: 10,
    backgroundColor: colours.groundSoft,
  },
  text: { fontSize: 15, color: colours.green },
  does: { marginLeft: "auto" },
});
