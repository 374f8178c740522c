import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../../common/colours";

/** A room that can be chosen, or all of them: then it has no id. */
export interface RoomChoice {
  groupName: string;
  groupId?: string | number;
  isSelect: boolean;
}

/** A room's name, green while it is chosen. */
export const RoomTabLabel = observer(function RoomTabLabel({ room }: { room: RoomChoice }) {
  return (
    <Text style={{ fontSize: 16, color: room.isSelect ? colours.green : colours.ink }}>{room.groupName}</Text>
  );
});
