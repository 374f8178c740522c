import { type Failed, type Found, settle } from "../../../common/callbacks";
import { codes, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { SecurityDevice } from "../sensors/SecurityDevice";
import type { AlarmStatPoint, StatType } from "./AlarmPlot";

const { SCENE_URL } = ServiceUrlTable;

/** The kind of automation that raises the alarms of a sensor. */
const automaticType = 3;

/** The requests about the security of a whole home, one operation each. */
export class FamilySecurityModel {
  securityList(
    userId: string,
    familyGroup: string,
    ok: Found<SecurityDevice[] | null | undefined>,
    fail: Failed,
  ) {
    // "432" is how the service answers for a home without sensors.
    const request = post(SCENE_URL.securityList, { userId, familyGroup }, codes("200", "432"));
    return settle(request, ok, fail);
  }

  getSecurityAutoState(userId: string, familyGroup: string, ok: Found<number | string>, fail: Failed) {
    return settle(post(SCENE_URL.getSecurityAutoState, { userId, familyGroup, automaticType }), ok, fail);
  }

  updateSecurityAutoState(
    userId: string,
    familyGroup: string,
    automaticState: 0 | 1,
    ok: Found<unknown>,
    fail: Failed,
  ) {
    const body = { userId, familyGroup, automaticType, automaticState };
    return settle(post(SCENE_URL.updateSecurityAutoState, body), ok, fail);
  }

  getDeviceAlarmStatData(
    statType: StatType,
    familyGroupId: string,
    ok: Found<AlarmStatPoint[] | null>,
    fail: Failed,
  ) {
    return settle(post(SCENE_URL.getDeviceAlarmStatData, { statType, familyGroupId }), ok, fail);
  }
}
