import { type Answer, any200, post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { aiotUserId, currentGroupId, userInGroup } from "../../../../smartHome/FB";
import type { AutomationLogEntry } from "../../../scenes/log/AutomationLogRecord";

/** The requests that cars and residents have in common. */
export abstract class LinkageDC {
  /** Switches the family group's service. */
  protected abstract readonly switchUrl: string;

  /** The latest run among these automations. The id of one that isn't there is an empty text. */
  _requestRecentDailyRecord(
    automaticIds: string[],
  ): Promise<Answer<{ content?: Pick<AutomationLogEntry, "createTime">[] } | null>> {
    const body = { ...userInGroup(), automaticIds, pageNumber: 0, pageSize: 1 };
    return post(ServiceUrlTable.SCENE_URL.queryAutoRecordList, body, any200);
  }

  /** "1" stops the service. Its automations stay. */
  _requestStopAutoService(isLinkageStatus: "1"): Promise<Answer<unknown>> {
    const body = { userId: aiotUserId(), groupId: currentGroupId(), isLinkageStatus };
    return post(this.switchUrl, body, any200);
  }
}
