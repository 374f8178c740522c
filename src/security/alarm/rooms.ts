import { CommonActions } from "@react-navigation/native";
import type { Params } from "../../common/Navigation";
import type { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { listFrom, parsed } from "../../common/replies";
import { whenHousesChange } from "../../common/whenHousesChange";
import { type HouseRecord, isCertified } from "../../host/HouseRecord";

/** The resident's rooms, out of the host's JSON text. */
export const roomsIn = (roomList: unknown): HouseRecord[] => listFrom(parsed(roomList) as HouseRecord[]);

export const roomName = ({ building_name, room_name }: HouseRecord): string =>
  [building_name, room_name].filter(Boolean).join("-");

/**
 * Nobody commands the alarm system of a room that isn't theirs any more: the function begins anew with the rooms that are
 * left, and with none after a logout. Its first screen sees to that.
 */
export function keepToOwnRooms({
  life,
  params,
  props,
}: Pick<CommunityBasePage<Params>, "life" | "params" | "props">): void {
  if (!params.keyPage) return;
  whenHousesChange(life, houses => {
    const rooms = roomsIn(params.roomList);
    // Of rented houses, and of another community's, the host tells nothing.
    const isLeft = (room: HouseRecord) =>
      !isCertified(room) ||
      String(room.uid) !== String(params.unitId) ||
      houses?.some(({ rid }) => String(rid) === String(room.rid));
    const left = houses ? rooms.filter(isLeft) : [];
    if (houses && left.length === rooms.length) return;
    const first = { name: "SecurityAlarmRoomList", params: { ...params, roomList: JSON.stringify(left) } };
    props.navigation.dispatch(CommonActions.reset({ index: 0, routes: [first] }));
  });
}
