/*
 * Draws a door as a button whose icon, text and background follow from its status. The tile keeps
 * no state: a tap hands the record to `onOpen`, `DoorOpening` writes `doorStatus` on that same
 * record, and the observer redraws.
 */
import { observer } from "mobx-react";
import { Image, ImageBackground, Text } from "react-native";
import { Touch } from "../../../common/Touch";
import button from "../images/button.png";
import buttonFailed from "../images/buttonFailed.png";
import doorIcon from "../images/door.png";
import failed from "../images/failed.png";
import opened from "../images/opened.png";
import waiting from "../images/waiting.png";
import { DoorVisitorStyle as styles } from "./DoorVisitorStyle";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

/**
 * Needs an entry for each status, since the tile takes its look apart without a check. The empty
 * text of `idle` makes the door's name appear instead.
 */
const looks = {
  [DoorStatus.idle]: { icon: doorIcon, text: "", background: button },
  [DoorStatus.opening]: { icon: waiting, text: "正在开门...", background: button },
  [DoorStatus.opened]: { icon: opened, text: "开门成功", background: button },
  [DoorStatus.failed]: { icon: failed, text: "开门失败", background: buttonFailed },
};

interface Props {
  door: RemoteDoorRecord;
  /**
   * Called on every tap, also while a door is opening; `DoorOpening` ignores those.
   */
  onOpen(door: RemoteDoorRecord): unknown;
}

/** A door that a tap opens, and what has become of it. */
export const DoorTile = observer(function DoorTile({ door, onOpen }: Props) {
  const { icon, text, background } = looks[door.doorStatus];
  return (
    <Touch onPress={() => onOpen(door)}>
      <ImageBackground source={background} resizeMode="stretch" style={styles.tile}>
        <Image source={icon} style={styles.tileIcon} />
        <Text numberOfLines={2} style={styles.tileText} accessibilityLiveRegion="polite">
          {text || door.deviceName}
        </Text>
      </ImageBackground>
    </Touch>
  );
});
