import { makeStore } from "../../../../common/makeStore";
import type { FeebiScene } from "../../../base/records";
import type { FeebiTask } from "../FeebiTask";
import { deviceTriggerText, type TaskDevice, type TaskTimer, timeTriggerText } from "../triggers";

export const TaskType = { none: 0, time: 1, device: 2 } as const;
export type TaskType = (typeof TaskType)[keyof typeof TaskType];

export type Trigger = { device: TaskDevice } | { timer: TaskTimer };

/** An automation while a resident edits it. */
export class FeebiTaskBean {
  /** As it stands in its field. */
  taskName: string;
  /** What the gateway knows the automation by; empty for a new one. */
  oldTaskName: string;
  taskType: TaskType = TaskType.none;
  /** What sets it off, in words. */
  conditionName = "";
  /** Each trigger is kept while the resident looks at the other kind. */
  taskDevice?: TaskDevice = undefined;
  taskTimer?: TaskTimer = undefined;
  taskScene?: Pick<FeebiScene, "senceID" | "senceName"> = undefined;

  constructor(taskName = "", isLive = false) {
    this.taskName = taskName;
    this.oldTaskName = isLive ? taskName : "";
    makeStore(this, { ref: ["taskDevice", "taskTimer", "taskScene"] });
  }

  get name(): string {
    return this.taskName.trim();
  }

  /** Nothing while there is none of the chosen kind. */
  get trigger(): Trigger | undefined {
    const { taskType, taskDevice: device, taskTimer: timer } = this;
    if (taskType === TaskType.time) return timer && { timer };
    return taskType === TaskType.device && device ? { device } : undefined;
  }

  setName(text: string): void {
    this.taskName = text;
  }

  /** The text of the other kind stays until there is a trigger of this one. */
  chooseType(type: TaskType): void {
    this.taskType = type;
    const { trigger } = this;
    if (!trigger) return;
    this.conditionName =
      "timer" in trigger ? timeTriggerText(trigger.timer) : deviceTriggerText(trigger.device);
  }

  setDevice(device: TaskDevice): void {
    this.taskDevice = device;
    this.chooseType(TaskType.device);
  }

  setTimer(timer: TaskTimer): void {
    this.taskTimer = timer;
    this.chooseType(TaskType.time);
  }

  setScene(scene: Pick<FeebiScene, "senceID" | "senceName">): void {
    this.taskScene = scene;
  }

  /** What keeps it from being saved. `taken`: the names of the other automations. */
  faultBeside(taken: readonly FeebiTask["taskName"][]): string | undefined {
    if (!this.name) return "联动名称不能为空";
    if (taken.includes(this.name)) return "联动名称不能重复";
    if (!this.trigger) return "请先选择触发条件";
    return this.taskScene?.senceID ? undefined : "请先选择要触发的场景";
  }
}
