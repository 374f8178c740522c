/*
 * Drives a sensor's screen, and the lists it shares its state with, against a simulated server.
 * Most tests are about order: a reply is delayed, lost or refused while the sensor is switched by
 * the resident, a partner or a list, and the screen must end up with the latest thing known. A
 * spoilt answer has to be set before its request is sent and serves one request unless times says
 * more. The checks read the screen as well as the simulator's estate, since the two may differ
 * while an answer is outstanding.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import {
  alertText,
  callsOf,
  open,
  pass,
  pressBackKey,
  pull,
  reachEnd,
  sentTo,
  shows,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../test/kit";
import type { SecurityDevice } from "./SecurityDevice";

const route = "AIoTSafetyProtectionDetailPage";
/** As the devices tab hands a sensor on: it doesn't know the automations. */
const fromTab = (fields: SecurityDevice = {}) => ({
  deviceAlarmInfo: { deviceId: "door-sensor", automaticName: "大门门磁", online: "true", ...fields },
});
/**
 * Only the id is known, so the screen must read the name, the automations and the arming itself
 * before it shows its body.
 */
const pushed = (deviceId: string) => ({ deviceAlarmInfo: { deviceId }, isPush: true });

/**
 * Reads the server's side, not the screen: 1 is armed, 0 disarmed. It looks in the first group
 * only and gives undefined for an id that isn't there.
 */
const armed = ({ estate }: Simulator, id: string) =>
  estate.home.groups[0].devices.find(({ deviceId }) => deviceId === id)?.deployStatus;
/**
 * An alarm is recognised by the date and time its text starts with; with no alarms this is an
 * empty array, not an error.
 */
const alarms = () => screen.queryAllByText(/^\d{4}-\d\d-\d\d \d\d:\d\d /);

test("a resident disarms a sensor from the devices tab and arms it again", async () => {
  const phone = open({ route, params: fromTab() });
  // The tab passes no automaticIds, so until they are looked up the screen may claim neither
  // state.
  expect(screen.queryByText("未启动")).toBeNull();
  await pass(300);
  expect(screen.getByText("已启动")).toBeTruthy();

  phone.answer("updateAutomaticState", { delay: 500 });
  await tap("大门门磁布防");
  // The answer takes 500 ms, and the switch may not run ahead of it.
  expect(screen.getByText("已启动")).toBeTruthy();
  await pass(600);
  expect(armed(phone, "door-sensor")).toBe(0);
  expect(screen.getByText("未启动")).toBeTruthy();

  phone.answer("updateAutomaticState", { code: "500" });
  await tap("大门门磁布防");
  expect(screen.getByText("未启动")).toBeTruthy();
  await tap("大门门磁布防");
  expect(armed(phone, "door-sensor")).toBe(1);
  expect(toasts(phone)).toEqual([
    "已禁用布防【大门门磁】\n\n该传感器被触发后将不会推送消息到\n您的手机",
    "布防失败，请重试",
    "已启动布防【大门门磁】\n\n该传感器被触发后将会推送消息到\n您的手机",
  ]);
});

test("when the answer gets lost, the server is asked whether the sensor is still armed", async () => {
  const phone = open({ route, params: pushed("smoke") });
  await pass(300);
  phone.answer("updateAutomaticState", { lost: true });
  await tap("厨房烟感布防");
  const device = phone.estate.home.groups[0].devices.find(({ deviceId }) => deviceId === "smoke");
  // The request never took effect, so the test changes the server by hand. The screen can learn of
  // this only by asking once its own request has timed out.
  if (device) device.deployStatus = 0;
  await pass(60_000);
  expect(screen.getByText("未启动")).toBeTruthy();
  expect(toasts(phone)).toEqual([expect.stringMatching(/^已禁用布防【厨房烟感】/)]);
});

test("a list that was asked for earlier doesn't show a disarmed sensor as armed", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  // A reply held back for 3000 ms arrives at the earliest about 1000 ms after the press below,
  // which comes some 2000 ms from here. It must not bring back the armed state.
  phone.answer("getAlarmRecords", { delay: 3000 });
  await tap("厨房烟感");
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  await tap("大门门磁布防");
  await pass(3000);
  expect(screen.getByLabelText("大门门磁布防")).not.toBeChecked();
});

