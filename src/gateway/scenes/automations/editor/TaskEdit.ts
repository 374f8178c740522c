import { runInAction } from "mobx";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { deviceKey } from "../../../base/devices/deviceKey";
import { houseIds } from "../../../base/requests/feibitRequest";
import { sameHouse } from "../../../base/requests/sameHouse";
import { FAILED_HERE } from "../../../base/requests/sdkRequest";
import { getCanBindSceneList } from "../../editor/grid/SceneList";
import type { FeebiTask, FeebiTaskMirror } from "../FeebiTask";
import { FeebiTaskModel, type TaskInfo } from "../FeebiTaskModel";
import { FeebiTaskBean } from "./FeebiTaskBean";
import { readTaskInfo } from "./readTaskInfo";
import { triggerFields } from "./triggerFields";

const done: Answer<unknown> = { ok: true, data: undefined, reply: {} };
/** All is as it was, for a reason that the resident may read. */
const unchanged = (desc?: string): Refused => ({
  ok: false,
  reply: { code: FAILED_HERE, desc },
  desc: desc ?? NO_REPLY,
});
/** The gateway may run something else than lists show. */
const unsure: Refused = { ok: false, desc: NO_REPLY };

const failed = (answer: Refused): Refused => (isUnanswered(answer) ? unsure : unchanged());

const idOf = ({ taskId, taskID }: FeebiTask): string => String(taskId ?? taskID);

/** Changes an automation, or makes a new one: at the gateway, which runs it, and on the server, which says more of it. */
export class TaskEdit {
  readonly info: FeebiTaskBean;
  private readonly model = new FeebiTaskModel();
  private readonly house = houseIds();
  private readonly isHere = sameHouse();

  /** `task` may be no more than a name that the gateway doesn't know yet. */
  constructor(private readonly task?: FeebiTask) {
    this.info = new FeebiTaskBean(task?.taskName, this.isLive);
  }

  get isLive(): boolean {
    return Boolean(this.task?.taskId || this.task?.taskID);
  }

  /** Asks the gateway for all that the automation is made of: others may have renamed its device or its scene. */
  async load(): Promise<Answer<TaskInfo | null>> {
    const { info, model } = this;
    const others = await this.lookUp();
    if (!others.ok) return others;
    const [told, scenes, devices] = await Promise.all([
      model.getTaskInfo(info.oldTaskName),
      getCanBindSceneList(),
      model.getDeviceList(),
    ]);
    if (!scenes.ok) return scenes;
    if (!devices.ok) return devices;
    if (!told.ok || !told.data) return told;
    const { executeSceneID } = told.data;
    const scene = scenes.data.find(({ senceID }) => String(senceID) === String(executeSceneID));
    if (scene) info.setScene(scene);
    const { device, timer } = readTaskInfo(told.data);
    const known = listFrom(devices.data).find(({ uId }) => Number(uId) === device?.uId);
    if (timer) info.setTimer(timer);
    if (device && known) info.setDevice({ ...known, ...device });
    return told;
  }

  /**
   * The gateway replaces what has the same name, and makes anew what it doesn't find: so it is asked first what it calls
   * this automation now. Gives the names of all others. `sent` is the name in a save that has just gone unanswered: what
   * gets it later is somebody else's.
   */
  private async lookUp(sent?: string): Promise<Answer<string[]>> {
    const { info, task } = this;
    const tasks = this.isHere() ? await this.model.getAllTask() : unchanged();
    // The next step would reach the gateway of another house.
    if (!tasks.ok || !this.isHere()) return unchanged();
    const held = listFrom(tasks.data);
    const named = (name?: string) => held.find(({ taskName }) => taskName === name);
    const renamed = () => (task && this.isLive ? held.find(other => idOf(other) === idOf(task)) : undefined);
    const own = named(info.oldTaskName) ?? named(sent) ?? renamed();
    runInAction(() => {
      // The resident has left its name as it was.
      if (own && info.name === info.oldTaskName) info.taskName = own.taskName;
      info.oldTaskName = own?.taskName ?? "";
    });
    return { ...tasks, data: held.filter(other => other !== own).map(({ taskName }) => taskName) };
  }

  async save(): Promise<Answer<unknown>> {
    const { info, model, house } = this;
    const others = await this.lookUp();
    if (!others.ok) return others;
    const fault = info.faultBeside(others.data);
    if (fault) return unchanged(fault);
    const { name } = info;
    const before = info.oldTaskName || this.task?.taskName;
    const saved = await this.saveAtGateway();
    if (isUnanswered(saved)) await this.lookUp(name);
    if (!saved.ok) return failed(saved);
    runInAction(() => {
      info.oldTaskName = name;
    });
    // Until the server has its record, lists may show the automation as it was.
    const { ok } = await model.keepRecord([before, name], house, () => this.mirror());
    return ok ? done : unsure;
  }

  private saveAtGateway(): Promise<Answer<unknown>> {
    const { name, oldTaskName, taskScene, trigger } = this.info;
    if (!trigger || !taskScene) throw new Error("An automation without a trigger or a scene can't be saved");
    const task = {
      taskName: name,
      sceneId: taskScene.senceID,
      isAlarm: 1,
      taskenable: 1,
      ...triggerFields(trigger),
    };
    if ("timer" in trigger) return this.model.addTimerTask({ ...task, ...(oldTaskName && { oldTaskName }) });
    const isRenamed = oldTaskName && oldTaskName !== name;
    return this.model.addDeviceTask({ ...task, ...(isRenamed && { oldTaskName }) });
  }

  private mirror(): FeebiTaskMirror {
    const { name, taskScene, taskDevice, trigger } = this.info;
    const { deviceId = "", zoneType = "" } = trigger && "device" in trigger ? trigger.device : {};
    return {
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

  /** By the name that the gateway knows, whatever stands in the field. */
  async delete(): Promise<Answer<unknown>> {
    const { info, model, task, house } = this;
    const others = await this.lookUp();
    if (!others.ok) return others;
    const name = info.oldTaskName;
    const deleted = name ? await model.deleteTask(name) : done;
    // It may be gone although no answer came, or by somebody else's hand.
    if (!deleted.ok && (!(await this.lookUp()).ok || info.oldTaskName)) return failed(deleted);
    model.forgetRecord(name || task?.taskName, house);
    return done;
  }
}
