import { makeStore } from "../../../../common/makeStore";
import type { HostBaseInfo } from "../../../../host/HostBaseInfo";
import type { HouseRecord } from "../../../../host/HouseRecord";

/** What the host tells of the resident. */
export class FeebiInitBean {
  /** The welcome hasn't been passed on this phone. */
  isFirstOpen = true;
  loginState = false;
  /** The community offers the gateway smart home. */
  smartPermission = false;
  unitId = "";
  /** The resident's houses; none before the host has answered. */
  houseList?: HouseRecord[] = undefined;
  /** The greeting on the home. */
  chickenConten?: string = undefined;
  xid?: string = undefined;
  /** The room code of the house chosen last. */
  chooseFeebiHouseId?: string = undefined;

  constructor() {
    makeStore(this, { ref: ["houseList"] });
  }

  /** The resident may see a house. */
  get isAdmitted(): boolean {
    return !this.isFirstOpen && this.loginState && this.smartPermission;
  }

  take(info: HostBaseInfo): void {
    this.isFirstOpen = Boolean(info.isFirstOpen);
    this.loginState = Boolean(info.loginState);
    this.smartPermission = Boolean(info.smartPermission);
    this.unitId = info.unitId ?? "";
    this.houseList = info.houseList ?? undefined;
    this.chickenConten = info.chickenConten;
    this.xid = info.xid;
    this.chooseFeebiHouseId = info.chooseFeebiHouseId;
  }
}
