/*
 * Runs the robot's panel against simulated servers: a test sets the robot's state and the servers'
 * answers, taps, lets time pass, and then reads the screen, the toasts and what was sent. Much
 * depends on the order of answers in time, so the lengths of the pauses are part of what is
 * tested. `newCommands` gives the commands since it was last called, so calling it also clears the
 * way for the next check.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Path } from "react-native-svg";
import type { Simulator } from "../../../../simulator/Simulator";
import { pass, pressBackKey, tap, toasts } from "../../../../test/kit";
import { newCommands, openPanel } from "../../../../test/panels";

const MINUTE = 60_000;

/** Opens the panel of a robot that has been in a state for some minutes. The phone's clock may be `slow` by some more. */
async function openRobot(state = 8, minutes = 0, slow = 0): Promise<Simulator> {
  // The times in `since` follow the servers' clock, not the phone's. With `minutes` 4 and `slow`
  // 1440 the servers are a day ahead, and the state began four minutes before their now.
  const { phone } = await openPanel("robot", (robot, { estate }) => {
    estate.clockAhead = slow * MINUTE;
    robot.state = { state, suction: 0, battery: 80 };
    const now = Date.now() + estate.clockAhead;
    robot.since = { state: now - minutes * MINUTE, battery: now };
  });
  return phone;
}

/** The windows of time for which the map was asked, in milliseconds. */
const windowsOf = ({ requests }: Simulator) =>
  requests
    .filter(({ url }) => url.includes("acquireStatusRecord"))
    .map(({ body }) => body as { startTime: number; endTime: number });
const map = () => screen.queryByLabelText("清扫地图");

// The same switch stops a robot in state 1 and starts a cleaning from state 4. The line is the
// text expected right after the press.
test.each([
  { state: 1, press: "开关", command: ["Turnonoff", { onoff: 0 }], line: "待机中..." },
  { state: 4, press: "开关", command: ["Mode", { switchMode: 2 }], line: "自动清扫中..." },
  { state: 8, press: "自动拖地", command: ["Mode", { switchMode: 4 }], line: "拖地中..." },
  { state: 11, press: "自动回充", command: ["Mode", { switchMode: 3 }], line: "回充中..." },
])("state $state, pressing $press: $line at once, and later by the robot's own report", async found => {
  const phone = await openRobot(found.state);
  // The answer takes a second, so the line found right after the tap can't come from it.
  phone.answer("shadow/update", { delay: 1000 });
  await tap(found.press);
  expect(screen.getByText(found.line)).toBeTruthy();
  expect(newCommands(phone)).toEqual([found.command]);
  await pass(6000);
  expect(screen.getByText(found.line)).toBeTruthy();
});

// One answer is a refusal with a message of its own, which is told as it stands; the other never
// comes, and the general network message is told instead.
test.each([{ code: "02004", msg: "设备离线", delay: 500 }, { lost: true }])(
  "a command is taken back after %j",
  async answer => {
    // State 2 has a map. The command hides it at once, and taking the command back must bring it
    // back too.
    const phone = await openRobot(2, 1);
    phone.answer("shadow/update", answer);
    await tap("自动回充");
    expect(screen.getByText("回充中...")).toBeTruthy();
    expect(map()).toBeNull();
    await pass(30_000);
    expect(screen.getByText("自动清扫中...")).toBeTruthy();
    expect(map()).toBeTruthy();
    expect(toasts(phone)).toEqual([answer.msg ?? "网络异常，请检查后重试！"]);
  },
);

test("the map grows while the robot cleans, and only its end is drawn again", async () => {
  // The robot reports each second: at a whole one it would have one place more.
  jest.setSystemTime(new Date(2026, 4, 20, 10, 0, 0, 300));
  const phone = await openRobot(2, 4);
  const drawn = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props);
  const before = drawn();
  expect(screen.getByText("15.4m²")).toBeTruthy();
  expect(screen.getByText("4.0分钟")).toBeTruthy();

  // A window of time that the servers fail to answer is asked for again.
  phone.answer("acquireStatusRecord", { code: "500", msg: "服务繁忙" });
  await pass(10_000);
  const windows = windowsOf(phone);
  // The second window was refused, so the third begins at the same time again, and the fourth
  // begins where the third ended. No stretch of the path is skipped.
  expect(windows[2].startTime).toBe(windows[1].startTime);
  expect(windows[3].startTime).toBe(windows[2].endTime);
  expect(screen.getByText("16.1m²")).toBeTruthy();
  // `toBe` compares the props object itself: the first path wasn't even rendered again, while the
  // area grew.
  expect(drawn()[0]).toBe(before[0]);
  expect(drawn().at(-1)).toMatchObject({ fill: "red" });

  // Suction leaves the map as it is, another way of cleaning begins a new one.
  await tap(/吸力:正常/);
  await tap("强风力");
  expect(screen.getByText("吸力:强力")).toBeTruthy();
  await pass(6000);
  expect(drawn()[0]).toBe(before[0]);
  await tap("沿边清扫");
  await pass(10_000);
  // The windows since the change begin after the last one of the old map, and the area below
  // starts again from almost nothing.
  const startTime = windowsOf(phone).at(-3)?.startTime;
  expect(startTime).toBeGreaterThan(windows[3].endTime);
  expect(screen.getByText("0.5m²")).toBeTruthy();

  await pressBackKey();
  await pass(1000);
  // Counted a second after the page has closed; from here on the robot's state must not be asked
  // for any more.
  const { length } = phone.requests;
  await pass(20_000);
  expect(phone.requests.slice(length).filter(({ url }) => url.includes("shadow"))).toEqual([]);
});

