import { makeStore } from "../../../common/makeStore";
import type { HostBaseInfo } from "../../../host/HostBaseInfo";
import type { HouseRecord } from "../../../host/HouseRecord";

/** What the host reported about the user, and whether they have begun with the smart home. */
export class HomeInitBean {
  /** The welcome view is due. */
  isFirstOpen = true;
  loginState = false;
  houseList: HouseRecord[] = [];
  /** The user owns a house here, or looks after one for the property office. */
  isIdentify = false;
  userId?: string = undefined;
  username?: string = undefined;
  userPhone?: string = undefined;
  realName?: string = undefined;
  sex?: string | number = undefined;
  icon?: string = undefined;
  cityName?: string = undefined;

  constructor() {
    makeStore(this, { ref: ["houseList"] });
  }

  take(info: HostBaseInfo): void {
    this.loginState = Boolean(info.loginState);
    this.houseList = info.houseList ?? [];
    this.icon = info.icon ?? (info.userId === this.userId ? this.icon : undefined);
    this.userId = info.userId;
    this.username = info.username;
    this.userPhone = info.userPhone;
    this.realName = info.realName;
    this.sex = info.sex;
    this.cityName = info.cityName;
  }

  setLoginState(loggedIn: boolean): void {
    this.loginState = loggedIn;
  }

  /** The user has begun, or has to begin again. */
  setFirstOpen(first: boolean): void {
    this.isFirstOpen = first;
  }
}
