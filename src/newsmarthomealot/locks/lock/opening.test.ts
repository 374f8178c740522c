/*
 * Checks what opening a door from afar ends in, and what the poll makes of late or missing
 * answers. The first tests go through `open`, which replaces the model's state request, so a case
 * decides what each question gets while the view model's timers and verdict run as they are. The
 * later ones leave the model alone and let the simulated phone answer, refuse, delay or lose
 * requests. Time moves through `pass` and `away`, and the expectations lean on the view model's
 * limits: 4 seconds before asking, a question a second, 42 answers, 3 refusals.
 */
import { lockOf } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { deviceOn, pass, simulate } from "../../../../test/kit";
import { FB } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTWifiLockVM } from "./AIoTWifiLockVM";
import { AloTDoorLockVm } from "./AloTDoorLockVm";
import { type DeviceStateReply, type LockState, LockStateEnum } from "./lockRecords";
import { openDoorResultMsgs as texts } from "./openDoorResultMsgs";

const device: AIoTDeviceRecord = { deviceId: "lock", deviceName: "大门门锁", deviceType: "C013" };

/** Has a lock answer each question for its state in the given way, and opens it. */
async function open(
  vm: AloTDoorLockVm,
  reply: (timestamp: number | undefined, asked: number) => DeviceStateReply | "lost" | Promise<never>,
) {
  // Set up before the command goes out: a command that isn't accepted gets its verdict at once,
  // and no question would follow.
  const phone = simulate();
  phone.answer("shadow/update", { code: "200" });
  let asked = 0;
  jest.spyOn(vm.model, "requestAcquireDeviceState").mockImplementation(async ({ timestamp }) => {
    asked += 1;
    const data = await reply(timestamp, asked);
    // "lost" becomes an answer without `reply`. The view model counts that as unheard, not as a
    // refusal, so even a long row of them doesn't reach the limit of 3 refusals.
    return data === "lost" ? { ok: false, desc: "" } : { ok: true, data, reply: {} };
  });
  // A list rather than a variable, as `undefined` is a verdict too: `[]` means still waiting,
  // `[undefined]` means ended with nothing to say.
  const outcome: (string | undefined)[] = [];
  vm.requestSetDoorLockState("123456").then(text => outcome.push(text));
  // The pause of 4,000 ms and the first tick after another 1,000 put the first question at 5,000
  // ms, so none may have come by 4,900.
  await pass(4900);
  expect(asked).toBe(0);
  // Enough for an opening that is never decided: its 42nd question comes at 4,000 + 42 × 1,000 =
  // 46,000 ms, and 64,900 have passed by then.
  await pass(60_000);
  return { outcome, asked, phone };
}

/**
 * Sends the question's timestamp back. With another one the answer would count as belonging to a
 * different opening and end the questions without a text.
 */
const inState = (state: LockState) => (timestamp?: number) => ({ timestamp, deviceStates: [{ state }] });

/**
 * States of a lock that takes commands but hasn't decided, one for each kind. Numbers, texts and
 * booleans are mixed on purpose of coverage, since `isOn` has to read them alike.
 */
const ready = { online: true, door_allow: 1 };
const awake = { online: 1, isAllowControl: "1" };