test("on a phone whose clock is slow a robot cleans as long as on any other", async () => {
  const phone = await openRobot(2, 4, 1440);
  expect(screen.getByText("4.0分钟")).toBeTruthy();
  const [{ startTime, endTime }] = windowsOf(phone);
  // Both ends must come from the same clock. With the phone's own now as the end, the window would
  // be 4 - 1440 = -1436 minutes long.
  expect(Math.round((endTime - startTime) / MINUTE)).toBe(4);
});

test("a battery that the robot doesn't tell any more isn't shown as it was", async () => {
  const phone = await openRobot();
  screen.getByText("80%");
  phone.answer("thirdAcquireDeviceState", { data: [{ state: { state: 8, battery: null } }] });
  await pass(5000);
  screen.getByText("--%");
});

test("a robot that another member deletes while it cleans is no longer asked for its map", async () => {
  const phone = await openRobot(2, 4);
  const [home] = phone.estate.home.groups;
  // The device goes from the servers' home, as if removed on another phone. The panel gets six
  // seconds to notice before the requests are counted.
  home.devices = home.devices.filter(({ deviceId }) => deviceId !== "robot");
  await pass(6000);
  const { length } = windowsOf(phone);
  await pass(30_000);
  // The last known state stays on the screen although the map is no longer asked for.
  expect(screen.getByText("自动清扫中...")).toBeTruthy();
  expect(windowsOf(phone)).toHaveLength(length);
  expect(toasts(phone)).toEqual([]);
});

test("of what the panel asks every few seconds only the first refusal is told", async () => {
  const { phone } = await openPanel("robot", (_, servers) =>
    servers.answer("thirdAcquireDeviceState", { code: "500", msg: "服务繁忙", times: 9 }),
  );
  await pass(60_000);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
});

test("a robot's report that was asked for before a command doesn't undo it, and a lost one isn't told over a newer one", async () => {
  const { phone } = await openPanel("robot", (_, servers) => {
    servers.answer("thirdAcquireDeviceState", { lost: true });
    // Asked for before the tap and answered after it, this report still carries the old state 8.
    // It must not replace the cleaning that the tap has shown.
    servers.answer("thirdAcquireDeviceState", { data: [{ state: { state: 8 } }], delay: 6000 });
  });
  await pass(5000);
  phone.answer("thirdAcquireDeviceState", { lost: true, times: 3 });
  await tap("自动清扫");
  await pass(7000);
  expect(screen.getByText("自动清扫中...")).toBeTruthy();
  await pass(30_000);
  expect(toasts(phone)).toEqual([]);
});

const [forward, back, stop] = [0, 3, 4].map(moveDirection => ["Move", { moveDirection }]);
/**
 * The finger lands 30 and 20 inside the arrow. At a `pageX` of 150 the corner is at 120, so 160 is
 * 40 along and still on the arrow, while 300 is 180 along and beyond its limit of 70.
 */
const finger = (pageX: number) => ({ nativeEvent: { pageX, pageY: 220, locationX: 30, locationY: 20 } });

async function drive(...steps: [event: string, pageX: number][]): Promise<void> {
  for (const [event, pageX] of steps) {
    fireEvent(screen.getByLabelText("前进"), event, finger(pageX));
    await pass(200);
  }
}

test("an arrow drives the robot while a finger is on it", async () => {
  const phone = await openRobot(2);
  await tap("手动");
  await drive(["responderGrant", 150], ["responderMove", 160], ["responderRelease", 160]);
  // Sliding off at 300 already stops the robot; the further move and the release must not send a
  // second stop.
  await drive(
    ["responderGrant", 150],
    ["responderMove", 300],
    ["responderMove", 310],
    ["responderRelease", 310],
  );
  await drive(["responderGrant", 150], ["responderTerminate", 150]);
  // The screen may close under the finger.
  fireEvent(screen.getByLabelText("后退"), "responderGrant", finger(150));
  await pressBackKey();
  await pass(1000);

  // Four holds, each with one stop: lifted, slid off, taken away by the system, and ended by the
  // closing screen.
  const moves = [forward, stop, forward, stop, forward, stop, back, stop];
  expect(newCommands(phone)).toEqual([["Turnonoff", { onoff: 0 }], ...moves]);
});

test("a robot whose answer is late or lost stops when the finger lifts, and doesn't drive on later", async () => {
  const phone = await openRobot(4);
  await tap("手动");
  // Drops the command that the tap on the manual button has sent.
  newCommands(phone);
  phone.answer("shadow/update", { lost: "answer" });
  await drive(["responderGrant", 150], ["responderRelease", 150]);
  expect(newCommands(phone)).toEqual([forward, stop]);
  await drive(["responderGrant", 150], ["responderRelease", 150]);
  // The second hold sends no forward, which the robot might carry out after the finger has lifted,
  // but its stop still goes out.
  expect(newCommands(phone)).toEqual([stop]);
  await pass(10_000);
  expect(newCommands(phone)).toEqual([stop, stop]);
});

test("nothing is shown of a robot that hasn't told it", async () => {
  const { phone } = await openPanel("robot", (_, servers) => {
    servers.answer("thirdAcquireDeviceState", { lost: true });
  });
  // `getByText` throws if a text is missing, so these need no `expect`.
  for (const text of ["--分钟", "--m²", "--%", "吸力:--"]) screen.getByText(text);
  await pass(5000);
  expect([screen.queryByText(/--/), toasts(phone)]).toEqual([null, []]);
});
