import { climateAt } from "./climate";
import { commandCurtain, moveCurtain } from "./curtain";
import type { Device } from "./SmartHome";
import { commandRobot, runRobot } from "./sweepRobot";
import { Type } from "./Type";

/** What a device reports now. Some have moved on by themselves since they were last asked. */
export function reported(device: Device, now = Date.now()): Device["state"] {
  if (device.online) {
    if (device.deviceType === Type.curtain) moveCurtain(device, now);
    if (device.deviceType === Type.robot) runRobot(device, now);
    if (device.deviceType === Type.humiture) Object.assign(device.state, climateAt(now), device.held);
  }
  return Object.fromEntries(
    Object.entries(device.state).map(([name, value]) => [
      name,
      typeof value === "number" ? Math.round(value) : value,
    ]),
  );
}

/** Carries out a command. Most of them name the values that they set. */
export function command(device: Device, code: string, wish: Record<string, unknown>, now = Date.now()): void {
  if (device.deviceType === Type.robot) {
    commandRobot(device, code, wish, now);
    return;
  }
  if (code === "OnOffStop") {
    commandCurtain(device, wish.status, now);
    return;
  }
  const { switchTime: _, ...values } = wish;
  // Automations switch with "true" or 1 where panels send true.
  if ("status" in values) values.status = ["true", "1"].includes(String(values.status));
  Object.assign(device.state, values);
}