// The last column is the number of questions: 1 where the first answer decides, 42 where none
// does. The order of the checks shows in the mixed cases: status 2 without `online` gives offline,
// not wrong password, and status 0 without `door_allow` gives not awake. An empty `door_status`
// must stay undecided; plain `Number("")` would be 0 and read as opened.
test.each<[string, typeof AloTDoorLockVm, LockState, string, number]>([
  ["opened", AloTDoorLockVm, { ...ready, door_status: "1" }, texts.opened, 1],
  ["0, which counts as opened", AloTDoorLockVm, { ...ready, door_status: 0 }, texts.opened, 1],
  ["opened, but may not be", AloTDoorLockVm, { online: 1, door_status: 0 }, texts.notAwake, 1],
  ["offline", AloTDoorLockVm, { door_allow: 1, door_status: 2 }, texts.offline, 1],
  ["wrong password", AloTDoorLockVm, { ...ready, door_status: 2 }, texts.wrongPassword, 1],
  ["3 while not allowed", AloTDoorLockVm, { online: 1, door_status: 3 }, texts.wrongPassword, 1],
  ["3 while allowed", AloTDoorLockVm, { ...ready, door_status: 3 }, texts.noAnswer, 42],
  ["never decided", AloTDoorLockVm, ready, texts.noAnswer, 42],
  ["nothing yet", AloTDoorLockVm, { ...ready, door_status: "" }, texts.noAnswer, 42],
  [
    "0, while not allowed",
    AloTDoorLockVm,
    { ...ready, door_allow: "false", door_status: 0 },
    texts.notAwake,
    1,
  ],
  ["offline, as a text", AloTDoorLockVm, { ...ready, online: "0", door_status: 1 }, texts.offline, 1],
  ["opened", AIoTWifiLockVM, { ...awake, isDoorOpen: 1 }, texts.opened, 1],
  ["offline", AIoTWifiLockVM, { isAllowControl: 1, isDoorOpen: 1 }, texts.offline, 1],
  ["wrong password, asleep", AIoTWifiLockVM, { online: 1, isDoorOpen: 2 }, texts.notAwake, 1],
  ["wrong password", AIoTWifiLockVM, { ...awake, isDoorOpen: 2 }, texts.wrongPassword, 1],
  ["never decided", AIoTWifiLockVM, awake, texts.noAnswer, 42],
])("a lock's answer: %s (%p)", async (_, Store, state, text, questions) => {
  const { outcome, asked } = await open(new Store({ device }), inState(state));
  expect(outcome).toEqual([text]);
  expect(asked).toBe(questions);
});

test("an answer to another opening tells nothing, none at all doesn't count as one, and an empty one ends it", async () => {
  const opened = { ...ready, door_status: 1 };
  // The reply carries timestamp 1, which isn't the one asked with, so even an opened state yields
  // no text.
  const other = await open(new AloTDoorLockVm({ device }), () => inState(opened)(1));
  expect(other.outcome).toEqual([undefined]);
  // Four lost answers, then a decision at the fifth question. Missed answers make only the
  // out-of-reach texts doubtful; "opened" stands.
  const late = await open(new AloTDoorLockVm({ device }), (timestamp, asked) =>
    asked < 5 ? "lost" : inState(opened)(timestamp),
  );
  expect(late.outcome).toEqual([texts.opened]);
  // It may have opened while nobody heard of it, and be asleep again.
  const asleep = await open(new AIoTWifiLockVM({ device }), (timestamp, asked) =>
    asked < 20
      ? new Promise<never>(() => {})
      : inState({ online: 1, isAllowControl: 0, isDoorOpen: 1 })(timestamp),
  );
  const silent = await open(new AloTDoorLockVm({ device }), () => "lost");
  expect([...asleep.outcome, ...silent.outcome]).toEqual([texts.commandLost, texts.commandLost]);
  // The missing state is noticed before the timestamp is compared, so this reply ends the opening
  // with a text though it carries no timestamp.
  const empty = await open(new AloTDoorLockVm({ device }), () => ({ deviceStates: [] }));
  expect(empty.outcome).toEqual([texts.noAnswer]);
});

test("a command that the service doesn't take has its verdict at once; one without an answer may have opened the door", async () => {
  // A refused command was at least answered, so the door stays shut and the resident may retry. A
  // lost one leaves open whether the lock got it. Neither leads to a question about the state.
  const phone = simulate();
  phone.answer("shadow/update", { code: "500" });
  expect(await new AIoTWifiLockVM({ device }).requestSetDoorLockState("123456")).toBe(texts.noAnswer);
  phone.answer("shadow/update", { lost: true });
  const opening = new AloTDoorLockVm({ device }).requestSetDoorLockState("123456");
  await pass(100_000);
  expect(await opening).toBe("暂未收到回应，请查看门是否已打开");
  expect(phone.requests.filter(({ url }) => url.includes("acquireDeviceState"))).toEqual([]);
});