test("nor does one that was still on its way when the sensor's own screen was opened", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  phone.answer("getAlarmRecords", { delay: 10_000 });
  // Coming back makes the list ask anew, and that slow request is still out when the sensor is
  // disarmed on its own screen.
  phone.away(60);
  await tapSlowly("大门门磁", "大门门磁布防");
  await pressBackKey();
  await pass(10_000);
  expect(screen.getByLabelText("大门门磁布防")).not.toBeChecked();
});

test("nor does one that comes while the sensor is being disarmed", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  phone.answer("updateAutomaticState", { delay: 1000 });
  await tap("大门门磁布防");
  phone.away(0);
  await pass(500);
  // The list asked for on return has come by now, halfway through the 1000 ms of the disarming,
  // and still says armed. Slowing later lists to 5000 ms keeps a newer one from putting things
  // right before the check.
  phone.answer("securityList", { delay: 5000 });
  await pass(1000);
  expect(screen.getByLabelText("大门门磁布防")).not.toBeChecked();
});

test("a sensor that was disarmed where its alarm had led reads so in the list beneath, which is still to come anew", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("设置", "消息通知");
  phone.host.push({ aiotMT: "MsgAlarm_001", groupId: "group-home", deviceId: "smoke" }, true);
  await pass(1000);
  // No fresh list can arrive in time, so the list beneath can only know of the disarming from what
  // the sensor's screen has passed on.
  phone.answer("app/securityList", { delay: 10_000, times: 9 });
  await tapSlowly("厨房烟感布防");
  await pressBackKey();
  await pass(1000);
  expect(screen.getByLabelText("厨房烟感布防")).not.toBeChecked();
  expect(screen.getByLabelText("大门门磁布防")).toBeChecked();
});

// The presses go opposite ways, since the door sensor starts armed and the water sensor disarmed.
// The doubt must look the same after both.
test.each([
  ["大门门磁", "door-sensor"],
  ["水槽水浸", "water"],
])(
  "while nobody knows what has become of a press, %s is neither armed nor disarmed, and can be disarmed",
  async (name, id) => {
    const phone = open({ route: "AIoTSafetyProtectNoticePage" });
    await pass(300);
    phone.answer("updateAutomaticState", { lost: "answer" });
    // The press loses its answer, the question that follows gets lost as well, and later ones are
    // refused, so nothing is left that could settle the state.
    phone.answer("securityList", { lost: true });
    phone.answer("securityList", { code: "500", times: 9 });
    await tap(`${name}布防`);
    await pass(61_000);
    // The usual switch has to be gone altogether: an unticked one would claim that the sensor is
    // disarmed.
    expect([screen.queryByLabelText(`${name}布防`), shows("未知")]).toEqual([null, true]);
    await tap("点击撤防", name);
    await pass(300);
    expect(armed(phone, id)).toBe(0);
    expect(screen.getByLabelText(`${name}布防`)).not.toBeChecked();
  },
);

test("where the list can't tell whether a sensor is armed, its own screen asks, and can disarm it at any rate", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  // A pair: whether the sensor reads as armed, and whether a retry is offered.
  const look = () => [shows("已启动"), shows("加载失败，点击重试")];
  // One refusal spoils only the list. The sensor's screen finds the record marked as unsure, asks
  // for itself and is answered, hence true and false.
  phone.answer("securityList", { code: "500" });
  phone.away(60);
  await pass(300);
  await tapSlowly("大门门磁");
  expect(look()).toEqual([true, false]);
  await pressBackKey();
  // Nine refusals also cover the question of the sensor's own screen, so it shows the retry line
  // and no arming.
  phone.answer("securityList", { code: "500", times: 9 });
  phone.away(60);
  await pass(1000);
  await tapSlowly("大门门磁");
  expect(look()).toEqual([false, true]);
  await tap("点击撤防");
  await pass(300);
  expect([armed(phone, "door-sensor"), shows("未启动")]).toEqual([0, true]);
});

