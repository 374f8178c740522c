import {
  type AutomationRecord,
  ConditionType,
  OutputType,
  type OutputValue,
  type TriggerCondition,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import type { Group, Scene } from "../../../estate/home/SmartHome";
import { guardsOf } from "./running/sensorGuards";

/**
 * An automation as the editor reads it, with the names of all that it concerns. What concerned a device or an
 * automation that is gone has gone with it.
 */
export const automationDetail = (group: Group, scene: Scene): AutomationRecord => ({
  ...scene,
  triggerConditions: scene.triggerConditions.flatMap(condition => namedCondition(group, condition)),
  outputValues: mergedSensors(group, scene.outputValues).flatMap(output => namedOutput(group, output)),
});

const productOf = ({ devices }: Group, id?: string) =>
  devices
    .filter(({ deviceId }) => deviceId === id)
    .map(({ deviceName, productKey }) => ({ deviceName, productKey }));

function namedCondition(group: Group, condition: TriggerCondition): TriggerCondition[] {
  if (condition.conditionType === ConditionType.TIMER || !condition.triggerDevId) return [condition];
  return productOf(group, condition.triggerDevId).map(product => ({ ...condition, ...product }));
}

function namedOutput(group: Group, output: OutputValue): OutputValue[] {
  if (output.outputType === OutputType.DEVICE)
    return productOf(group, output.outputDevId).map(product => ({ ...output, ...product }));
  if (output.outputType !== OutputType.AUTOMATION) return [output];
  return group.scenes
    .filter(({ automaticId }) => automaticId === output.outputId)
    .map(({ automaticName }) => ({ ...output, outputName: automaticName }));
}

/**
 * The app arms a sensor with an output for each of its automations, and reads one output for all of them: it would
 * otherwise save each of them as many times over.
 */
function mergedSensors(group: Group, outputs: OutputValue[]): OutputValue[] {
  const open = new Set<string>();
  return outputs.flatMap((output): OutputValue[] => {
    if (output.outputType !== OutputType.SECURITY) {
      open.clear();
      return [output];
    }
    const guard = group.scenes.find(({ automaticId }) => automaticId === output.outputId);
    const sensor = group.devices.find(({ deviceId }) => deviceId === guard?.deviceId);
    if (!sensor) return [];
    const merged = `${sensor.deviceId} ${output.outputState}`;
    if (open.has(merged)) return [];
    open.add(merged);
    const outputIds = guardsOf(group, sensor.deviceId).map(({ automaticId }) => automaticId);
    return [{ ...output, outputIds, outputName: sensor.deviceName, outputDevId: sensor.deviceId }];
  });
}
