/*
 * Drives the three steps of adding a Wi-Fi device, addState 0 to 2, against a simulated host and
 * server, with time moved on by pass. Most tests draw a single step through enter or connect and
 * then look at the bindGateway requests, the opened pages and the words on screen. The last group
 * opens the whole app instead, since alarms lead away from the step and back. The waiting times
 * matter: they are chosen to fall before or after a retry, a late answer or the end of an attempt.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  shows,
  simulate,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../test/kit";
import { soleScreen } from "../../../../test/soleScreen";
import type { ServerReply } from "../../../common/Requests";
import { events } from "../../../host/events";
import { FB } from "../../../smartHome/FB";
import { deviceCatalogue } from "../adding/deviceCatalogue";
import { AIoTDeviceAddWiFiPage } from "./AIoTDeviceAddWiFiPage";

const HOTSPOT = "Varnu-SmartLife-5E6F";
/**
 * Gives undefined if the catalogue no longer has this name, and the steps would then be drawn
 * without a device.
 */
const robot = deviceCatalogue.find(({ deviceName }) => deviceName === "扫地机器人");

const newDevice = { data: { deviceId: "new", deviceType: "F004" } };

/** Draws one step. */
function enter(addState: number, added: object = {}) {
  const simulator = simulate();
  const params = { addState, pageDevice: robot, pageTitle: "扫地机器人", ...added };
  const { opened, setOptions, draw } = soleScreen(AIoTDeviceAddWiFiPage, params);
  const view = draw();
  // A function, so that each call counts the requests sent up to that moment.
  const bindings = () => simulator.requests.filter(({ url }) => url.includes("bindGateway"));
  return { simulator, opened, setOptions, params, view, bindings };
}

/** At the hotspot's step, with the phone on the hotspot from now on. */
function connect(pwdStr = "12345678") {
  const entered = enter(2, { wifiName: "JinXiu-1201", pwdStr });
  // The step is drawn first and the phone joins afterwards, so the attempt starts from the change
  // of Wi-Fi.
  entered.simulator.host.joinWifi(HOTSPOT);
  return entered;
}

test("the guide leads on once the resident has confirmed it, and only once", async () => {
  const { opened } = enter(0);
  await tap("下一步");
  // Without the confirmation the button leads nowhere. The two presses after it must still leave a
  // single entry.
  expect(opened).toEqual([]);
  await tap("已确认上述操作");
  await tap("下一步");
  await tap("下一步");
  expect(opened).toEqual([["AIoTDeviceAddWiFiPage", expect.objectContaining({ addState: 1 })]]);
});

test("the home's Wi-Fi is the phone's, unless that is a device's hotspot", async () => {
  const { simulator, opened } = enter(1);
  await pass(20);
  simulator.host.joinWifi(HOTSPOT);
  // Joining the hotspot leaves the name in the field as it was, while the next ordinary Wi-Fi
  // replaces it.
  expect(screen.getByLabelText("WiFi名称").props.value).toBe("JinXiu-1201");
  simulator.host.joinWifi("JinXiu-1201-5G");
  await tap("下一步");
  // The password is still empty here, so the step doesn't lead on.
  expect(opened).toEqual([]);

  fireEvent.changeText(screen.getByLabelText("WiFi密码"), "12345678");
  await tap("下一步");
  const wifi = { addState: 2, wifiName: "JinXiu-1201-5G", pwdStr: "12345678" };
  expect(opened).toMatchObject([["AIoTDeviceAddWiFiPage", wifi]]);
});