test("a refused press shows what somebody else has done before", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  phone.partner("disarms the home");
  // In spite of its cheerful message this counts as a refusal, because the code is a number. The
  // screen must then show the partner's disarming, not the armed state from before the press.
  phone.answer("updateAutomaticState", { code: 200, msg: "操作成功" });
  await tap("大门门磁布防");
  await pass(300);
  expect([toasts(phone), shows("已启动")]).toEqual([["撤防失败，请重试"], false]);
});

test("nothing is sent for a sensor that is away, nor for one without an automation", async () => {
  // Each of these values has to count as away, the empty string included.
  for (const online of [0, "0", false, "false", ""]) {
    // With an automation given, being offline is the only reason left for refusing.
    const phone = open({ route, params: fromTab({ online, automaticIds: ["guard"] }) });
    await pass(300);
    expect(screen.getByText("离线")).toBeTruthy();
    await tap("大门门磁布防");
    expect(alertText()).toMatch(/^布防失败\n+原因：设备离线/);
    await tap("我知道了");
    expect(sentTo(phone, "updateAutomaticState")).toEqual([]);
    // Otherwise the next round would find the texts of this screen as well.
    phone.view.unmount();
  }
  // This sensor is online and its empty list counts as known, so the press fails for want of an
  // automation, with a toast instead of a dialog.
  const phone = open({ route, params: fromTab({ automaticIds: [] }) });
  await pass(300);
  await tap("大门门磁布防");
  expect(toasts(phone)).toEqual(["布防失败，请重试"]);
  expect(sentTo(phone, "updateAutomaticState")).toEqual([]);
});

test("alarms that couldn't be read don't turn into none when the sensors can't be read either", async () => {
  const phone = open({
    route: "AIoTSafetyProtectNoticePage",
    // Set before opening, because the alarms are asked for as soon as the screen is there.
    prepare: one => one.answer("getAlarmRecords", { code: "500" }),
  });
  await pass(300);
  phone.answer("securityList", { code: "500" });
  fireEvent.press(screen.getAllByText("加载失败，点击重试")[0]);
  await pass(300);
  // The sensors stay, but not that they are armed.
  expect(["暂无报警记录", "已启动", "厨房烟感"].map(shows)).toEqual([false, false, true]);
  await tap("刷新失败，点击重试");
  await pass(300);
  expect(alarms().length).toBeGreaterThan(0);
});

test("alarms follow page by page; a refresh voids a page that is still on its way", async () => {
  const phone = open({ route, params: fromTab() });
  await pass(300);
  phone.answer("getAlarmRecord", { delay: 800 });
  await reachEnd();
  await pull();
  await pass(1000);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  // Opening asks for 0, the slow page is the first "1", and the pull asks for 0 again. As that
  // voids the slow page, "1" is asked for anew, then "2"; the last reachEnd sends nothing more.
  expect(sentTo(phone, "getAlarmRecord").map(({ pageNumber }) => pageNumber)).toEqual([0, "1", 0, "1", "2"]);
  // The list is found by its threshold, so another value in the list view breaks this lookup.
  const { data } = screen.UNSAFE_getByProps({ onEndReachedThreshold: 0.1 }).props;
  // Comparing the whole data in order shows a page that was added twice, left out or misplaced.
  expect(data).toEqual(
    phone.estate.home.alarms
      .filter(({ deviceId }) => deviceId === "door-sensor")
      .map(({ timestamp, desc }) => ({ timestamp, desc })),
  );
});

