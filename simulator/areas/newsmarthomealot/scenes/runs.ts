/*
 * Turns an automation's outputs into device commands and further runs, in their listed order. One
 * set of ids travels through the whole chain. Outputs of other types are passed over.
 */
import {
  OutputType,
  type OutputValue,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { type Group, reachable, type Scene } from "../../../estate/home/SmartHome";
import { command } from "../../../estate/home/shadow";
import type { EstateState } from "../../../estate/state";

/** Runs an automation and all that it sets off, each once: they may run each other in a circle. */
export function runAutomation(
  estate: EstateState,
  group: Group,
  scene: Scene,
  ran = new Set<string>(),
): void {
  if (ran.has(scene.automaticId) || scene.automaticState === 0) return;
  // Noted before the outputs: if A runs B and B runs A, the second call for A returns at once
  // instead of recursing without end.
  ran.add(scene.automaticId);
  for (const output of scene.outputValues) carryOut(estate, group, output, ran);
}

function carryOut(estate: EstateState, group: Group, output: OutputValue, ran: Set<string>): void {
  if (output.outputType === OutputType.DEVICE) {
    const device = group.devices.find(({ deviceId }) => deviceId === output.outputDevId);
    const wish = Object.fromEntries(
      output.outputDevAttrs.map(({ statusCode, statusValue }) => [statusCode, statusValue]),
    );
    // A device that is gone or out of reach gets no command, and the outputs after it still run.
    if (device && reachable(group, device)) command(device, String(output.outputOrder), wish);
  }
  if (output.outputType === OutputType.AUTOMATION) {
    const next = group.scenes.find(({ automaticId }) => automaticId === output.outputId);
    if (next) runAutomation(estate, group, next, ran);
  }
}
