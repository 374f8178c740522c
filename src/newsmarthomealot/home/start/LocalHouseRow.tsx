/*
 * Draws one house as a row and reports a tap with the whole record. The row keeps no state:
 * whether it is chosen follows from comparing its id with the controller's current local group on
 * each render.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { smartHomeStyle } from "../../../common/styles/smartHomeStyle";
import { Touch } from "../../../common/Touch";
import type { HouseRecord } from "../../../host/HouseRecord";
import roomTick from "../../images/roomTick.png";
import type { HomeController } from "../HomeController";

interface Props {
  roomInfo: HouseRecord;
  viewHomeCL: HomeController;
  /**
   * May be left out; a tap then does nothing.
   */
  onRoomItemClick?(house: HouseRecord): void;
}

/** A house that may name the new home; the proposed one is ticked. */
export function LocalHouseRow({ roomInfo, viewHomeCL, onRoomItemClick }: Props) {
  // The row isn't an observer itself, so the tick moves when its parent renders it again.
  const chosen = roomInfo.groupId === viewHomeCL.getCurrentLocalGroup().groupId;
  return (
    <Touch
      style={[smartHomeStyle.roomItemContainer, styles.row]}
      accessibilityState={{ selected: chosen }}
      onPress={() => onRoomItemClick?.(roomInfo)}
    >
      <Text style={[styles.name, { color: chosen ? colours.green : colours.ink }]}>{roomInfo.groupName}</Text>
      {chosen && <Image source={roomTick} style={smartHomeStyle.roomItemImage} />}
    </Touch>
  );
}

/**
 * The name may shrink, so a long one wraps instead of pushing the tick out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  name: { marginLeft: 32, flexShrink: 1, fontSize: 15 },
});
