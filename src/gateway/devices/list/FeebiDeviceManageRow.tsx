/*
 * Draws one row of the device list: picture, name, room if there is one, and the pencil that hands
 * the device back through `onEdit`. The row keeps no state and leaves it to its parent which
 * screen opens.
 */
import { observer } from "mobx-react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import doorBell from "../../../newsmarthomealot/images/ic_doorBell.png";
import camera from "../../../newsmarthomealot/images/icon_camera.png";
import { isServerOnly } from "../../base/devices/deviceState";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import type { FeebiDevice } from "../../base/records";
import edit from "../images/devices_edit.png";

interface Props {
  device: FeebiDevice;
  onEdit(device: FeebiDevice): void;
}

/** A device with its room. Only the pencil can be pressed. */
export const FeebiDeviceManageRow = observer(function FeebiDeviceManageRow({ device, onEdit }: Props) {
  // Read inside the observer, so that MobX draws the row again when the name of an observable
  // device is changed in place, as `onUpdateIrDevice` does.
  const { deviceName, roomName } = device;
  return (
    <View style={styles.row}>
      <View style={styles.content}>
        <Image source={pictureOf(device)} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {deviceName}
          </Text>
          {roomName ? <Text style={styles.room}>{roomName}</Text> : null}
        </View>
        <Touch accessibilityLabel={`编辑${deviceName}`} style={styles.edit} onPress={() => onEdit(device)}>
          <Image source={edit} style={styles.pencil} />
        </Touch>
      </View>
      <RowLine start={15} />
    </View>
  );
});

/**
 * The first match wins, so a device that `isServerOnly` accepts shows the door bell even if it has
 * an `sn`. `deviceType` steps in just when `deviceId` is null or undefined; a `deviceId` of 0
 * would still be used.
 */
function pictureOf(device: FeebiDevice): ImageSourcePropType | undefined {
  if (isServerOnly(device)) return doorBell;
  if (device.sn) return camera;
  return FeebiUtils.getDeviceTypeImg(device.deviceId ?? device.deviceType, device.zoneType);
}

/**
 * The texts take the width that is left, which puts the pencil at the right edge. Its touch area
 * is 15 + 20 + 15 = 50 wide and as high as the content.
 */
const styles = makeStyles(() => ({
  row: { height: 65, backgroundColor: "white" },
  content: { flex: 1, flexDirection: "row", alignItems: "center", paddingLeft: 15 },
  picture: { width: 45, height: 45, resizeMode: "contain" },
  texts: { flex: 1, marginLeft: 10 },
  name: { fontSize: 16, color: colours.ink },
  room: { marginTop: 4, fontSize: 12, color: colours.grey },
  edit: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
  pencil: { width: 20, height: 20 },
}));
