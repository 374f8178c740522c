/*
 * Lists, describes, saves, deletes and switches a gateway's automations, which are told apart by
 * name. An automation's `when` holds either a time or a trigger, and that decides how it is listed
 * and described. Both ways of adding only build the `when` and leave the rest to `save`, which
 * also serves renaming. Field names in the answers depend on the phone's platform.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import { isAndroid } from "../../../../src/phone/device";
import { Refusal } from "../../../estate/service";
import type { Automation, Gateway, Trigger } from "../home/Gateway";
import type { Operations, Parameters } from "../sdk/Operation";

/** What an automation with a time tells of its device. */
const NO_DEVICE: Trigger = { uId: 0, deviceId: 0, condition1: 0, data1: 0, condition2: 0, data2: 0 };

/** The automations of the connected gateway, which knows them by their names. */
export const automationOperations: Operations = {
  [Code.GET_ALL_TASKS]: ({ automations }) =>
    automations.map(({ taskId, taskName, when }) => ({
      taskName,
      taskType: "time" in when ? 1 : 2,
      [isAndroid() ? "taskId" : "taskID"]: taskId,
    })),

  // The answer has fields for both kinds, so the half that does not apply is filled with zeros: an
  // automation with a trigger tells of 0:00 and no weekdays.
  [Code.GET_TASK_INFO](gateway, { taskName }) {
    const { sceneId, when } = named(gateway, taskName);
    const time = "time" in when ? when.time : { workMode: 0, h: 0, m: 0 };
    const trigger = "trigger" in when ? when.trigger : NO_DEVICE;
    const { uId, deviceId, ...conditions } = trigger;
    const { workMode, h, m } = time;
    const ofPhone = isAndroid()
      ? { uId, deviceId, WorkMode: workMode, h, m }
      : { uID: uId, deviceID: deviceId, workMode, hour: h, minute: m };
    return { taskName, executeSceneID: sceneId, ...ofPhone, ...conditions };
  },

  [Code.ADD_TASK_TIMER_ACTION](gateway, told) {
    // Without seconds it rings at the full minute.
    const { workMode, hour, minute, second = 0 } = told;
    const time = { workMode: Number(workMode), h: Number(hour), m: Number(minute), s: Number(second) };
    save(gateway, told, { time });
  },

  [Code.ADD_TASK_DEVICE_ACTION](gateway, told) {
    // The device must be known to the gateway, whose own record supplies `deviceId`.
    const { uId, deviceId } = gateway.device(told.uId);
    // A pair left out becomes zeros. Climate readings are compared by the second pair only if
    // `condition1` is not above 0.
    const { condition1 = 0, data1 = 0, condition2 = 0, data2 = 0 } = told;
    save(gateway, told, { trigger: { uId, deviceId, condition1, data1, condition2, data2 } });
  },

  [Code.DELETE_TASK](gateway, { taskName }) {
    const gone = named(gateway, taskName);
    gateway.automations = gateway.automations.filter(other => other !== gone);
  },

  [Code.SWITCH_TASK_STATE](gateway, { taskName }) {
    const automation = named(gateway, taskName);
    // The request does not say which state is wanted: each call flips it, and the answer tells the
    // new one.
    automation.enabled = !automation.enabled;
    return { taskEnable: automation.enabled ? 1 : 0 };
  },
};

function named({ automations }: Gateway, name: string): Automation {
  const automation = automations.find(({ taskName }) => taskName === name);
  if (!automation) throw new Refusal("404", "自动化不存在");
  return automation;
}

/** A saved automation takes the place of the one with its old name, if there is one, and of that with its new name. */
export function save(gateway: Gateway, told: Parameters, when: Automation["when"]): Automation {
  const { taskName, oldTaskName, sceneId, taskenable } = told;
  if (!taskName) throw new Refusal("400", "请输入自动化名称");
  const { senceID } = gateway.scene(sceneId);
  // Renaming A to B while a B exists drops both, so names stay unique. The one that comes first in
  // the list hands on its number. For a new automation `oldTaskName` is undefined and matches
  // nothing.
  const replaced = gateway.automations.filter(other => [taskName, oldTaskName].includes(other.taskName));
  const taskId = replaced[0]?.taskId ?? gateway.newNumber();
  const saved = { taskId, taskName, enabled: Number(taskenable) === 1, sceneId: senceID, when };
  // What is saved goes to the end of the list, even when it replaces another.
  gateway.automations = [...gateway.automations.filter(other => !replaced.includes(other)), saved];
  return saved;
}
