import type { Device } from "./SmartHome";

const SECOND = 1000;
const MINUTE = 60 * SECOND;

/** What the robot reports as its `state`. */
const EDGE = 0;
const SPOT = 1;
const AUTO = 2;
const RETURNING = 3;
const STANDBY = 4;
const ASLEEP = 5;
const CHARGING = 6;
const CHARGED = 8;
const MOPPING = 11;

interface Phase {
  /** In milliseconds. Charging lasts until the battery is full. */
  lasts: number;
  next: number;
  /** Percent a minute. */
  battery: number;
}

const phases: Record<number, Phase> = {
  [EDGE]: { lasts: 8 * MINUTE, next: RETURNING, battery: -1 },
  [SPOT]: { lasts: 4 * MINUTE, next: RETURNING, battery: -1 },
  [AUTO]: { lasts: 20 * MINUTE, next: RETURNING, battery: -1 },
  [MOPPING]: { lasts: 20 * MINUTE, next: RETURNING, battery: -1 },
  [RETURNING]: { lasts: 20 * SECOND, next: CHARGING, battery: -1 },
  [STANDBY]: { lasts: 5 * MINUTE, next: ASLEEP, battery: 0 },
  [CHARGING]: { lasts: 0, next: CHARGED, battery: 2 },
};

/** Takes the robot through what it has done by itself since it was last asked. */
export function runRobot({ state, since }: Device, now: number): void {
  since.battery ??= now;
  since.state ??= now;
  for (;;) {
    const phase = phases[Number(state.state)];
    if (!phase) break;
    const end =
      Number(state.state) === CHARGING
        ? since.battery + ((100 - Number(state.battery)) / phase.battery) * MINUTE
        : since.state + phase.lasts;
    const until = Math.min(end, now);
    const battery = Number(state.battery) + ((until - since.battery) / MINUTE) * phase.battery;
    state.battery = Math.min(100, Math.max(5, battery));
    since.battery = until;
    if (end > now) break;
    state.state = phase.next;
    since.state = end;
  }
}

export function commandRobot(device: Device, code: string, wish: Record<string, unknown>, now: number): void {
  runRobot(device, now);
  const begin = (state: number) => {
    device.state.state = state;
    device.since.state = now;
    device.since.battery = now;
  };
  if (code === "Turnonoff") begin(STANDBY);
  // Automations call it by the name of the mode.
  if (code === "Suction") device.state.suction = Number(wish.switchSuction ?? wish.switchMode);
  if (code === "Mode") begin([EDGE, SPOT, AUTO, RETURNING, MOPPING][Number(wish.switchMode)]);
}

/** The robot passes two points a second and reports four at a time. */
const STEP = SECOND / 2;
const REPORTED = 4;

/** What it has cleaned in a span of time: records of map points, none with fewer than four. */
export function mapRecords({ state, since }: Device, from: number, to: number, count: number): string[] {
  const mode = Number(state.state);
  if (!(mode <= AUTO || mode === MOPPING)) return [];
  const reportsBy = (time: number) => Math.max(0, Math.floor((time - since.state) / STEP / REPORTED));
  const steps = (reportsBy(to) - reportsBy(from)) * REPORTED;
  const first = reportsBy(from) * REPORTED;
  const length = Math.max(REPORTED, Math.ceil(steps / count / REPORTED) * REPORTED);
  return Array.from({ length: Math.ceil(steps / length) }, (_, record) => {
    const start = first + record * length;
    const end = Math.min(start + length, first + steps);
    const points = Array.from({ length: end - start }, (_, index) =>
      mapPoint(mode, start + index, start + index === end - 1),
    );
    return `map:${points.join(";")}`;
  });
}

/** The room in map units: its corner, and its size. */
const ROOM = { x: 40, y: 40, width: 40, height: 30 };

/** "step,x,y,kind": 1 cleaned, 2 something stands there, 3 the robot itself. */
function mapPoint(mode: number, step: number, last: boolean): string {
  const [x, y] = mode === EDGE ? alongWalls(step) : mode === SPOT ? spiral(step) : rows(step);
  const table = mode !== SPOT && x > 58 && x < 64 && y > 50 && y < 56;
  return `${step},${x},${y},${last ? 3 : table ? 2 : 1}`;
}

function rows(step: number): [number, number] {
  const row = Math.floor(step / ROOM.width) % ROOM.height;
  const column = step % ROOM.width;
  return [ROOM.x + (row % 2 === 0 ? column : ROOM.width - 1 - column), ROOM.y + row];
}

function alongWalls(step: number): [number, number] {
  const { x, y, width, height } = ROOM;
  const place = step % (2 * (width + height));
  if (place < width) return [x + place, y];
  if (place < width + height) return [x + width, y + place - width];
  if (place < 2 * width + height) return [x + width - (place - width - height), y + height];
  return [x, y + height - (place - 2 * width - height)];
}

/** Squares round the first point, each a unit farther out. */
function spiral(step: number): [number, number] {
  const ring = Math.ceil((Math.sqrt(step + 1) - 1) / 2);
  if (ring === 0) return [128, 128];
  const side = 2 * ring;
  const place = step - (side - 1) ** 2;
  const along = (place % side) + 1 - ring;
  const corner: [number, number][] = [
    [ring, along],
    [-along, ring],
    [-ring, -along],
    [along, -ring],
  ];
  const [x, y] = corner[Math.floor(place / side)];
  return [128 + x, 128 + y];
}
