import { type Answer, any200, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AutomationLogEntry } from "./AutomationLogRecord";

const { SCENE_URL } = ServiceUrlTable;

const PAGE_SIZE = 10;

type RunKey = Pick<AutomationLogEntry, "automaticId" | "snapshotTaskId">;

interface LogPage {
  content?: AutomationLogEntry[];
  totalPages?: number;
}

/** The requests for the log of what a family group's automations did. */
export class AIotDailyRecordDC {
  /** Pages count from 0. Without ids it is the log of all automations. */
  _requestDailyRecordList(pageNumber: number, automaticIds: string[]): Promise<Answer<LogPage>> {
    const body = { ...userInGroup(), automaticIds, pageNumber, pageSize: PAGE_SIZE };
    return answerAfter(1000, post(SCENE_URL.queryAutoRecordList, body, any200));
  }

  _requestDailyRecordDetail({ automaticId, snapshotTaskId }: RunKey): Promise<Answer<AutomationLogEntry>> {
    const body = { ...userInGroup(), automaticId, snapshotTaskId };
    return answerAfter(500, post(SCENE_URL.autoSnapshotDetail, body, any200));
  }

  _requestDelDailyRecord({ automaticId, snapshotTaskId }: RunKey): Promise<Answer<unknown>> {
    const body = { ...userInGroup(), automaticId, snapshotTaskId };
    return answerAfter(500, post(SCENE_URL.delOneAutoRecord, body, any200));
  }

  /** Deletes the whole log of the family group. */
  _requestDelDailyRecords(): Promise<Answer<unknown>> {
    return answerAfter(500, post(SCENE_URL.delAutoRecord, userInGroup(), any200));
  }
}

/** Hands an answer on a moment after it has come, so that an indicator never only flickers. */
async function answerAfter<T>(milliseconds: number, request: Promise<Answer<T>>): Promise<Answer<T>> {
  const answer = await request;
  await new Promise(resolve => setTimeout(resolve, milliseconds));
  return answer;
}
