import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { OptionalTouch } from "../../../../common/buttons/OptionalTouch";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { RowLine } from "../../../../common/rows/RowLine";
import { FeebiUtils } from "../devices/FeebiUtils";
import type { FeebiDevice } from "../records";

interface Props {
  device: FeebiDevice;
  /** Under the name: the room, or a hint. */
  detail?: string;
  /** Before the picture: a mark of choice. */
  start?: ReactNode;
  /** The right side: a state, a switch, an arrow. */
  children?: ReactNode;
  onPress?(): unknown;
}

/** A device of the gateway in a list. */
export const GatewayDeviceRow = observer(function GatewayDeviceRow(props: Props) {
  const { device, detail, start, children, onPress } = props;
  const picture = FeebiUtils.getDeviceTypeImg(device.deviceId, device.zoneType);
  return (
    <OptionalTouch style={styles.row} onPress={onPress}>
      <View style={styles.content}>
        {start}
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {device.deviceName}
          </Text>
          {detail ? <Text style={styles.detail}>{detail}</Text> : null}
        </View>
        {children}
      </View>
      <RowLine start={15} />
    </OptionalTouch>
  );
});

const styles = makeStyles(() => ({
  row: { backgroundColor: "white" },
  content: {
    minHeight: 65,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  picture: { width: 45, height: 45, resizeMode: "contain" },
  texts: { flex: 1 },
  name: { fontSize: 16, color: colours.ink },
  detail: { marginTop: 4, fontSize: 12, color: colours.grey },
}));
