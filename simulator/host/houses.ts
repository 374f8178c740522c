import type { HouseRecord } from "../../src/host/HouseRecord";
import { VarnuUserType } from "../../src/host/VarnuUserType";
import { COMMUNITY, people, ROOM } from "../estate/home/people";

export const COMMUNITY_NAME = "锦绣花园";

const { OWNER, OFFICIALER } = VarnuUserType;
const TENANT = 1;
const FAMILY = 3;

interface Community {
  uid: string;
  name: string;
}

const here: Community = { uid: COMMUNITY, name: COMMUNITY_NAME };
const next: Community = { uid: "unit-9", name: "云溪谷" };

export const communityName = (unitId: string): string =>
  [here, next].find(({ uid }) => uid === unitId)?.name ?? "";

function house(type: number, building: string, room: string, { uid, name }: Community = here): HouseRecord {
  return {
    uid,
    rid: `room-${building}-${room}`,
    bid: `building-${building}`,
    type,
    building_name: building,
    room_name: room,
    unit_name: name,
    unitName: name,
    address: `${name}${building}${room}`,
    name: people.resident.username,
  };
}

const own = { ...house(OWNER, "3栋", "1201"), rid: ROOM };
/** Bound to no home yet. */
const free = house(OWNER, "2栋", "1503", next);
const elsewhere = house(OWNER, "5栋", "801", next);
const second = house(OWNER, "8栋", "302");

/** The houses that the account may have. The last of several lies in another community. */
export const housings = {
  owner: [own, free],
  several: [own, second, house(OFFICIALER, "物业楼", "101"), elsewhere],
  official: [house(OFFICIALER, "物业楼", "101")],
  tenant: [house(TENANT, "6栋", "503")],
  none: [],
} satisfies Record<string, HouseRecord[]>;

/** What the home of the ZigBee gateways offers to an owner here besides: relatives have let them in, too. */
export const gatewayHouses = {
  parents: house(FAMILY, "5栋", "602"),
  sister: house(FAMILY, "6栋", "1104"),
  garage: house(OWNER, "地下车库", "B12"),
  second,
};

export const houseOf = (roomCode: string): HouseRecord | undefined =>
  [...Object.values<HouseRecord[]>(housings).flat(), ...Object.values(gatewayHouses)].find(
    ({ rid }) => rid === roomCode,
  );
