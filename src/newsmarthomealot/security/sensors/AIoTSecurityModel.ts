import { type Answer, codes, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId, currentGroupId, userInGroup } from "../../../smartHome/FB";
import type { AlarmRecord, SecurityDevice } from "./SecurityDevice";

const { SCENE_URL, DEVICE_URL } = ServiceUrlTable;

interface AlarmPage {
  /** The newest first. */
  content?: AlarmRecord[];
  totalPages?: number;
}

/** An automation, as far as arming reads it. */
interface SecurityAutomation {
  automaticId: string;
  automaticState: number;
  automaticName: string;
}

/** The same as `userInGroup`, as the service of the devices' alarms calls it. */
const userInFamily = () => ({ userId: aiotUserId(), familyGroupId: currentGroupId() });

/** The requests about the sensors of the current family group: their arming and their alarms. */
export class AIoTSecurityModel {
  /** All sensors. This service answers "432" with a list too. */
  requestSecurityList(): Promise<Answer<SecurityDevice[] | null>> {
    return post(SCENE_URL.securityList, userInGroup(), codes("200", "432"));
  }

  requestSecurityDevice(deviceIds: string[]): Promise<Answer<SecurityDevice[] | null>> {
    return post(SCENE_URL.securityList, { ...userInGroup(), deviceIds });
  }

  /** The latest alarms of several sensors. */
  requestAllAlarmRecord(
    deviceIds: (string | undefined)[],
  ): Promise<Answer<{ recordList?: { deviceId: string; records: AlarmRecord[] }[] } | null>> {
    return post(DEVICE_URL.getAlarmRecords, { ...userInFamily(), deviceIds });
  }

  /** One page of a sensor's alarms, counted from 0: the first one as a number, the others as texts. */
  requestAlarmRecord(deviceId: string, pageNumber: number): Promise<Answer<AlarmPage | null>> {
    return post(DEVICE_URL.getAlarmRecord, {
      ...userInFamily(),
      deviceId,
      direction: "desc",
      pageNumber: pageNumber === 0 ? 0 : String(pageNumber),
      property: "time",
    });
  }

  changeDeviceDeploy(automaticIds: string[], automaticState: 0 | 1): Promise<Answer<unknown>> {
    return post(SCENE_URL.setLinkageState, { ...userInGroup(), automaticIds, automaticState });
  }

  clearAlarmRecord(deviceId: string): Promise<Answer<unknown>> {
    return post(DEVICE_URL.removeAlarmRecord, { ...userInFamily(), deviceId });
  }

  /** A sensor's hidden automations. */
  requestAutomaticId(deviceId: string): Promise<Answer<SecurityAutomation[] | null>> {
    return post(SCENE_URL.getAllScene, { ...userInGroup(), deviceIds: [deviceId], automaticType: 3 });
  }
}
