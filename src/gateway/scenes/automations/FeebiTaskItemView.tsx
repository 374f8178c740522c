/*
 * Draws one automation as a card, two to a row: a picture chosen by its trigger, its name below,
 * and a switch laid over the picture part. It keeps no state of its own. Both presses hand the
 * same task object back to the caller, and as an observer the card is drawn again when an
 * observable field that it has read, such as `status`, changes.
 */
import { observer } from "mobx-react";
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import off from "../../base/images/linkage_switch_gray_bg.png";
import type { FeebiTask } from "./FeebiTask";

interface Props {
  linkageInfo: FeebiTask;
  top?: number;
  /** The card's, where it doesn't stand on white. */
  linkageBgColor?: string;
  onItemClick(task: FeebiTask): unknown;
  /**
   * The card doesn't turn its own switch; the picture follows only when the caller has changed
   * `status`.
   */
  onSwitchButtonClick(task: FeebiTask): unknown;
}

/** Two cards fit side by side. */
export const cardSize = perDevice(({ width: window }) => {
  // The 50 are the side margins of two cards, 4 × 12.5 from `styles.card`, so the two have to
  // change together. A window 370 wide gives cards of 160 × 100.
  const width = (window - 50) / 2;
  return { width, height: 0.625 * width };
});

/** An automation: what sets it off, its name, and its switch. */
export const FeebiTaskItemView = observer(function FeebiTaskItemView(props: Props) {
  const { linkageInfo: task, top, linkageBgColor = colours.ground, onItemClick, onSwitchButtonClick } = props;
  const { taskName, type, deviceType, zoneType, status } = task;
  // A missing status becomes NaN, which isn't 0, so it counts as on; "0" and 0 are both off.
  const isOn = Number(status) !== 0;
  const [ground, icon, switchPicture] = FeebiUtils.getDevicePicList(type, deviceType, zoneType, status);
  // Spreading splits by code points, so the cut after eight can't halve an emoji's surrogate pair.
  // A name of nine characters shows eight and "...".
  const letters = [...taskName];
  return (
    <View style={[styles.card, { marginTop: top }]}>
      <Touch
        accessibilityLabel={taskName}
        style={[styles.face, { backgroundColor: linkageBgColor }]}
        onPress={() => onItemClick(task)}
      >
        <View style={styles.upper}>
          {isOn && <Picture source={ground} style={styles.ground} />}
          <Picture source={icon} style={styles.icon} />
        </View>
        <Text numberOfLines={1} style={styles.name}>
          {letters.length > 8 ? `${letters.slice(0, 8).join("")}...` : taskName}
        </Text>
      </Touch>
      <Touch
        accessibilityRole="switch"
        accessibilityState={{ checked: isOn }}
        accessibilityLabel={`${taskName}的开关`}
        hitSlop={8}
        style={styles.switch}
        onPress={() => onSwitchButtonClick(task)}
      >
        <Picture source={isOn ? switchPicture : off} style={styles.switchPicture} />
      </Touch>
    </View>
  );
});

interface PictureProps {
  /** A trigger that isn't known has none. */
  source?: ImageSourcePropType;
  style: object;
}

const Picture = ({ source, style }: PictureProps) =>
  source ? <Image source={source} style={style} /> : null;

const styles = makeStyles(() => {
  const { width, height } = cardSize;
  const upper = (2 * height) / 3;
  // Follows the card's width, while `top` centres it in the upper two thirds: on a card of 160 ×
  // 100 that part is 66.7 high and the switch 28.8, so it starts 18.9 down.
  const switchHeight = 0.18 * width;
  return {
    card: { width, height, marginHorizontal: 12.5 },
    face: { flex: 1, borderRadius: 5, overflow: "hidden" },
    upper: { height: upper, justifyContent: "center" },
    ground: { position: "absolute", width, height: upper },
    icon: { width: 0.25 * width, height: 0.25 * width, marginLeft: 0.125 * width },
    name: { lineHeight: height / 3, fontSize: 14, color: colours.ink, textAlign: "center" },
    switch: { position: "absolute", right: 0.06 * width, top: (upper - switchHeight) / 2 },
    switchPicture: { width: 0.39 * width, height: switchHeight },
  };
});
