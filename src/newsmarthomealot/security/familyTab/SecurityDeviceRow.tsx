/*
 * Draws one sensor as a row with its picture, its name, whether it is online and whether it is
 * armed. It works from its props alone and has nothing to press. While the state is unsure the
 * armed text is left out altogether, so that an old value isn't taken for the present one.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import { isArmed, isOnline, type SecurityDevice } from "../sensors/SecurityDevice";

interface Props {
  /**
   * The product key serves only to find the picture.
   */
  device: SecurityDevice & { productKey?: string };
  /** Nobody knows whether it is still armed. */
  isUnsure: boolean;
}

/** A sensor with its state, to be read only. */
export function SecurityDeviceRow({ device, isUnsure }: Props) {
  // The defaults give the picture lookup and the name line a string where a field is undefined;
  // null would pass through.
  const { deviceName = "", deviceType = "", productKey, online } = device;
  const armed = isArmed(device);
  return (
    <View style={styles.row}>
      <Image
        source={AIoTUtils.getAIoTHomeDeviceTypeImg({ deviceName, deviceType, productKey })}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {deviceName}
        </Text>
        <Text style={[styles.state, !isOnline(online) && styles.quiet]}>
          {isOnline(online) ? "在线" : "离线"}
        </Text>
      </View>
      {!isUnsure && <Text style={[styles.state, !armed && styles.quiet]}>{armed ? "已布防" : "未布防"}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colours.line,
  },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 6, marginHorizontal: 12 },
  name: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  state: { fontSize: 13, color: "black" },
  quiet: { color: colours.grey },
});
