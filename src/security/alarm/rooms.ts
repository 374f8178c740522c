import { listFrom, parsed } from "../../common/replies";
import type { HouseRecord } from "../../host/HouseRecord";

/** The resident's rooms, out of the host's JSON text. */
export const roomsIn = (roomList: unknown): HouseRecord[] => listFrom(parsed(roomList) as HouseRecord[]);

export const roomName = ({ building_name, room_name }: HouseRecord): string =>
  `${building_name}-${room_name}`;