test("a device that joins the Wi-Fi is bound and shown; the attempt and the password are over", async () => {
  const { simulator, opened, params, bindings } = connect();
  // The phone is between two Wi-Fis.
  simulator.answer("bindGateway", { lost: true });
  const changes = jest.fn();
  events.listen("updateMain", changes);
  await pass(1000);
  // Reports the same hotspot a second time during the attempt. The single connectWifiWithName call
  // below shows that no second attempt starts.
  simulator.host.joinWifi(HOTSPOT);
  // The current home changes one second into the attempt, yet the last request must still name
  // group-home.
  FB().currentHomeGroup = { groupId: "group-parents", groupName: "爸妈家", identity: 1 };
  await pass(60_000);
  expect(callsOf(simulator, "AIoTWifIManager.connectWifiWithName")).toHaveLength(1);
  // The lost request has no reply and so no code; two answers of 432 are each followed by another
  // try, and 200 ends them.
  expect(bindings().map(({ reply }) => (reply as ServerReply)?.code)).toEqual([
    undefined,
    "432",
    "432",
    "200",
  ]);
  expect(bindings().at(-1)?.body).toMatchObject({ familyGroup: "group-home" });
  expect(changes.mock.calls).toEqual([[1]]);
  const device = expect.objectContaining({ deviceType: "F004" });
  expect(opened).toEqual([
    ["AIoTDevicesDetailPage", expect.objectContaining({ isAdd: true, device, pwdStr: null })],
  ]);

  // Goes well past the time at which an unanswered attempt would report 配置失败.
  await pass(100_000);
  expect(screen.queryByText("配置失败")).toBeNull();
  expect(params).toMatchObject({ pwdStr: null });
  // The password has been cleared from the params, so joining the hotspot again leaves the step as
  // it is.
  simulator.host.joinWifi(HOTSPOT);
  expect(screen.getByText("去设置WiFi")).toBeTruthy();
});

// Each code has its own limit: 408 is tried 5 times, 500 ends at once, and 02004 is repeated until
// the time is up, 29 requests in all. The first two end with the server's message as a toast, the
// last with 配置失败 on the page, never both.
test.each([
  { name: "time-outs", code: 408, sent: 5, toast: "服务繁忙" },
  { name: "a refusal", code: "500", sent: 1, toast: "服务繁忙" },
  { name: "a device that never comes online", code: "02004", sent: 29, toast: undefined },
])("$name: told after $sent sent", async ({ code, sent, toast }) => {
  const { simulator, opened, bindings } = connect();
  // 100 answers are more than the 29 requests of the longest case, so the scripted code lasts to
  // the end.
  simulator.answer("bindGateway", { code: code as string, msg: "服务繁忙", times: 100 });
  await pass(95_000);
  expect(bindings()).toHaveLength(sent);
  expect(simulator.host.toast?.text).toBe(toast);
  expect(screen.queryAllByText("配置失败")).toHaveLength(toast ? 0 : 1);
  expect(screen.getByText("去设置WiFi")).toBeTruthy();
  expect(opened).toEqual([]);
});

test("an attempt that nobody answers ends with a word, which a late answer takes back", async () => {
  const { simulator, opened } = connect();
  simulator.answer("bindGateway", { lost: true, times: 2 });
  // The answer has to arrive after the check at 91 seconds and before the one at 101. With its
  // delay of 25 it therefore belongs to a request sent between 66 and 76 seconds in.
  simulator.answer("bindGateway", { ...newDevice, delay: 25_000 });
  await pass(91_000);
  expect(screen.getByText("配置失败")).toBeTruthy();
  await pass(10_000);
  expect(opened).toHaveLength(1);
  expect(screen.queryByText("配置失败")).toBeNull();
});

test.each([
  ["before the next one", 0, { lost: "answer" }],
  ["after the next one heard that it isn't online yet", 1, { delay: 35_000 }],
] as const)("a device that a lost try has bound %s is there", async (_, waits, answer) => {
  const { simulator, opened } = enter(2, { wifiName: "JinXiu-1201", pwdStr: "12345678" });
  await pass(1000);
  simulator.host.joinWifi(HOTSPOT);
  await pass(7000);
  simulator.partner("adds a device");
  // Picks the simulated device that reports itself offline once before it can be bound. Set to 0,
  // the very next try finds it; left at 1, that try hears that it isn't online yet and a later one
  // succeeds.
  const [sign] = Object.values(simulator.estate.home.bindable).filter(({ waits }) => waits === 1);
  sign.waits = waits;
  simulator.answer("bindGateway", answer);
  await pass(60_000);
  const device = expect.objectContaining({ deviceType: "F004" });
  expect(opened).toEqual([["AIoTDevicesDetailPage", expect.objectContaining({ isAdd: true, device })]]);
});

