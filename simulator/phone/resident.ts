import { RESIDENT } from "../estate/state";

/** The identifiers that the host gives to every function. */
export const resident = {
  xid: RESIDENT,
  userId: "user-1001",
  unitId: "unit-7",
  unitName: "锦绣花园",
  roomCode: "room-3-2-1201",
  telephone: "13800001001",
  realName: "林晓",
};