test("alarms are cleared after a question; the opener's record and list hear of it", async () => {
  const exitCallback = jest.fn();
  const params = { ...pushed("smoke"), exitCallback };
  const phone = open({ route, params });
  await pass(300);
  expect(alarms()).toHaveLength(2);
  // The first attempt gets no answer, so after the minute both alarms must still be there. Only
  // the second may empty the list.
  phone.answer("removeAlarmRecord", { lost: true });
  await tap("清空记录");
  await tap("清空");
  await pass(60_000);
  expect(alarms()).toHaveLength(2);
  await tap("清空记录");
  await tap("清空");
  expect(toasts(phone)).toEqual(["清空失败，请重试！", "清空成功！"]);
  expect(screen.getByText("设备暂无报警记录")).toBeTruthy();
  expect(screen.queryByText("清空记录")).toBeNull();
  phone.view.unmount();
  expect(exitCallback).toHaveBeenCalledTimes(1);
});

test("a pushed alarm whose sensor can't be read claims nothing, and can be tried again", async () => {
  const phone = open({
    route,
    params: pushed("smoke"),
    prepare: one => one.answer("securityList", { code: "500", msg: "服务繁忙" }),
  });
  await pass(300);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  // The pattern covers 已启动 and 未启动 alike.
  expect(screen.queryByText(/启动/)).toBeNull();
  expect(screen.queryByLabelText("设备详情")).toBeNull();
  await tap("加载失败，点击重试");
  await pass(300);
  expect(screen.getByLabelText("厨房烟感布防")).toBeTruthy();
  expect(alarms()).toHaveLength(2);
});

test("a sensor of the devices tab whose arming can't be read closes by itself", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  phone.answer("queryAutomaticList", { code: "500", msg: "服务繁忙" });
  await tap("大门门磁");
  await pass(500);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  // The screen closes 1000 ms after the failure, which leaves time to read the toast. A pushed
  // alarm offers a retry instead.
  await pass(2000);
  expect(screen.queryByLabelText("设备详情")).toBeNull();
});

test("a member who may not see alarms is told so; that is no failure", async () => {
  const phone = open({ route, device: "parents-gas", params: pushed("parents-gas") });
  await pass(300);
  // The longer text is the one for everybody whose identity in the current group isn't 0. An owner
  // would read only that there are no alarms.
  expect(screen.getByText(/^设备暂无报警记录 或 记录访问权限不足/)).toBeTruthy();
  expect(toasts(phone)).toEqual([]);
});

test("a ring is chosen and heard at once, and the sensor's screen names it once it is saved", async () => {
  const phone = open({
    route,
    params: pushed("smoke"),
    prepare: one => one.answer("queryDeviceRing", { code: "500", msg: "服务繁忙" }),
  });
  await pass(300);
  await tap("加载失败，点击重试");
  await tap("强烈报警音");
  await pass(1000);
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent("强烈报警音");

  // The refusal hits the default ring, the first of the two choices. Both are played, but the
  // server keeps only the second.
  phone.answer("createDeviceRing", { code: "500", msg: "保存失败" });
  await tap("系统默认铃声(跟随系统)");
  await tap("轻度报警音");
  expect(callsOf(phone, "AIoTManager.playNotifyRing")).toEqual([["default"], ["defenseAlarm.mp3"]]);
  expect(toasts(phone)).toEqual(["服务繁忙", "保存失败"]);
  expect(phone.estate.rings.smoke).toEqual({ secondRing: "defenseAlarm.mp3" });
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("轻度报警音")).toBeTruthy();

  await tap("轻度报警音");
  await pass(1000);
  // The ring is saved and the reply lost. After the wait the sensor's screen must name the new
  // ring all the same.
  phone.answer("createDeviceRing", { lost: "answer" });
  await tap("强烈报警音");
  await pass(31_000);
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("强烈报警音")).toBeTruthy();
});

test("the ring of an opened lock leaves that of its alarms alone", async () => {
  const phone = open({ route: "AIoTDoorLockAlarmSoundPage", params: { deviceId: "lock" } });
  await tap("开门提示音");
  expect(sentTo(phone, "createDeviceRing")).toEqual([
    expect.objectContaining({ deviceId: "lock", firstRing: "doorOpenRemind.mp3" }),
  ]);
  // An alarm ring is stored as secondRing, as the smoke sensor's is above. Sending that field
  // along, even empty, could overwrite it.
  expect(sentTo(phone, "createDeviceRing")[0]).not.toHaveProperty("secondRing");
});

