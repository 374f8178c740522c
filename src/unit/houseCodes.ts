import type { HouseRecord } from "../host/HouseRecord";

/** The names by which the services of this area know a house. */
export const houseCodes = ({ uid, bid, rid }: HouseRecord) => ({
  unitId: uid,
  buildingCode: bid,
  roomCode: rid,
});
