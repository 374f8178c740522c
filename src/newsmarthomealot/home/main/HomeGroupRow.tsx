/*
 * Draws one group with two separate touch areas: the wide one reports the group for switching, the
 * small one for managing. Whether the group is current is worked out on each drawing from the
 * controller, while the red dot comes later from an asynchronous look-up and is kept in the row's
 * own state. Both callbacks receive the whole record.
 */
import { useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import type { FamilyGroupRecord } from "../../../smartHome/records";
import { hasRedDot } from "../../base/family/redDots";
import { RoleBadge } from "../../components/RoleBadge";
import groupTick from "../../images/groupTick.png";
import type { HomeController } from "../HomeController";

interface Props {
  roomInfo: FamilyGroupRecord;
  viewHomeCL: HomeController;
  onRoomItemClick(group: FamilyGroupRecord): void;
  onBtnMoreClick(group: FamilyGroupRecord): void;
}

/** A family group in the list that the header opens: a tap switches to it, its button manages it. */
export function HomeGroupRow({ roomInfo, viewHomeCL, onRoomItemClick, onBtnMoreClick }: Props) {
  // Without a current group the right side is undefined, so no row with an id is ticked.
  const current = roomInfo.groupId === viewHomeCL.getCurrentGroup()?.groupId;
  // Identity 0 marks the owner. It decides the badge, the button's word and whether red dots are
  // looked up at all.
  const owner = roomInfo.identity === 0;
  const [unopened, setUnopened] = useState(false);
  useLife(async life => {
    if (!owner) return;
    const { groupId, addressNum } = roomInfo;
    // The way to a house is marked only for a group that has none.
    const dots = [hasRedDot(groupId, "redThree"), !addressNum && hasRedDot(groupId, "redFour")];
    // One open mark is enough for the dot. With an addressNum of 2 the second entry is plain
    // false, which Promise.all passes through, so redThree alone decides; with 0 or undefined,
    // redFour counts too.
    setUnopened((await life.until(Promise.all(dots))).includes(true));
  });
  return (
    <View style={styles.row}>
      <Touch
        style={styles.group}
        accessibilityRole="radio"
        accessibilityState={{ checked: current }}
        onPress={() => onRoomItemClick(roomInfo)}
      >
        <View style={styles.tick}>{current && <Image source={groupTick} style={styles.tick} />}</View>
        <Text numberOfLines={1} style={styles.name}>
          {roomInfo.groupName}
        </Text>
        <RoleBadge owner={owner} />
      </Touch>
      <Touch style={styles.button} hitSlop={8} onPress={() => onBtnMoreClick(roomInfo)}>
        <Text style={styles.buttonText}>{owner ? "管理" : "更多"}</Text>
        {unopened && <View style={styles.dot} />}
      </Touch>
    </View>
  );
}

/**
 * The tick's box keeps its 18 points in rows that aren't current, so the names stay aligned. The
 * row's height follows the screen's: 64 points on one 800 high.
 */
const styles = makeStyles(({ height }) => ({
  row: { height: 0.08 * height, flexDirection: "row", alignItems: "center", paddingRight: 16 },
  group: { flex: 1, alignSelf: "stretch", flexDirection: "row", alignItems: "center", paddingHorizontal: 16 },
  tick: { width: 18, height: 18 },
  name: { marginLeft: 10, flexShrink: 1, fontSize: 14, color: colours.ink },
  button: {
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: colours.green,
  },
  dot: {
    position: "absolute",
    right: -3,
    top: -3,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colours.red,
  },
  buttonText: { fontSize: 12, color: colours.green },
}));
