import type { Answer } from "../../../common/Requests";
import { FeebiRequestCode } from "../../home/base/FeebiRequestCode";
import { feibitRequest } from "../../home/base/requests/feibitRequest";
import { sdkRequest } from "../../home/base/requests/sdkRequest";
import type { FeebiTask, FeebiTaskMirror } from "./FeebiTask";

/** Automations run at the gateway; the estate's server keeps what the gateway doesn't tell of them. */
export class FeebiTaskModel {
  getAllTask(): Promise<Answer<FeebiTask[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_ALL_TASKS);
  }

  getAllTaskFromServer(): Promise<Answer<FeebiTaskMirror[] | null>> {
    return feibitRequest("scenes", { srcType: 2 });
  }

  switchTaskState({ taskName }: FeebiTask): Promise<Answer<{ taskEnable?: number | string } | null>> {
    return sdkRequest(FeebiRequestCode.SWITCH_TASK_STATE, { taskName });
  }

  /** Adds a record, or replaces the one whose `id` it has. `house`: what the record belongs to. */
  addTaskSendToServer(mirror: FeebiTaskMirror, house: object): Promise<Answer<unknown>> {
    return feibitRequest("scene/add", mirror, { ids: house });
  }
}
