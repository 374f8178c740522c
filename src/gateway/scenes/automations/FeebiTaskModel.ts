import type { Answer } from "../../../common/Requests";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { feibitRequest, type houseIds } from "../../base/requests/feibitRequest";
import { sdkRequest } from "../../base/requests/sdkRequest";
import type { FeebiTask, FeebiTaskMirror } from "./FeebiTask";

type House = ReturnType<typeof houseIds>;

/** An automation as the gateway tells of it. */
export interface TaskInfo {
  taskName: string;
  executeSceneID: number | string;
  condition1?: number | string;
  data1?: number | string;
  condition2?: number | string;
  data2?: number | string;
  uId?: number | string;
  deviceId?: number | string;
  WorkMode?: number | string;
  h?: number | string;
  m?: number | string;
  /** The same five on an iPhone. */
  uID?: number | string;
  deviceID?: number | string;
  workMode?: number | string;
  hour?: number | string;
  minute?: number | string;
}

/** Automations run at the gateway; the estate's server keeps what the gateway doesn't tell of them. */
export class FeebiTaskModel {
  getAllTask(): Promise<Answer<FeebiTask[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_ALL_TASKS);
  }

  getAllTaskFromServer(): Promise<Answer<FeebiTaskMirror[] | null>> {
    return feibitRequest("scenes", { srcType: 2 });
  }

  getTaskInfo(taskName: string): Promise<Answer<TaskInfo | null>> {
    return sdkRequest(FeebiRequestCode.GET_TASK_INFO, { taskName });
  }

  /** All devices that the gateway can use in scenes and automations. */
  getDeviceList(): Promise<Answer<FeebiDevice[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_CAN_ADDED_TO_SCENE_DEVICE_LIST);
  }

  addTimerTask(task: object): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.ADD_TASK_TIMER_ACTION, task);
  }

  addDeviceTask(task: object): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.ADD_TASK_DEVICE_ACTION, task);
  }

  deleteTask(taskName: string): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.DELETE_TASK, { taskName });
  }

  switchTaskState({ taskName }: FeebiTask): Promise<Answer<{ taskEnable?: number | string } | null>> {
    return sdkRequest(FeebiRequestCode.SWITCH_TASK_STATE, { taskName });
  }

  /** Adds a record, or replaces the one whose `id` it has. `house`: what the record belongs to. */
  addTaskSendToServer(mirror: FeebiTaskMirror, house: House): Promise<Answer<unknown>> {
    return feibitRequest("scene/add", mirror, { ids: house });
  }

  deleteTaskSendToServer(id: FeebiTaskMirror["id"], { xid }: House): Promise<Answer<unknown>> {
    return feibitRequest("scene/del", { id }, { ids: { xid } });
  }
}
