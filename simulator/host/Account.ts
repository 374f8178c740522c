import { makeAutoObservable } from "mobx";
import type { HostBaseInfo } from "../../src/host/HostBaseInfo";
import type { HouseRecord } from "../../src/host/HouseRecord";
import { resident } from "../phone/resident";

const OWNER = 2;
const TENANT = 5;
const OFFICIAL = 12;

const house = (type: number, building: string, room: string): HouseRecord => ({
  uid: resident.unitId,
  rid: `room-${building}-${room}`,
  type,
  building_name: building,
  room_name: room,
  unit_name: resident.unitName,
});

const own = { ...house(OWNER, "3栋", "1201"), rid: resident.roomCode };
const elsewhere = { ...house(OWNER, "5栋", "801"), uid: "unit-9", unit_name: "云溪谷" };

/** The houses that the account may have. The last of several lies in another community. */
export const housings = {
  owner: [own],
  several: [own, house(OWNER, "8栋", "302"), house(OFFICIAL, "物业楼", "101"), elsewhere],
  official: [house(OFFICIAL, "物业楼", "101")],
  tenant: [house(TENANT, "6栋", "503")],
  none: [],
} satisfies Record<string, HouseRecord[]>;

export type Housing = keyof typeof housings;

/** Who is logged in to the host, and what it knows of them. */
export class Account {
  loggedIn = true;
  housing: Housing = "owner";

  constructor() {
    makeAutoObservable(this);
  }

  setLoggedIn(loggedIn: boolean): void {
    this.loggedIn = loggedIn;
  }

  setHousing(housing: Housing): void {
    this.housing = housing;
  }

  get baseInfo(): HostBaseInfo {
    if (!this.loggedIn) return { loginState: false };
    const houses: HouseRecord[] = housings[this.housing];
    return {
      loginState: true,
      houseList: houses.filter(({ uid }) => uid === resident.unitId),
      allHouseList: houses,
      userId: resident.userId,
      username: resident.realName,
      userPhone: resident.telephone,
      realName: resident.realName,
      sex: "2",
      cityName: "深圳市",
      communityName: resident.unitName,
      xid: resident.xid,
      unitId: resident.unitId,
      chickenConten: "忙碌了一天，家里的灯为您亮着。",
      smartPermission: true,
    };
  }
}
