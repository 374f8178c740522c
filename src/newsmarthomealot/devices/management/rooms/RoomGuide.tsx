/*
 * Dims the screen and explains the long press on a sample tile, with a hand, a sentence and a
 * button below it. The tile is the real `DeviceTile`, but it gets no callbacks and its frame lets
 * no touches through, so it can't open or move anything. The parent decides through `visible` when
 * the guide shows; nothing here remembers that it was seen.
 */
import { Image, Text, View } from "react-native";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import hand from "../../../images/ic_hand_guide.png";
import { DeviceTile } from "./DeviceTile";

interface Props {
  visible: boolean;
  onClose(): void;
}

/**
 * No real device: it has no id, just a name for the tile to show and a type.
 */
const sample = { deviceName: "客厅的灯", deviceType: AIoTDeviceType.ID_SMART_SWITCH };

/** Shows a resident once how a device moves to another room. */
export const RoomGuide = ({ visible, onClose }: Props) => (
  <ModalFrame visible={visible} dim="rgba(0,0,0,0.75)" style={styles.layer}>
    <View aria-hidden style={styles.frame}>
      <DeviceTile device={sample} />
    </View>
    <View style={styles.column}>
      <Image source={hand} style={styles.hand} />
      <Text style={styles.text}>长按设备块,可调整分组</Text>
      <Touch style={styles.button} onPress={onClose}>
        <Text style={styles.text}>我知道了</Text>
      </Touch>
    </View>
  </ModalFrame>
);

/**
 * The layer's content starts at the top left, so the sample tile stands at a fixed distance from
 * the top: the status bar's offset and 74 more.
 */
const styles = makeStyles(() => ({
  layer: {
    justifyContent: "flex-start",
    alignItems: "flex-start",
    paddingTop: ScreenUtil.getAiotStatusBarOffset() + 44 + 30,
  },
  frame: { marginLeft: 15, padding: 5, borderRadius: 5, backgroundColor: "white", pointerEvents: "none" },
  column: { width: 200, marginLeft: 50, marginTop: 10, gap: 15, alignItems: "center" },
  hand: { width: 40, height: 60 },
  text: { fontSize: 16, color: "white" },
  button: {
    height: 40,
    paddingHorizontal: 20,
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: "white",
  },
}));
