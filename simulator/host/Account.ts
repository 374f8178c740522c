/*
 * Derives all that the host tells about the resident from two observable fields, the login and the
 * housing. `houses` picks the list, `housesHere` narrows it to the resident's unit, and the other
 * getters build on these, so a change through a setter shows at their next read.
 */
import { makeAutoObservable } from "mobx";
import type { HostBaseInfo } from "../../src/host/HostBaseInfo";
import type { HostParams } from "../../src/host/HostLaunchProps";
import { type HouseRecord, isCertified } from "../../src/host/HouseRecord";
import { resident } from "../phone/resident";
import { gatewayHouses, housings } from "./houses";

export type Housing = keyof typeof housings;

/** Who is logged in to the host, and what it knows of them. */
export class Account {
  loggedIn = true;
  housing: Housing = "owner";

  constructor() {
    makeAutoObservable(this);
  }

  /**
   * Leaves `housing` alone, so the same houses are back after the next login.
   */
  setLoggedIn(loggedIn: boolean): void {
    this.loggedIn = loggedIn;
  }

  setHousing(housing: Housing): void {
    this.housing = housing;
  }

  get houses(): HouseRecord[] {
    return this.loggedIn ? housings[this.housing] : [];
  }

  /** Those in the community that the host shows. */
  get housesHere(): HouseRecord[] {
    return this.houses.filter(({ uid }) => uid === resident.unitId);
  }

  /** Those that the home of the ZigBee gateways offers. */
  get housesWithGateways(): HouseRecord[] {
    const { housesHere, housing } = this;
    return housing === "owner" ? [...housesHere, ...Object.values(gatewayHouses)] : housesHere;
  }

  /** What every function is opened with. */
  get params(): HostParams {
    const { houses, housesHere } = this;
    // The two differ in scope: a certified house in another unit is in `roomList` but doesn't make
    // `hasHouse` true.
    return { ...resident, hasHouse: housesHere.some(isCertified), roomList: JSON.stringify(houses) };
  }

  get baseInfo(): HostBaseInfo {
    // Logged out, there is nothing but the flag, so readers must expect every other field to be
    // absent.
    if (!this.loggedIn) return { loginState: false };
    return {
      loginState: true,
      houseList: this.housesHere,
      allHouseList: this.houses,
      userId: resident.userId,
      username: resident.realName,
      userPhone: resident.telephone,
      realName: resident.realName,
      sex: resident.sex,
      icon: resident.headImageUrl,
      cityName: "深圳市",
      communityName: resident.unitName,
      xid: resident.xid,
      unitId: resident.unitId,
      chickenConten: "忙碌了一天，家里的灯为您亮着。",
      smartPermission: true,
    };
  }
}
