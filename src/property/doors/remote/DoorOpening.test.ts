/*
 * Runs `DoorOpening` without a screen, on simulated time, to check that a command has one
 * consistent outcome whether door, server or host speaks first, late or not at all. `machine`
 * builds the parts and records each change of status and each message to the resident. A table
 * then plays single commands through, and the last three tests cover what it can't: two doors in a
 * row, a screen that closes and a phone that sleeps.
 */
import { reaction } from "mobx";
import type { OrderedAnswer } from "../../../../simulator/estate/Orders";
import { callsOf, pass, sentTo, simulate } from "../../../../test/kit";
import { refusalText } from "../../../common/refusals";
import { ScreenLife } from "../../../common/ScreenLife";
import { shared } from "../../../common/shared";
import { DoorOpening } from "./DoorOpening";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

const { idle, opening, opened, failed } = DoorStatus;
const OPEN = "avalibledoor/open";
const QUERY = "dooropen/query";
/**
 * Goes out with the command and with the question; `house` goes out with the command alone.
 */
const place = { unitId: "unit-7", deviceType: "2" };
const house = { buildingCode: "3", roomCode: "room-3-1201" };
const NO_JSON = { text: "<html>" };

/**
 * Each test gets its own phone, screen life and opening, so no report or waiting command leaks
 * into the next.
 */
function machine() {
  const phone = simulate();
  const life = new ScreenLife();
  const told: (string | undefined)[] = [];
  const doors = new DoorOpening(life, "resident", (refused, how) => told.push(refusalText(refused, how)));
  const door = (deviceId: string) => {
    const record = shared({
      ...place,
      ...house,
      deviceId,
      overtime: 5,
      doorStatus: idle,
    } as RemoteDoorRecord);
    const seen: DoorStatus[] = [];
    // A reaction runs on changes only, so `seen` leaves out the idle status at the start and
    // begins with `opening`.
    reaction(
      () => record.doorStatus,
      status => seen.push(status),
    );
    return { record, seen };
  };
  /** The door's word arrives, with its id in small letters. */
  const word = (cmdId: string, deviceId = "ab") =>
    phone.host.emit("ReceiveRemoteOpenDoorSucceedMessage", { deviceId, cmdId });
  // Counts the questions that reached the server, whichever door they were about.
  const asked = () => phone.requests.filter(({ url }) => url.endsWith(QUERY)).length;
  return { phone, life, told, doors, door, word, asked };
}

interface Order {
  what: string;
  /** The server's answers to the command and to the question what has become of it. */
  command?: OrderedAnswer;
  query?: OrderedAnswer;
  /** The host's own answers to the two. */
  host?: OrderedAnswer[];
  /** When the door tells, in milliseconds after the tap, and of which command. */
  words?: [at: number, cmdId?: string][];
  /**
   * Every status after the first idle one, in order; a status set twice in a row shows up once.
   */
  seen: DoorStatus[];
  asked?: number;
  told?: string[];
  /** How often the server hears the command: once, unless given. */
  sent?: number;
  /** Whether the host hears of the opening from the screen. */
  hostTold?: boolean;
}

const UNKNOWN = "暂未收到回应，请查看门是否已打开";
const refused = { code: "500", msg: "门未打开" };
const EXPIRED = "登录已过期，请重新登录";
const expired = { error: { code: "401", desc: EXPIRED } };

