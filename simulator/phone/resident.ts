import type { HostParams } from "../../src/host/HostLaunchProps";
import { isAndroid } from "../../src/phone/device";
import { COMMUNITY, people, RESIDENT, ROOM } from "../estate/home/people";
import { photoAddress } from "../host/handset/photos";
import { COMMUNITY_NAME, housings } from "../host/houses";

const { hostUserId, username, mobile } = people.resident;

/** The visitor codes of a door for one day: a new one every so many hours. */
const door = (unitId: string, address: string, activeTime: number, first: number) => ({
  address,
  activeTime,
  unitId,
  pwdList: Array.from({ length: 24 / activeTime }, (_, slot) => String(first + slot * 7919)),
});

const [, { uid: NEXT, unit_name: NEXT_NAME }] = housings.owner;

const codes = [
  {
    unitName: COMMUNITY_NAME,
    unitId: COMMUNITY,
    unitDoors: [
      door(COMMUNITY, "3栋大堂", 2, 382_014),
      door(COMMUNITY, "东门", 4, 517_330),
      door(COMMUNITY, "地下车库", 24, 640_928),
    ],
  },
  {
    unitName: NEXT_NAME,
    unitId: NEXT,
    unitDoors: [door(NEXT, "东门", 6, 275_109), door(NEXT, "2栋大堂", 12, 803_556)],
  },
];

/** What the host gives to every function, and in the last rows to those that a tile opens without more. */
export const resident = {
  xid: RESIDENT,
  userId: hostUserId,
  unitId: COMMUNITY,
  xqId: COMMUNITY,
  unitName: COMMUNITY_NAME,
  roomCode: ROOM,
  telephone: mobile,
  realName: username,
  sex: "2",
  IDCard: "440399199003070022",
  headImageUrl: photoAddress("lin-xiao.png"),
  hasHouse: true,
  roomList: JSON.stringify(housings.owner),
  park: "101",
  homeRentCarCash: true,
  functionName: "开启道闸",
  get passwordGroupArray() {
    return isAndroid() ? JSON.stringify(codes) : codes;
  },
} satisfies HostParams;
