import type { Answer } from "../../../common/Requests";
import { listed } from "../../../common/replies";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { feibitRequest, houseIds } from "../../base/requests/feibitRequest";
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

/** The record of an automation that has one of these names, at the gateway or so far on the server alone. */
const recordOf = (
  mirrors: readonly FeebiTaskMirror[],
  ...names: (string | undefined)[]
): FeebiTaskMirror | undefined => mirrors.find(({ taskId, name }) => names.includes(taskId || name));

/** Automations run at the gateway; the estate's server keeps what the gateway doesn't tell of them. */
export class FeebiTaskModel {
  getAllTask(): Promise<Answer<FeebiTask[] | null>> {
    return sdkRequest(FeebiRequestCode.GET_ALL_TASKS);
  }

  getAllTaskFromServer(house = houseIds()): Promise<Answer<FeebiTaskMirror[]>> {
    return listed(feibitRequest<FeebiTaskMirror[]>("scenes", { srcType: 2 }, { ids: house }));
  }

  /**
   * Writes what the server adds to an automation that it knows by one of the names: into the record that it has now, since
   * others change automations, too.
   */
  async keepRecord(
    names: (string | undefined)[],
    house: House,
    write: (known?: Partial<FeebiTaskMirror>) => FeebiTaskMirror,
  ): Promise<Answer<unknown>> {
    const records = await this.getAllTaskFromServer(house);
    if (!records.ok) return records;
    const known = recordOf(records.data, ...names);
    return feibitRequest("scene/add", { ...write(known), id: known?.id }, { ids: house });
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

  /** Should the record stay, lists leave it out. */
  async forgetRecord(name: string | undefined, house: House): Promise<void> {
    const records = await this.getAllTaskFromServer(house);
    const known = records.ok && recordOf(records.data, name);
    if (known) await feibitRequest("scene/del", { id: known.id }, { ids: { xid: house.xid } });
  }
}