// With an `overtime` of 5 seconds the server is asked at 5000 ms. Answered at once, its outcome
// shows until 6000, so a word at 5500 still falls within the command, while one at 7000 comes
// after its end and shows the door as opened anew. An answer delayed by 1500 loses to a word at
// 5500.
test.each<Order>([
  { what: "the door tells in time", words: [[2000]], seen: [opening, opened, idle], asked: 0 },
  {
    what: "the door tells before the server has named the command",
    command: { data: { cmdId: "1" }, delay: 1000 },
    words: [[500]],
    seen: [opening, opened, idle],
    asked: 0,
  },
  { what: "a silent door has opened", query: { code: "200" }, seen: [opening, opened, idle], hostTold: true },
  { what: "a silent door has stayed shut", query: refused, seen: [opening, failed, idle] },
  {
    what: "the door tells of another command",
    query: refused,
    words: [[2000, "0"]],
    seen: [opening, failed, idle],
  },
  {
    what: "the door tells while the server is asked, which then denies it",
    query: { ...refused, delay: 1500 },
    words: [[5500]],
    seen: [opening, opened, idle],
  },
  {
    what: "the door tells while the server is asked, which then agrees",
    query: { code: "200", delay: 1500 },
    words: [[5500]],
    seen: [opening, opened, idle],
  },
  {
    what: "the door tells while the server is asked, which can't be reached",
    query: { ...NO_JSON, delay: 1500 },
    words: [[5500]],
    seen: [opening, opened, idle],
  },
  {
    what: "a door that counts as shut opens at once, and tells so again",
    query: refused,
    words: [[5500], [5700], [7000]],
    seen: [opening, failed, opened, idle],
  },
  {
    what: "a door that counts as shut opens after all",
    query: refused,
    words: [[7000]],
    seen: [opening, failed, idle, opened, idle],
  },
  {
    what: "nobody knows",
    query: NO_JSON,
    seen: [opening, idle],
    told: [UNKNOWN],
  },
  {
    what: "the host fails without a word",
    host: [{}, { error: { code: "401" } }],
    seen: [opening, idle],
    asked: 0,
    told: [UNKNOWN],
  },
  {
    what: "the server can't be reached, and the door tells a moment later",
    query: NO_JSON,
    words: [[5500]],
    seen: [opening, opened, idle],
    told: [UNKNOWN],
  },
  {
    what: "the command is refused",
    command: { code: "500", msg: "设备离线" },
    seen: [opening, idle],
    asked: 0,
    told: ["设备离线"],
  },
  {
    what: "the host refuses the command",
    host: [expired],
    seen: [opening, idle],
    sent: 0,
    asked: 0,
    told: [EXPIRED],
  },
  {
    what: "the host refuses to ask what has become of it",
    host: [{}, expired],
    seen: [opening, idle],
    asked: 0,
    told: [EXPIRED],
  },
  {
    what: "the command gets no answer",
    command: { lost: true },
    seen: [opening, idle],
    asked: 0,
    told: [UNKNOWN],
  },
  {
    what: "the question gets no answer, and the door tells later",
    query: { lost: true },
    words: [[17_000]],
    seen: [opening, idle, opened, idle],
    told: [UNKNOWN],
  },
  {
    what: "the command's answer can't be read",
    command: NO_JSON,
    words: [[500]],
    seen: [opening, idle],
    asked: 0,
    told: [UNKNOWN],
  },
])("one outcome for one command: $what", async order => {
  const { phone, told, doors, door, word } = machine();
  const { record, seen } = door("AB");
  // Unless the case says otherwise, the server names the command "1", the id that `word` is given
  // below.
  phone.answer(OPEN, order.command ?? { data: { cmdId: "1" } });
  if (order.query) phone.answer(QUERY, order.query);
  // Used up in order, the first for the command and the second for the question; an empty one lets
  // the request through.
  for (const answer of order.host ?? []) phone.answer("NetworkManager.request", answer);
  // The timers start just before the tap. The words name the door "ab" while the record says "AB",
  // so matching has to ignore case.
  for (const [at, cmdId = "1"] of order.words ?? []) setTimeout(() => word(cmdId), at);
  doors.open(record);
  await pass(900);
  // Even a command refused at once holds the door for a second, so at 900 ms it is still under way
  // in every case.
  expect(doors.door).toBe(record);
  // Long enough for the slowest case: asked at 5 s, given up at 15, ended at 16, then the word at
  // 17 shows until 18.
  await pass(18_000);
  expect(seen).toEqual(order.seen);
  expect(doors.door).toBeNull();
  const sent = { ...place, xid: "resident", deviceId: "AB" };
  expect(sentTo(phone, OPEN)).toEqual(Array(order.sent ?? 1).fill({ ...sent, ...house, ttid: "2" }));
  expect(sentTo(phone, QUERY)).toEqual(Array(order.asked ?? 1).fill({ ...sent, cmdId: "1" }));
  expect(told).toEqual(order.told ?? []);
  // The host hears of it only when the server's answer decides; after the door's own word there is
  // no call.
  expect(callsOf(phone, "RTModule.openDoorSuccess")).toHaveLength(order.hostTold ? 1 : 0);
});

// The early word for CD must be forgotten when CD's own command starts, or that door would count
// as opened at once. The late word for AB then comes while CD is under way, so it changes neither
// door.
test("the late word of one door leaves the next one waiting; no second door opens meanwhile", async () => {
  const { phone, doors, door, word } = machine();
  const [first, second] = [door("AB"), door("CD")];
  phone.answer(OPEN, { data: { cmdId: "1" } });
  phone.answer(QUERY, refused);
  doors.open(first.record);
  await pass(500);
  doors.open(second.record);
  // Of an older command, whose id the server uses again.
  word("2", "cd");
  await pass(6000);
  expect([first.seen, second.seen]).toEqual([[opening, failed, idle], []]);

  phone.answer(OPEN, { data: { cmdId: "2" } });
  doors.open(second.record);
  await pass(500);
  word("1");
  await pass(500);
  expect([first.seen, second.seen]).toEqual([[opening, failed, idle], [opening]]);
  word("2", "cd");
  await pass(500);
  expect(second.seen).toEqual([opening, opened]);
});

test("a door that tells no time is asked about at once; nothing is asked once the screen has closed", async () => {
  const { phone, life, doors, door, asked } = machine();
  const [hasty, left] = [door("AB"), door("CD")];
  // Without a time the wait is 0, so the question goes out right after the command is answered.
  hasty.record.overtime = undefined;
  phone.answer(OPEN, { data: { cmdId: "1" }, times: 2 });
  phone.answer(QUERY, { code: "200" });
  doors.open(hasty.record);
  await pass(100);
  expect(hasty.seen).toEqual([opening, opened]);
  await pass(1000);
  doors.open(left.record);
  await pass(1000);
  // CD's question would be due 4 seconds from now; the single one counted below is AB's.
  life.end();
  await pass(10_000);
  expect(asked()).toBe(1);
  expect(left.seen).toEqual([opening]);
});

// The question must be answered within 15 seconds of the command's answer, 5 of `overtime` and 10
// of patience. The sleep goes past that, so the server's refusal no longer proves the door shut,
// and the resident is told to look instead.
test("a door that was asked about only after the phone had slept doesn't count as shut", async () => {
  const { phone, told, doors, door } = machine();
  const { record, seen } = door("AB");
  phone.answer(OPEN, { data: { cmdId: "1" } });
  phone.answer(QUERY, refused);
  doors.open(record);
  await pass(1000);
  phone.away(60);
  await pass(3000);
  expect([seen, told]).toEqual([[opening, idle], [UNKNOWN]]);
});
