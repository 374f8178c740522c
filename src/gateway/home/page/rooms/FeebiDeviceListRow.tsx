import { observer } from "mobx-react";
import { Image, type ImageSourcePropType, type StyleProp, Text, type TextStyle, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import arrow from "../../../../images/close_more.png";
import { isOffline } from "../../../base/devices/deviceState";
import type { FeebiDevice } from "../../../base/records";

interface Props {
  device: FeebiDevice;
  leftImg?: ImageSourcePropType;
  /** Tells below the name whether the device can be reached. */
  isShowStatus?: boolean;
  /** At the end stands a picture instead of an outlined text, or with `isMixText` a plain text with an arrow. */
  isImageBtn?: boolean;
  rightImg?: ImageSourcePropType;
  isMixText?: boolean;
  isMixTextContent?: string;
  rigthText?: string;
  rigthtextStyle?: StyleProp<TextStyle>;
  enableBtn?: boolean;
  /** For a picture that is a switch: whether it is on. */
  isOn?: boolean;
  onDeviceBtnClick?(device: FeebiDevice): unknown;
}

/** A device with one control at the row's end, which alone can be pressed. */
export const FeebiDeviceListRow = observer(function FeebiDeviceListRow(props: Props) {
  const { device, leftImg, isShowStatus, enableBtn = true, isOn, onDeviceBtnClick } = props;
  const isAway = isOffline(device);
  const isSwitch = isOn !== undefined;
  return (
    <View style={styles.row}>
      <Image source={leftImg} style={[styles.picture, isShowStatus && isAway && styles.away]} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {device.deviceName}
        </Text>
        {isShowStatus && <Text style={styles.state}>{isAway ? "离线" : "在线"}</Text>}
      </View>
      <Touch
        disabled={!enableBtn}
        accessibilityRole={isSwitch ? "switch" : "button"}
        accessibilityState={{ disabled: !enableBtn, ...(isSwitch && { checked: isOn }) }}
        accessibilityLabel={labelOf(props)}
        style={styles.control}
        onPress={() => onDeviceBtnClick?.(device)}
      >
        <Control {...props} />
      </Touch>
    </View>
  );
});

/** Several rows may end alike: a screen reader has to tell them apart. */
function labelOf({ device, isOn, isImageBtn, isMixText, isMixTextContent, rigthText = "添加" }: Props) {
  if (isOn !== undefined) return `${device.deviceName}的开关`;
  if (!isImageBtn) return `${rigthText}${device.deviceName}`;
  return isMixText ? `${device.deviceName}，${isMixTextContent}` : `打开${device.deviceName}`;
}

function Control({
  isImageBtn,
  rightImg,
  isMixText,
  isMixTextContent = "",
  rigthText = "添加",
  rigthtextStyle,
}: Props) {
  if (!isImageBtn) return <Text style={[styles.outlined, rigthtextStyle]}>{rigthText}</Text>;
  if (!isMixText) return <Image source={rightImg} style={styles.button} />;
  return (
    <>
      <Text style={styles.words}>{isMixTextContent}</Text>
      <Image source={arrow} style={styles.arrow} />
    </>
  );
}

/** Of a row with its line, in points. */
export const ROW_HEIGHT = 61;

const styles = makeStyles(() => ({
  row: {
    height: ROW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    paddingLeft: 15,
    borderBottomWidth: 1,
    borderColor: colours.lineFaint,
    backgroundColor: "white",
  },
  picture: { width: 50, height: 50, resizeMode: "contain" },
  away: { opacity: 0.4 },
  texts: { flex: 1, marginHorizontal: 10 },
  name: { fontSize: 16, color: colours.ink },
  state: { marginTop: 3, fontSize: 12, color: colours.grey },
  control: {
    minWidth: 60,
    height: 60,
    paddingRight: 15,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
  button: { width: 45, height: 45 },
  words: { fontSize: 14, color: colours.grey },
  arrow: { width: 7, height: 12, marginLeft: 6, resizeMode: "contain" },
  outlined: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: colours.green,
    fontSize: 14,
    color: colours.green,
  },
}));
