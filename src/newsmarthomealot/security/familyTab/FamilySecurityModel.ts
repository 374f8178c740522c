import { codes, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { SecurityDevice } from "../sensors/SecurityDevice";
import type { AlarmStatPoint, StatType } from "./AlarmPlot";

const { SCENE_URL } = ServiceUrlTable;

/** The kind of automation that raises the alarms of a sensor. */
const automaticType = 3;

/** The requests about the security of a whole home, one operation each. */
export class FamilySecurityModel {
  securityList(userId: string, familyGroup: string) {
    // "432" is how the service answers for a home without sensors.
    const rule = codes("200", "432");
    return post<SecurityDevice[] | null>(SCENE_URL.securityList, { userId, familyGroup }, rule);
  }

  getSecurityAutoState(userId: string, familyGroup: string) {
    const body = { userId, familyGroup, automaticType };
    return post<number | string>(SCENE_URL.getSecurityAutoState, body);
  }

  updateSecurityAutoState(userId: string, familyGroup: string, automaticState: 0 | 1) {
    const body = { userId, familyGroup, automaticType, automaticState };
    return post(SCENE_URL.updateSecurityAutoState, body);
  }

  getDeviceAlarmStatData(statType: StatType, familyGroupId: string) {
    return post<AlarmStatPoint[] | null>(SCENE_URL.getDeviceAlarmStatData, { statType, familyGroupId });
  }
}
