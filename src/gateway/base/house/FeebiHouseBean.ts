import { makeStore } from "../../../common/makeStore";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { FeebiAlarmMessage } from "../records";

/** The house that the home shows, and where the resident stands in it. */
export class FeebiHouseBean {
  house?: HouseRecord = undefined;
  /** 0 no member, 1 applying, 2 a member. */
  joinHouseState = 0;
  /** A gateway is bound to the house. */
  isAddMaster = false;
  isExitCamera = false;

  isShowHouseList = false;
  isShowAddDeviceView = false;

  isShowAlarmMessage = false;
  alarmMessage?: string = undefined;
  /** The `uId` of the device that raised the alarm. */
  alarmDeviceUid?: FeebiAlarmMessage["uuid"] = undefined;
  /** … and the account of its gateway. */
  alarmAccount?: string = undefined;

  /** The gateway's account, and its password as cipher text. The plain text is kept nowhere. */
  username = "";
  pwd = "";

  constructor() {
    makeStore(this, { plain: ["username", "pwd"], ref: ["house"] });
  }
}
