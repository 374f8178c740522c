import { fireEvent, screen } from "@testing-library/react-native";
import { Path } from "react-native-svg";
import type { Device } from "../../../../simulator/estate/home/SmartHome";
import type { Simulator } from "../../../../simulator/Simulator";
import { callsOf, open, pass, pressBackKey, tap } from "../../../../test/kit";

const MINUTE = 60_000;

/** Opens the panel of a robot that has been in a state for some minutes. */
async function openRobot(state = 8, minutes = 0): Promise<Simulator> {
  const phone = open({ keyPage: "smartHome" });
  const devices = phone.estate.home.groups.flatMap(group => group.devices);
  const robot = devices.find(({ deviceId }) => deviceId === "robot") as Device;
  robot.state = { state, suction: 0, battery: 80 };
  const now = Date.now();
  robot.since = { state: now - minutes * MINUTE, battery: now };
  await pass(1000);
  await tap("小扫");
  await pass(200);
  return phone;
}

const bodiesOf = ({ requests }: Simulator, path: string) =>
  requests.filter(({ url }) => url.includes(path)).map(({ body }) => body as Record<string, unknown>);
const commandsOf = (phone: Simulator) =>
  bodiesOf(phone, "shadow/update").map(({ controlParam }) => {
    const { code, state } = controlParam as { code: string; state: object };
    return { [code]: state };
  });
const toasts = (phone: Simulator) =>
  callsOf(phone, "AIoTManager.logErrorMsg").map(([message]) => (message as { desc: string }).desc);
const map = () => screen.queryByLabelText("清扫地图");

test.each([
  { state: 1, press: "开关", command: { Turnonoff: { onoff: 0 } }, line: "待机中..." },
  { state: 4, press: "开关", command: { Mode: { switchMode: 2 } }, line: "自动清扫中..." },
  { state: 8, press: "自动拖地", command: { Mode: { switchMode: 4 } }, line: "拖地中..." },
  { state: 11, press: "自动回充", command: { Mode: { switchMode: 3 } }, line: "回充中..." },
])("state $state, pressing $press: $line at once, and later by the robot's own report", async found => {
  const phone = await openRobot(found.state);
  phone.answer("shadow/update", { delay: 1000 });
  await tap(found.press);
  expect(screen.getByText(found.line)).toBeTruthy();
  expect(commandsOf(phone)).toEqual([found.command]);
  await pass(6000);
  expect(screen.getByText(found.line)).toBeTruthy();
});

test.each([{ code: "02004", msg: "设备离线", delay: 500 }, { lost: true }])(
  "a command is taken back after %j",
  async answer => {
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
  const phone = await openRobot(2, 4);
  const drawn = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props);
  const before = drawn();
  expect(screen.getByText("15.6m²")).toBeTruthy();
  expect(screen.getByText("4.0分钟")).toBeTruthy();

  // A window of time that the servers fail to answer is asked for again.
  phone.answer("acquireStatusRecord", { code: "500", msg: "服务繁忙" });
  await pass(10_000);
  const windows = bodiesOf(phone, "acquireStatusRecord");
  expect(windows[2].startTime).toBe(windows[1].startTime);
  expect(windows[3].startTime).toBe(windows[2].endTime);
  expect(screen.getByText("16.2m²")).toBeTruthy();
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
  const { startTime } = bodiesOf(phone, "acquireStatusRecord").at(-3) as { startTime: number };
  expect(startTime).toBeGreaterThan(windows[3].endTime as number);
  expect(screen.getByText("0.5m²")).toBeTruthy();

  await pressBackKey();
  await pass(1000);
  const { length } = phone.requests;
  await pass(20_000);
  expect(phone.requests.slice(length).filter(({ url }) => url.includes("shadow"))).toEqual([]);
});

test("an arrow drives the robot while a finger is on it", async () => {
  const phone = await openRobot(2);
  await tap("手动");
  const finger = (pageX: number) => ({ nativeEvent: { pageX, pageY: 220, locationX: 30, locationY: 20 } });
  const drive = (...steps: [event: string, pageX: number][]) => {
    for (const [event, pageX] of steps) fireEvent(screen.getByLabelText("前进"), event, finger(pageX));
  };
  drive(["responderGrant", 150], ["responderMove", 160], ["responderRelease", 160]);
  drive(["responderGrant", 150], ["responderMove", 300], ["responderMove", 310], ["responderRelease", 310]);
  drive(["responderGrant", 150], ["responderTerminate", 150]);
  // The screen may close under the finger.
  fireEvent(screen.getByLabelText("后退"), "responderGrant", finger(150));
  await pressBackKey();
  await pass(1000);

  const [forward, back, stop] = [0, 3, 4].map(moveDirection => ({ Move: { moveDirection } }));
  const moves = [forward, stop, forward, stop, forward, stop, back, stop];
  expect(commandsOf(phone)).toEqual([{ Turnonoff: { onoff: 0 } }, ...moves]);
});