test("cancelling ends the retries without a word; until then an iPhone's swipe leads nowhere", async () => {
  const { simulator, bindings, setOptions } = connect("wrong");
  await pass(10_000);
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  const sent = bindings().length;
  // Makes sure that tries were under way; otherwise the equal count after cancelling would prove
  // nothing.
  expect(sent).toBeGreaterThan(0);
  await tap("取消");
  // Undefined gives the swipe back to the navigator's default instead of forcing it on.
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: undefined });
  await pass(100_000);
  expect(bindings()).toHaveLength(sent);
  expect(screen.queryByText("配置失败")).toBeNull();
  expect(callsOf(simulator, "AIoTWifIManager.cancelTimer")).toHaveLength(1);
});

test.each([
  { name: "a device that is online is still bound", reply: newDevice, shown: 1 },
  { name: "no other is waited for", reply: { code: "432" }, shown: 0 },
])("after the back key $name", async ({ reply, shown }) => {
  const { simulator, opened, bindings } = connect();
  simulator.answer("bindGateway", reply);
  await pass(1000);
  await pressBackKey();
  expect(screen.getByText("去设置WiFi")).toBeTruthy();
  await pass(100_000);
  // One request in both cases: its answer still counts after the back key, but a 432 is no longer
  // followed by another try.
  expect(bindings()).toHaveLength(1);
  expect(opened).toHaveLength(shown);
  expect(screen.queryByText("配置失败")).toBeNull();
});

test("a device that is bound after the screen has closed opens nothing, but the home hears of it", async () => {
  const { simulator, opened, view, bindings } = connect();
  simulator.answer("bindGateway", { ...newDevice, delay: 3000 });
  await pass(8000);
  // The request must be out before the screen closes. Its answer takes 3 seconds and comes after
  // unmounting, when the listener below is already waiting.
  expect(bindings()).toHaveLength(1);
  view.unmount();
  const changes = jest.fn();
  events.listen("updateMain", changes);
  await pass(5000);
  expect(changes.mock.calls).toEqual([[1]]);
  expect(opened).toEqual([]);
});

describe("an alarm that is read meanwhile", () => {
  /** All the way from the home to the hotspot's step. */
  async function addBlaster() {
    // Starts at the home, so that the password is typed on the real way and the alarm's pages open
    // over the step.
    const phone = open({ keyPage: "smartHome" });
    await pass(1000);
    await tapSlowly("添加", "WiFi万能遥控器");
    await tap("已确认上述操作");
    await tapSlowly("下一步");
    await type("WiFi密码", "12345678");
    await tapSlowly("下一步");
    const join = () => phone.host.joinWifi("Varnu-SmartLife-3C4D");
    // Read afresh on each call, since the tests compare the number before and after.
    const blasters = () => phone.estate.home.groups[0].devices.filter(one => one.deviceType === "D001");
    return { phone, join, blasters };
  }

  test("leaves the typed password alone, also when its sensor is disarmed", async () => {
    const { phone, join } = await addBlaster();
    phone.push("alarm", true);
    await pass(1500);
    await tapSlowly("厨房烟感布防", "返回");
    join();
    await pass(30_000);
    // This page appears only if the device could be bound, which shows that the password outlasted
    // the visit to the alarm.
    expect(screen.getByText("修改设备信息")).toBeTruthy();
  });

  test.each([
    ["gets into its own home", 1, []],
    ["or the resident hears of it", 0, [expect.stringMatching("WiFi密码不正确")]],
  ])("in another home doesn't end the adding: the device %s", async (_, added, told) => {
    const { phone, join, blasters } = await addBlaster();
    // With 0 expected devices each try is told 02004, so the attempt runs out of time while the
    // alarm's page is open.
    if (!added) phone.answer("bindGateway", { code: "02004", times: 100 });
    // Counted before joining: the home may already hold devices of this type, so only the
    // difference tells.
    const before = blasters().length;
    join();
    await pass(5000);
    phone.push("alarmElsewhere", true);
    await pass(100_000);
    // The alarm's page is still in front at the end, so the result reached the resident without
    // closing it: a new device and no toast, or no device and one toast about the password.
    expect(shows("报警记录")).toBe(true);
    expect([blasters().length - before, toasts(phone)]).toEqual([added, told]);
  });
});
