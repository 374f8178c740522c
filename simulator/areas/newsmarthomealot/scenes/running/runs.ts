/*
 * Carries out automations and writes down what they did. `run` puts an entry at the head of the
 * log, and `carryOut` fills it with what `perform` returns for each output. An output may call
 * `run` again with the same `ran`, so a chain of automations goes depth first and stops where it
 * would repeat one. A delay parks the remaining outputs in `automating.delayed` together with the
 * entry and `ran`; `goOn` calls `resume` to take them up again, and their results land in the same
 * entry.
 */
import {
  AutomationType,
  ConditionType,
  OutputType,
  type OutputValue,
  type TriggerCondition,
} from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type {
  AutomationLogOutput,
  AutomationLogTrigger,
} from "../../../../../src/newsmarthomealot/scenes/log/AutomationLogRecord";
import { raiseAlarm } from "../../../../estate/home/alarms";
import { type Group, reachable, type Scene } from "../../../../estate/home/SmartHome";
import { command } from "../../../../estate/home/shadow";
import type { EstateState } from "../../../../estate/state";
import type { LoggedRun } from "./Automating";
import { arm } from "./sensorGuards";

/**
 * Runs an automation with those that it runs in turn, and logs it. `ran` holds what has run for the same cause: each
 * automation does so once, as they may run each other in a circle.
 */
export function run(
  estate: EstateState,
  group: Group,
  scene: Scene,
  ran: Set<string>,
  triggers: AutomationLogTrigger[] = [],
): void {
  if (ran.has(scene.automaticId) || scene.automaticState === 0) return;
  // Marked before its outputs are carried out: if A runs B and B runs A, the second call for A
  // returns at once instead of recursing without end.
  ran.add(scene.automaticId);
  const { automating } = estate;
  const { automaticId, automaticName, automaticType } = scene;
  automating.runs += 1;
  const entry: LoggedRun = {
    groupId: group.groupId,
    automaticId,
    automaticName,
    automaticType,
    snapshotTaskId: `run-${automating.runs}`,
    createTime: Date.now(),
    triggerDetails: triggers,
    outputDetails: [],
  };
  // Logged before its outputs are done, so automations that it runs in turn get entries above this
  // one.
  automating.log.unshift(entry);
  if (automaticType === AutomationType.SECURITY) sound(estate, group, scene, entry);
  else carryOut(estate, group, scene.outputValues, entry, ran);
}

/** Does one output after the other. What follows a delay waits for `resume`. */
function carryOut(
  estate: EstateState,
  group: Group,
  outputs: OutputValue[],
  entry: LoggedRun,
  ran: Set<string>,
): void {
  for (const [place, output] of outputs.entries()) {
    const done = perform(estate, group, output, ran);
    // `undefined` leaves no trace in the log, whereas the empty object for a delay is truthy and
    // gets its type logged.
    if (done) entry.outputDetails.push({ outputType: output.outputType, ...done });
    if (output.outputType !== OutputType.DELAY) continue;
    // The delay is in seconds: 90 puts `at` 90,000 ms ahead.
    const at = Date.now() + Number(output.outputDelayed) * 1000;
    // Of lamp, delay, push, the delay at place 1 leaves only the push. A second delay in the rest
    // is parked anew when `carryOut` comes to it.
    const rest = outputs.slice(place + 1);
    estate.automating.delayed.push({ at, groupId: group.groupId, outputs: rest, entry, ran });
    return;
  }
}

/** Goes on with the automations whose delay is over. */
export function resume(estate: EstateState, now: number): void {
  const { automating, home } = estate;
  const due = automating.delayed.filter(({ at }) => at <= now);
  // Taken out before the loop, as `carryOut` may add further delays to the list; filtering
  // afterwards could drop one of 0 seconds.
  automating.delayed = automating.delayed.filter(({ at }) => at > now);
  for (const { groupId, outputs, entry, ran } of due) {
    const group = home.groups.find(known => known.groupId === groupId);
    if (group) carryOut(estate, group, outputs, entry, ran);
  }
}

/** Does one thing and tells the log what; nothing when it can't be done any more. */
function perform(
  estate: EstateState,
  group: Group,
  output: OutputValue,
  ran: Set<string>,
): AutomationLogOutput | undefined {
  const named = (id: string) => group.scenes.find(({ automaticId }) => automaticId === id);
  switch (output.outputType) {
    case OutputType.DEVICE: {
      const device = group.devices.find(({ deviceId }) => deviceId === output.outputDevId);
      if (!device) return undefined;
      const told = { outputValueName: device.deviceName, statusCode: String(output.outputOrder) };
      // No command goes to a device out of reach, but the log tells that it was offline.
      if (!reachable(group, device)) return { ...told, state: "设备离线" };
      const state = Object.fromEntries(
        output.outputDevAttrs.map(({ statusCode, statusValue }) => [statusCode, statusValue]),
      );
      command(device, told.statusCode, state);
      return { ...told, state };
    }
    case OutputType.PUSH:
      tell(estate, group, output.outputPush);
      return { outputValue: output.outputPush };
    case OutputType.AUTOMATION: {
      const next = named(output.outputId);
      if (next) run(estate, group, next, ran);
      // Logged whenever the automation exists, even if `run` turned back because it is off or has
      // already run.
      return next && { outputValueName: next.automaticName };
    }
    case OutputType.SECURITY: {
      const guard = named(output.outputId);
      if (guard) arm(group, guard, output.outputState);
      return guard && { outputValue: `${guard.automaticName} ${output.outputState ? "布防" : "撤防"}` };
    }
    default:
      return {};
  }
}

/** All members read it among their messages; the resident's phone shows it, too. */
function tell({ automating, home }: EstateState, { members }: Group, detail: string): void {
  automating.pushed.push({ title: detail, message: { aiotMT: "MsgScene_001", aps: { alert: detail } } });
  // The list grows with each notice, so the ids differ between members: `scene-12-30`, then
  // `scene-12-31`.
  for (const { userId } of members)
    home.notices.unshift({
      messageId: `scene-${automating.runs}-${home.notices.length}`,
      userId,
      detail,
      templateFlag: "MsgScene_001",
      readStatus: 0,
    });
}

function sound({ automating, home }: EstateState, { groupId }: Group, guard: Scene, entry: LoggedRun): void {
  const { automaticName: title, deviceId = "" } = guard;
  raiseAlarm(home, groupId, deviceId);
  automating.pushed.push({ title, message: { aiotMT: "MsgAlarm_001", groupId, deviceId } });
  entry.outputDetails.push({ outputType: OutputType.ALARM, outputValue: title });
}

/** A met condition, as the log tells it. */
export function logged({ devices }: Group, condition: TriggerCondition): AutomationLogTrigger {
  const { conditionType } = condition;
  if (conditionType === ConditionType.TIMER) {
    const time = [condition.triggerTimeHour, condition.triggerTimeMinute];
    // Hour 7 and minute 5 become `07:05`.
    return { conditionType, triggerValue: time.map(part => String(part).padStart(2, "0")).join(":") };
  }
  const device = devices.find(({ deviceId }) => deviceId === condition.triggerDevId);
  const [{ statusCode, statusValue }] = condition.triggerDevAttrs;
  // A car's condition carries the resident's mobile as well, so the plate has to come first for
  // the log to name the car. Conditions on a gate find no device, which leaves `triggerDevName`
  // undefined.
  return {
    conditionType,
    triggerDev: condition.carLicense ?? condition.mobile,
    triggerDevName: device?.deviceName,
    triggerAttr: String(statusCode),
    triggerValue: statusValue,
  };
}