test("a new name shows when the resident comes back from the device's detail", async () => {
  open({ route, params: pushed("smoke") });
  await pass(300);
  await tap("设备详情");
  await pass(1000);
  await type("请输入设备名称", "灶台烟感");
  await tap("完成");
  await pass(1000);
  expect(screen.getAllByText("灶台烟感")).toHaveLength(2);
});

test("a pushed alarm shows its own sensor, also over a screen that belongs to another", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("大门门磁");
  await pass(1000);
  await tap(/提示音/);
  await pass(1000);
  // Two screens of the door sensor are open at this moment. The press below must reach the smoke
  // sensor and leave the other armed.
  phone.host.push({ aiotMT: "MsgAlarm_001", groupId: "group-home", deviceId: "smoke" }, true);
  await pass(1000);
  await tap("厨房烟感布防");
  expect([armed(phone, "door-sensor"), armed(phone, "smoke")]).toEqual([1, 0]);
  // Three screens lie above the home: the smoke sensor, the ring choice and the door sensor.
  for (const _ of [1, 2, 3]) {
    await pressBackKey();
    await pass(1000);
  }
  // Of the home's sensors only the front door's is still armed.
  expect(screen.getAllByText("已布防")).toHaveLength(1);
});

test("a sensor that an alarm opens while all are being disarmed reads so once they are", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("应用");
  // Disarming everything takes 6000 ms, so the alarm opens its sensor while the server still has
  // it armed.
  phone.answer("updateSecurityAutoState", { delay: 6000 });
  await tapSlowly("撤防");
  phone.push("alarm", true);
  await pass(2000);
  expect(shows("已启动")).toBe(true);
  phone.answer("securityList", { delay: 5000, times: 9 });
  await pass(5000);
  // The disarming is through, but the list that would confirm it needs 5000 ms. Until it comes,
  // the sensor may claim neither state.
  expect([shows("已启动"), shows("未启动")]).toEqual([false, false]);
  await pass(5000);
  expect([shows("已启动"), shows("未启动")]).toEqual([false, true]);
});

test("a refused press takes nothing back that a list has told since", async () => {
  const phone = open({ route: "AIoTSafetyProtectNoticePage" });
  await pass(300);
  phone.answer("updateAutomaticState", { code: "500", delay: 2000 });
  await tap("水槽水浸布防");
  // The press is still out when the partner arms the home, and the list fetched on return says so.
  // The refusal at 2000 ms must not put back the disarmed state from before the press.
  phone.partner("arms the home");
  phone.away(0);
  await pass(500);
  phone.answer("securityList", { delay: 5000 });
  await pass(3000);
  expect(screen.getByLabelText("水槽水浸布防")).toBeChecked();
});

test("a sensor that somebody else has deleted isn't armed any more", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("厨房烟感");
  phone.partner("deletes a device", "smoke");
  phone.away(60);
  await pass(1000);
  expect(shows("已启动")).toBe(false);
  await tapSlowly("加载失败，点击重试");
  // The list was answered but lacks the sensor. askForSensor then hands back a successful answer,
  // which readSensor turns into this toast rather than one about a failed request.
  expect(toasts(phone).at(-1)).toBe("未找到设备");
});

test("a sensor isn't armed any more once the server no longer says so", async () => {
  const phone = open({ route, params: pushed("smoke") });
  await pass(1000);
  // The entry has no automaticState. askForSensor fills in 0 for it, since merging the entry as it
  // stands would leave the old armed value.
  phone.answer("securityList", { data: [{ deviceId: "smoke", automaticIds: ["guard"] }], times: 9 });
  phone.away(60);
  await pass(1000);
  expect(shows("已启动")).toBe(false);
});

test("a look that got lost takes back nothing that a later one has told", async () => {
  const phone = open({ route, params: pushed("smoke") });
  await pass(1000);
  phone.answer("securityList", { lost: true });
  // The first look is lost and the second answered at once. The first fails only when it times out
  // within the 40 seconds below, and by then it no longer counts.
  for (const _ of ["lost", "answered"]) phone.away(60);
  await pass(40_000);
  expect([shows("已启动"), shows("加载失败，点击重试")]).toEqual([true, false]);
});

