import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";

const { GRUOP_URL, SCENE_URL } = ServiceUrlTable;

/** Of a linkage: 0 runs, 1 is open to the home and doesn't run, 2 isn't open to it yet. Servers send texts, too. */
export type LinkageState = number | string;

interface ServiceStatus {
  parkStatus?: LinkageState | null;
  entranceGuardStatus?: LinkageState | null;
}

/** The requests about what links the estate with a home, one operation each. */
export class LabModel {
  requestServiceStatus(groupId: string): Promise<Answer<ServiceStatus | null>> {
    return post(GRUOP_URL.queryServiceAuthStatus, { userId: aiotUserId(), groupId });
  }

  /** Whether pairs of switches are set up. */
  requestDoubleControlStatus(familyGroup: string): Promise<Answer<unknown>> {
    return post(SCENE_URL.queryDoubleControlStatus, { userId: aiotUserId(), familyGroup });
  }

  requestAgreeAuthParkService(groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.authParkServiceStatus, switchedOn(groupId));
  }

  requestAgreeAuthEntranceGuardService(groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.authEntranceGuardServiceStatus, switchedOn(groupId));
  }
}

/** The number starts a linkage; to end one the servers want the text "1". */
const switchedOn = (groupId: string) => ({ userId: aiotUserId(), groupId, isLinkageStatus: 0 });
