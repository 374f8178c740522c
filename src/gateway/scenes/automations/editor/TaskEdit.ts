import { runInAction } from "mobx";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { deviceKey } from "../../../base/devices/deviceKey";
import { houseIds } from "../../../base/requests/feibitRequest";
import { sameHouse } from "../../../base/requests/sameHouse";
import type { FeebiTask, FeebiTaskMirror } from "../FeebiTask";
import { FeebiTaskModel, type TaskInfo } from "../FeebiTaskModel";
import { FeebiTaskBean } from "./FeebiTaskBean";
import { readTaskInfo } from "./readTaskInfo";
import { triggerFields } from "./triggerFields";

const done: Answer<unknown> = { ok: true, data: undefined, reply: {} };
/** The home shows another house by now, and the next step would reach its gateway. */
const left: Refused = { ok: false, desc: NO_REPLY };

/** Changes an automation, or makes a new one: at the gateway, which runs it, and on the server, which lists it. */
export class TaskEdit {
  readonly info: FeebiTaskBean;
  private readonly model = new FeebiTaskModel();
  private readonly house = houseIds();
  private readonly isHere = sameHouse();
  /** What the gateway may know the automation by since a change that it never answered. */
  private doubtfulName?: string;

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
    const named = await this.learnName();
    if (!named.ok) return named;
    if (!this.isHere()) return left;
    const accepted = await this.saveAtGateway(name);
    if (!accepted.ok) {
      if (isUnanswered(accepted)) this.doubtfulName = name;
      return accepted;
    }
    // Whatever the server says: from now on the gateway knows the automation by this name.
    this.setOldName(name);
    const recorded = await model.addTaskSendToServer(mirror, this.house);
    if (!recorded.ok && !(await this.isListed(recorded))) await this.takeBack();
    return recorded;
  }

  /** Whether the server may know the automation by its new name, although the record has failed. */
  private async isListed(failure: Refused): Promise<boolean> {
    const { oldTaskName: name } = this.info;
    if (this.isLive && name === this.task?.taskName) return true;
    if (!isUnanswered(failure)) return false;
    const records = await this.model.getAllTaskFromServer();
    return !records.ok || listFrom(records.data).some(({ taskId }) => taskId === name);
  }

  /** Without a record by its name the automation would run unseen, and nobody could delete it. */
  private async takeBack(): Promise<void> {
    if (!this.isHere()) return;
    const { oldTaskName: name } = this.info;
    const nameBefore = this.task?.taskName ?? "";
    const taken = await (this.isLive ? this.saveAtGateway(nameBefore) : this.model.deleteTask(name));
    this.setOldName(nameBefore);
    if (!taken.ok) this.doubtfulName = name;
  }

  /** Under a wrong name the gateway would keep the automation, and run it unseen beside the new one. */
  private async learnName(): Promise<Answer<unknown>> {
    const { doubtfulName } = this;
    if (doubtfulName === undefined) return done;
    const names = await this.names();
    if (!names.ok) return names;
    if (names.data.includes(doubtfulName)) this.setOldName(doubtfulName);
    this.doubtfulName = undefined;
    return done;
  }

  private setOldName(name: string): void {
    runInAction(() => {
      this.info.oldTaskName = name;
    });
  }

  private saveAtGateway(taskName: string): Promise<Answer<unknown>> {
    const { oldTaskName, taskScene, trigger } = this.info;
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
    const named = await this.learnName();
    if (!named.ok) return named;
    if (!this.isHere()) return left;
    const deleted = await this.model.deleteTask(this.info.oldTaskName);
    if (!deleted.ok && !(this.isHere() && (await this.isGone()))) return deleted;
    this.model.deleteTaskSendToServer(this.task?.tId, this.house);
    return done;
  }

  /** The gateway refuses what is gone already: deleted elsewhere, or earlier here, though its answer was lost. */
  private async isGone(): Promise<boolean> {
    const names = await this.names();
    return names.ok && !names.data.includes(this.info.oldTaskName);
  }

  /** Of all automations that the gateway has. */
  private async names(): Promise<Answer<string[]>> {
    const tasks = await this.model.getAllTask();
    if (!tasks.ok) return tasks;
    return { ok: true, data: listFrom(tasks.data).map(({ taskName }) => taskName), reply: {} };
  }
}
