import { COMMUNITY, people, RESIDENT, ROOM } from "../estate/home/people";

const { hostUserId, username, mobile } = people.resident;

/** The identifiers that the host gives to every function. */
export const resident = {
  xid: RESIDENT,
  userId: hostUserId,
  unitId: COMMUNITY,
  unitName: "锦绣花园",
  roomCode: ROOM,
  telephone: mobile,
  realName: username,
};
