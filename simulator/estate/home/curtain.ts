import type { Device } from "./SmartHome";

/** From wall to wall. */
const TRAVEL = 4000;

/** Moves the curtain on to where it is now: `position` runs from 0, closed, to 100. */
export function moveCurtain({ state, since }: Device, now: number): void {
  const direction = Number(state.direction);
  const way = ((now - (since.position ?? now)) / TRAVEL) * 100;
  const position = Math.min(100, Math.max(0, Number(state.position) + direction * way));
  state.position = position;
  since.position = now;
  if (position === (direction > 0 ? 100 : 0)) state.direction = 0;
  // On its way it already counts as what it will be.
  state.status = state.direction === 0 ? position > 0 : direction > 0;
}

/** `status` 1 opens, 0 closes, 2 stops. */
export function commandCurtain(device: Device, status: unknown, now: number): void {
  moveCurtain(device, now);
  device.state.direction = { 0: -1, 1: 1 }[Number(status)] ?? 0;
  moveCurtain(device, now);
}
