/*
 * Draws one house as a row with its building and room, and marks it in green with a tick if it is
 * the one shown. It keeps no state: the list above it says which house is selected and acts on a
 * tap.
 */
import { Image, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { smartHomeStyle } from "../../../../common/styles/smartHomeStyle";
import { Touch } from "../../../../common/Touch";
import type { HouseRecord } from "../../../../host/HouseRecord";
import tick from "./images/room_choose.png";

interface Props {
  roomInfo: HouseRecord;
  /** The `rid` of the house that is shown. */
  selectRoomId?: string;
  /**
   * Is called for the selected house as well, since the row doesn't hold back such a tap.
   */
  onRoomItemClick(house: HouseRecord): unknown;
}

/** A house to choose. */
export function FeebiHouseRow({ roomInfo, selectRoomId, onRoomItemClick }: Props) {
  const selected = roomInfo.rid === selectRoomId;
  return (
    <Touch
      accessibilityState={{ selected }}
      style={smartHomeStyle.roomItemContainer}
      onPress={() => onRoomItemClick(roomInfo)}
    >
      <Text
        numberOfLines={1}
        style={{ flex: 1, marginHorizontal: 15, fontSize: 16, color: selected ? colours.green : colours.ink }}
      >
        {roomInfo.building_name + roomInfo.room_name}
      </Text>
      {selected && <Image source={tick} style={smartHomeStyle.roomItemImage} />}
    </Touch>
  );
}
