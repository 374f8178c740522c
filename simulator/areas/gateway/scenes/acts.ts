/*
 * Offers named acts that change the scenes, automations and timers of the estate's own gateway
 * without a request from the phone. They pick their target with `chosen` and go through the same
 * operations, or the same `save`, that serve the phone, so the same checks apply. The gateway
 * changes first; where the server keeps a name or a copy, the register follows, so that a refused
 * change leaves it as it was.
 */
import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import type { Act } from "../../Area";
import { chosen } from "../../chosen";
import type { Automation } from "../home/Gateway";
import type { GatewayHomes } from "../home/GatewayHomes";
import { automationOperations, save } from "./automationOperations";
import { sceneOperations } from "./sceneOperations";
import { timerOperations } from "./timerOperations";

/** The server keeps a copy of each automation, by its name. */
function copy({ own }: GatewayHomes, name: string, { taskName, enabled, sceneId }: Automation): void {
  // `name` is the one the copy was stored under, which after a renaming is the old one. A copy
  // that is found passes on its `id`, so `saveScene` changes it in place; otherwise a new one is
  // added. `taskId` then takes the new name, by which the next call finds it.
  const { gateway, register } = own;
  const known = register.scenes.find(({ taskId }) => taskId === name);
  register.saveScene({
    ...known,
    name: taskName,
    taskId: taskName,
    status: enabled ? 1 : 0,
    srcType: 2,
    sceneName: gateway.scenes.find(({ senceID }) => senceID === sceneId)?.senceName,
    sceneNo: String(sceneId),
  });
}

export const acts: Record<string, Act> = {
  "renames a gateway's scene"({ estate, host }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const { senceID, senceName } = chosen(gateway.scenes, which);
    const renamed = { senceID, senceName: `新${senceName}` };
    sceneOperations[Code.CHANGE_SENCE_NAME]?.(gateway, renamed, host);
    // Copies of automations show the scene's name, so they need it too.
    register.renameScene(senceID, renamed.senceName);
  },
  /** It has the name that is given. */
  "adds a gateway's scene"({ estate, host }, senceName = "休息") {
    const { gateway } = estate.gatewayHomes.own;
    // A scene is created together with its first member, so the gateway must have a device, and
    // the first one must be usable.
    const [{ uId: uID }] = gateway.devices;
    const first = { uID, state: 0, senceName, isEmptySence: 1 };
    sceneOperations[Code.ADD_DEVICE_TO_SENCE]?.(gateway, first, host);
  },
  "deletes a gateway's scene"({ estate, host }, which) {
    const { gateway } = estate.gatewayHomes.own;
    sceneOperations[Code.DELETE_SCENE]?.(gateway, chosen(gateway.scenes, which), host);
  },
  /** Whatever is saved is on. */
  "renames a gateway's automation"({ estate: { gatewayHomes } }, which) {
    const { gateway } = gatewayHomes.own;
    const { taskName: oldTaskName, sceneId, when } = chosen(gateway.automations, which);
    // `save` replaces the automation of the old name and keeps its number; its time or trigger is
    // handed on unchanged.
    const saved = save(gateway, { taskName: `新${oldTaskName}`, oldTaskName, sceneId, taskenable: 1 }, when);
    copy(gatewayHomes, oldTaskName, saved);
  },
  "deletes a gateway's automation"({ estate, host }, which) {
    const { gateway, register } = estate.gatewayHomes.own;
    const { taskName } = chosen(gateway.automations, which);
    automationOperations[Code.DELETE_TASK]?.(gateway, { taskName }, host);
    // `removeScene` puts a new array in place, so this loop goes on undisturbed over the old one.
    for (const { id, taskId } of register.scenes) if (taskId === taskName) register.removeScene(id);
  },
  "switches a gateway's automation off"({ estate: { gatewayHomes }, host }, which) {
    const { gateway } = gatewayHomes.own;
    // The operation toggles, so an automation that is already off must not be picked: it would go
    // on.
    const automation = chosen(
      gateway.automations.filter(({ enabled }) => enabled),
      which,
    );
    automationOperations[Code.SWITCH_TASK_STATE]?.(gateway, automation, host);
    // Comes after the switch, because the copy takes its `status` from `enabled`.
    copy(gatewayHomes, automation.taskName, automation);
  },
  /** By its number. */
  "deletes a gateway's timer"({ estate, host }, which) {
    const { gateway } = estate.gatewayHomes.own;
    timerOperations[Code.DELETE_TIMER]?.(gateway, chosen(gateway.timers, which), host);
  },
  /** It runs a scene in the evening. */
  "adds a gateway's automation"({ estate: { gatewayHomes } }, which) {
    const { gateway } = gatewayHomes.own;
    const { senceID: sceneId, senceName } = chosen(gateway.scenes, which);
    // All seven weekday bits are set: every day at 21:30.
    const time = { workMode: 0b1111111, h: 21, m: 30, s: 0 };
    // Its name comes from the scene's, so a second run for the same scene replaces the automation
    // instead of adding another.
    const saved = save(gateway, { taskName: `每晚${senceName}`, sceneId, taskenable: 1 }, { time });
    copy(gatewayHomes, saved.taskName, saved);
  },
};
