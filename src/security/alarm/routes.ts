/*
 * Lists the alarm function's two screens for the route table, each with a function that gives its
 * component and one that gives example parameters, built around a single made-up room.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AlarmTerminalList } from "./AlarmTerminalList";
import { SecurityAlarmRoomList } from "./SecurityAlarmRoomList";

const room = {
  uid: "unit-7",
  rid: "room-3-1201",
  building_name: "3栋",
  room_name: "1201",
  unit_name: "",
  type: 2,
};
const resident = { xid: "xid-1001", roomList: JSON.stringify([room]) };

export const alarmRoutes = {
  SecurityAlarmRoomList: { screen: () => SecurityAlarmRoomList, example: () => resident },
  AlarmTerminalList: {
    screen: () => AlarmTerminalList,
    // This uid is the room's `uid` and `rid` joined by an underscore.
    example: () => ({ ...resident, uid: "unit-7_room-3-1201", gatewayList: [] }),
  },
} satisfies RouteTable;