test("a look from before doesn't disarm a sensor that was disarmed and armed again meanwhile", async () => {
  const phone = open({ route, params: pushed("smoke") });
  await pass(1000);
  const [look] = phone.requests.filter(({ url }) => url.endsWith("securityList"));
  const [sensor] = (look.reply as { data: SecurityDevice[] }).data;
  // A copy of the first reply, changed to say disarmed and held back for 8000 ms.
  phone.answer("securityList", { data: [{ ...sensor, automaticState: 0 }], delay: 8000 });
  phone.away(0);
  await pass(100);
  // Two presses bring the sensor back to where it began. Comparing states would therefore not
  // expose the late look; what matters is that it was asked for before them.
  await tapSlowly("厨房烟感布防", "厨房烟感布防");
  await pass(8000);
  expect(shows("已启动")).toBe(true);
});

test("a sensor that is armed after a look that failed is known to be armed", async () => {
  const phone = open({ route, params: pushed("water") });
  await pass(1000);
  phone.answer("securityList", { code: "500" });
  // Within this minute the screen looks again by itself and is refused, which puts the arming in
  // doubt. A successful press must end that doubt.
  await pass(60_000);
  await tapSlowly("水槽水浸布防");
  expect([shows("已启动"), shows("未知")]).toEqual([true, false]);
});

test("a sensor without an automation stays disarmed, with its alarms, however long it is looked at", async () => {
  const phone = open({
    keyPage: "smartHome",
    // With this type the sensor has an empty list of automations and the server's list leaves it
    // out. That absence must be taken as no news, not as a deleted sensor.
    prepare: ({ estate }) => {
      // Nothing guards a sensor of vibrations.
      for (const device of estate.home.groups[0].devices)
        if (device.deviceId === "smoke") device.deviceType = "C007";
    },
  });
  await pass(1000);
  await tapSlowly("厨房烟感");
  // Disarmed, a retry offered, and the number of alarms.
  const look = () => [shows("未启动"), shows("加载失败，点击重试"), alarms().length];
  expect(look()).toEqual([true, false, 2]);
  await pass(60_000);
  expect(look()).toEqual([true, false, 2]);
  phone.answer("securityList", { code: "500" });
  await pass(60_000);
  // A refused look adds the retry line, yet the sensor still reads as disarmed: without an
  // automation nothing could have armed it.
  expect(look()).toEqual([true, true, 2]);
  await tapSlowly("加载失败，点击重试");
  expect(look()).toEqual([true, false, 2]);
  expect(toasts(phone)).toEqual([]);
});

test.each([
  ["the notices", ["设置", "消息通知"]],
  ["the home", ["厨房烟感"]],
])("arming a sensor from %s names the property office while that hears of alarms", async (_, way) => {
  const phone = open({ keyPage: "smartHome" });
  const [home] = phone.estate.home.groups;
  await pass(1000);
  await tapSlowly(...way);
  // Each press flips the switch, and the office may be named only while the service runs at that
  // moment.
  for (const runs of [true, false]) {
    home.securityRuns = runs;
    // A good connection may bring this answer after that to the arming.
    phone.answer("findIsRunning", { delay: 200 });
    await tapSlowly("厨房烟感布防");
    expect(String(toasts(phone).at(-1)).includes("物业告警中心")).toBe(runs);
  }
  home.securityRuns = true;
  // Neither a refusal nor a lost reply may hold back the toast or add a second one; it then ends
  // with the resident's phone and leaves the office out.
  for (const answer of [{ code: "500" }, { lost: true }]) {
    phone.answer("findIsRunning", answer);
    // Remembers how many toasts there were, so that only those of this press are compared.
    const { length } = toasts(phone);
    await tapSlowly("厨房烟感布防");
    expect(toasts(phone).slice(length)).toEqual([expect.stringMatching(/您的手机$/)]);
  }
});
