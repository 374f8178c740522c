import { runInAction } from "mobx";
import type { Answer } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { deviceKey } from "../../../home/base/devices/deviceKey";
import { houseIds } from "../../../home/base/requests/feibitRequest";
import type { FeebiTask, FeebiTaskMirror } from "../FeebiTask";
import { FeebiTaskModel, type TaskInfo } from "../FeebiTaskModel";
import { FeebiTaskBean } from "./FeebiTaskBean";
import { readTaskInfo } from "./readTaskInfo";
import { triggerFields } from "./triggerFields";

/** Changes an automation, or makes a new one: at the gateway, which runs it, and on the server, which lists it. */
export class TaskEdit {
  readonly info: FeebiTaskBean;
  private readonly model = new FeebiTaskModel();
  private readonly house = houseIds();

  /** `task` may be no more than a name that the gateway doesn't know yet. */
  constructor(private readonly task?: FeebiTask) {
    this.info = new FeebiTaskBean(task?.taskName);
  }

  get isLive(): boolean {
    return Boolean(this.task?.taskId || this.task?.taskID);
  }

  /** Asks the gateway for what only it knows: when the automation runs, and which scene. */
  async load(): Promise<Answer<TaskInfo | null>> {
    const { info, task } = this;
    const answer = await this.model.getTaskInfo(info.oldTaskName);
    if (!answer.ok || !answer.data) return answer;
    const { device, timer } = readTaskInfo(answer.data);
    const { deviceName, zoneType, sceneName = "" } = task ?? {};
    info.setScene({ senceID: answer.data.executeSceneID, senceName: sceneName });
    if (timer) info.setTimer(timer);
    if (device) info.setDevice({ ...device, deviceName, zoneType });
    return answer;
  }

  async save(): Promise<Answer<unknown>> {
    const { info, model } = this;
    const { name } = info;
    const mirror = this.mirror();
    const accepted = await this.saveAtGateway();
    if (!accepted.ok) return accepted;
    // Whatever the server says: from now on the gateway knows the automation by this name.
    runInAction(() => {
      info.oldTaskName = name;
    });
    return model.addTaskSendToServer(mirror, this.house);
  }

  private saveAtGateway(): Promise<Answer<unknown>> {
    const { name: taskName, oldTaskName, taskScene, trigger } = this.info;
    if (!trigger || !taskScene) throw new Error("An automation without a trigger or a scene can't be saved");
    const task = {
      taskName,
      sceneId: taskScene.senceID,
      isAlarm: 1,
      taskenable: 1,
      ...triggerFields(trigger),
    };
    if ("timer" in trigger) return this.model.addTimerTask({ ...task, ...(oldTaskName && { oldTaskName }) });
    const isRenamed = oldTaskName && oldTaskName !== taskName;
    return this.model.addDeviceTask({ ...task, ...(isRenamed && { oldTaskName }) });
  }

  private mirror(): FeebiTaskMirror {
    const { name, taskScene, taskDevice, trigger } = this.info;
    const { deviceId = "", zoneType = "" } = trigger && "device" in trigger ? trigger.device : {};
    return {
      ...(this.task?.tId !== undefined && { id: this.task.tId }),
      name,
      taskId: name,
      status: 1,
      srcType: 2,
      sceneName: taskScene?.senceName,
      sceneNo: taskScene?.senceID ?? "",
      deviceName: taskDevice?.deviceName ?? "",
      deviceNo: deviceKey(taskDevice ?? {}),
      deviceType: deviceId,
      zoneType,
    };
  }

  /** By the name that the gateway knows, whatever stands in the field. Lists leave out a record that stays behind. */
  async delete(): Promise<Answer<unknown>> {
    const deleted = await this.model.deleteTask(this.info.oldTaskName);
    if (!deleted.ok && !(await this.isGone())) return deleted;
    this.model.deleteTaskSendToServer(this.task?.tId, this.house);
    return { ok: true, data: undefined, reply: {} };
  }

  /** The gateway refuses what is gone already: deleted elsewhere, or earlier here, though its answer was lost. */
  private async isGone(): Promise<boolean> {
    const tasks = await this.model.getAllTask();
    return tasks.ok && !listFrom(tasks.data).some(({ taskName }) => taskName === this.info.oldTaskName);
  }
}