test("the ring of a Wi-Fi lock sounds once, though more answers say that it is open", async () => {
  const vm = new AIoTWifiLockVM({ device });
  const { phone } = await open(vm, inState({ ...awake, isDoorOpen: 1, battery: 80, SleepTime: 29_500 }));
  expect(phone.calls.filter(({ operation }) => operation === "playNotifyRing")).toHaveLength(1);
  expect(vm.lockState).toBe(LockStateEnum.opened);
  // `SleepTime` is in milliseconds: 29,500 shows as 29.5s.
  expect([vm.batteryText, vm.sleepTimerText]).toEqual(["电量80%", "节能休眠倒计时：29.5s"]);
});

test.each([
  ["lock", AloTDoorLockVm],
  ["wifi-lock", AIoTWifiLockVM],
])("a door that opens while the phone sleeps, or while a question is refused: %s", async (id, Store) => {
  const phone = simulate();
  // Must come before the view model is built, which reads the current group once, in a field
  // initializer.
  Object.assign(FB(), { aiotUserId: "aiot-1001", currentHomeGroup: phone.estate.home.groups[0] });
  const vm = new Store({ device: deviceOn(phone, id) });
  const lock = lockOf(phone.estate, id);
  lock?.wake();
  const slept = vm.requestSetDoorLockState("123456");
  await pass(1000);
  // The minute away falls into the 4-second pause. With one question the verdict may take 4,000 +
  // 1,000 + 10,000 = 15,000 ms; far more has passed, so anything but "opened" turns into the
  // advice to look at the door.
  phone.away(60);
  await pass(2000);
  expect(await slept).toBe(texts.commandLost);

  lock?.wake();
  // A single refusal: the question at 5 seconds fails, the one at 6 is answered and sets the count
  // of refusals back to 0.
  phone.answer("acquireDeviceState", { code: "500" });
  const refused = vm.requestSetDoorLockState("123456");
  await pass(7000);
  expect(await refused).toBe(texts.opened);

  // Now every question is refused. The third in a row, at 7 seconds, ends the opening, well before
  // 42 answers.
  phone.answer("acquireDeviceState", { code: "500", times: 99 });
  const unheard = jest.fn();
  vm.requestSetDoorLockState("123456").then(unheard);
  await pass(8000);
  expect(unheard).toHaveBeenCalledWith(texts.commandLost);
});

test.each([
  ["lock", AloTDoorLockVm],
  ["wifi-lock", AIoTWifiLockVM],
])("a lock that sleeps, or can't be reached any more, isn't called awake: %s", async (id, Store) => {
  const phone = simulate();
  Object.assign(FB(), { aiotUserId: "aiot-1001", currentHomeGroup: phone.estate.home.groups[0] });
  const vm = new Store({ device: deviceOn(phone, id) });
  lockOf(phone.estate, id)?.wake();
  vm.startTimer();
  await pass(2000);
  // Lost answers leave the last known state in place as long as it is no more than 10 seconds old.
  phone.answer("acquireDeviceState", { lost: true, times: 3 });
  await pass(4000);
  expect(vm.isControl).toBe(true);
  // It falls asleep, and an older answer comes last.
  const awake = { online: 1, door_allow: 1, isAllowControl: 1 };
  // This answer is asked for first but arrives 2.5 seconds later, after newer ones have said that
  // the lock sleeps. It must not switch `isControl` back on.
  phone.answer("acquireDeviceState", { data: { deviceStates: [{ state: awake }] }, delay: 2500 });
  lockOf(phone.estate, id)?.sleep();
  await pass(3600);
  expect(vm.isControl).toBe(false);
  lockOf(phone.estate, id)?.wake();
  await pass(1000);
  expect(vm.isControl).toBe(true);
  phone.host.handset.setReachable(false);
  // After a minute the last known state is too old, so the next tick clears `isControl` without
  // waiting for an answer.
  phone.away(60);
  await pass(1100);
  expect(vm.isControl).toBe(false);
  vm.clearTimer();
});
