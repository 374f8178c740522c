import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { OptionalTouch } from "../../../common/buttons/OptionalTouch";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { FeebiUtils } from "../devices/FeebiUtils";
import type { FeebiDevice } from "../records";

interface Props {
  device: FeebiDevice;
  /** Under the name: the room, or a hint. */
  detail?: string;
  /** Beside the name, for rows that tell whether the device can be reached. */
  state?: "在线" | "离线";
  /** Given where one device of the list is to be chosen: draws the mark. */
  selected?: boolean;
  /** The right side: a state, a switch, an arrow. */
  children?: ReactNode;
  onPress?(): unknown;
}

/** A device of the gateway in a list. */
export const GatewayDeviceRow = observer(function GatewayDeviceRow(props: Props) {
  const { device, detail, state, selected, children, onPress } = props;
  const picture = FeebiUtils.getDeviceTypeImg(device.deviceId, device.zoneType);
  return (
    <OptionalTouch
      accessibilityRole={selected === undefined ? "button" : "radio"}
      accessibilityState={{ checked: selected }}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.content}>
        {selected !== undefined && <ChoiceMark checked={selected} />}
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text numberOfLines={1} style={styles.name}>
              {device.deviceName}
            </Text>
            {state && <Text style={[styles.state, state === "在线" && styles.reachable]}>{state}</Text>}
          </View>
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
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flexShrink: 1, fontSize: 16, color: colours.ink },
  state: { fontSize: 12, color: colours.grey },
  reachable: { color: colours.green },
  detail: { marginTop: 4, fontSize: 12, color: colours.grey },
}));
