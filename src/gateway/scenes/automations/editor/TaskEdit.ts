import { runInAction } from "mobx";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { deviceKey } from "../../../base/devices/deviceKey";
import { houseIds } from "../../../base/requests/feibitRequest";
import { sameHouse } from "../../../base/requests/sameHouse";
import { FAILED_HERE } from "../../../base/requests/sdkRequest";
import type { FeebiTask, FeebiTaskMirror } from "../FeebiTask";
import { FeebiTaskModel, type TaskInfo } from "../FeebiTaskModel";
import { FeebiTaskBean } from "./FeebiTaskBean";
import { readTaskInfo } from "./readTaskInfo";
import { triggerFields } from "./triggerFields";

const done: Answer<unknown> = { ok: true, data: undefined, reply: {} };
/** All is as it was: taken back, or not even sent, since the next step would reach the gateway of another house. */
const unchanged: Refused = { ok: false, reply: { code: FAILED_HERE }, desc: NO_REPLY };
/** The gateway may run something else than lists show. */
const unsure: Refused = { ok: false, desc: NO_REPLY };

/** Changes an automation, or makes a new one: at the gateway, which runs it, and on the server, which lists it. */
export class TaskEdit {
  readonly info: FeebiTaskBean;
  private readonly model = new FeebiTaskModel();
  private readonly house = houseIds();
  private readonly isHere = sameHouse();
  /** What the gateway may know the automation by since a change that it never answered. */
  private doubtfulName?: string;
  /** What the gateway ran before the resident changed anything. */
  private before?: Pick<FeebiTaskBean, "trigger" | "taskScene">;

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
    const { trigger, taskScene } = info;
    if (trigger && taskScene?.senceID) this.before = { trigger, taskScene };
    return answer;
  }

  async save(): Promise<Answer<unknown>> {
    const { info, model } = this;
    const { name } = info;
    const mirror = this.mirror();
    const named = await this.learnName();
    if (!named.ok) return named;
    if (!this.isHere()) return unchanged;
    const accepted = await this.saveAtGateway(name);
    if (!accepted.ok) {
      if (isUnanswered(accepted)) this.doubtfulName = name;
      return accepted;
    }
    // Whatever the server says: from now on the gateway knows the automation by this name.
    this.setOldName(name);
    const recorded = await model.addTaskSendToServer(mirror, this.house);
    if (recorded.ok) return recorded;
    const isListed = isUnanswered(recorded) ? await this.isListed() : false;
    if (isListed) return done;
    return isListed === false && (await this.takeBack()) ? unchanged : unsure;
  }

  /** Whether the server has taken the record, although nobody answered; nothing where that can't be told. */
  private async isListed(): Promise<boolean | undefined> {
    const { info, isLive, task } = this;
    const records = await this.model.getAllTaskFromServer();
    if (!records.ok) return undefined;
    const record = listFrom(records.data).find(({ taskId }) => taskId === info.oldTaskName);
    if (!record || !isLive || task?.taskName !== record.taskId) return Boolean(record);
    const fields = ["status", "sceneName", "deviceName"] as const;
    return fields.some(field => String(record[field] ?? "") !== String(task?.[field] ?? ""));
  }

  /**
   * Lets the gateway run what the list still shows, and answers whether it does. Without a record by its name an
   * automation would run unseen, and nobody could delete it.
   */
  private async takeBack(): Promise<boolean> {
    if (!this.isHere()) return false;
    const { before, isLive, model, task } = this;
    const { oldTaskName: name } = this.info;
    const taskName = task?.taskName ?? "";
    const taken = await (isLive ? this.saveAtGateway(taskName, before) : model.deleteTask(name));
    this.setOldName(taskName);
    if (!taken.ok) this.doubtfulName = name;
    if (!isLive || !taken.ok) return taken.ok;
    if (!before || Number(task?.status) > 0) return Boolean(before);
    // Whatever is saved is on.
    if (!this.isHere()) return false;
    const switched = await model.switchTaskState({ taskName });
    return switched.ok && !(Number(switched.data?.taskEnable) > 0);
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

  private saveAtGateway(
    taskName: string,
    { taskScene, trigger }: Pick<FeebiTaskBean, "trigger" | "taskScene"> = this.info,
  ): Promise<Answer<unknown>> {
    const { oldTaskName } = this.info;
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
    if (!this.isHere()) return unchanged;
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
