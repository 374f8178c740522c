/*
 * Plays whole visits to the alarm system against a simulator and checks what the resident sees as
 * well as what the simulated gateways hold. A test usually opens a room, changes the simulated
 * estate or scripts an answer, acts through taps, and then lets time go by with `pass` so that
 * requests, timeouts and refreshes can finish. Comparing the screen with the gateway matters
 * because many cases are about the two drifting apart: lost answers, changes by somebody else, or
 * a room that was left meanwhile.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { ScrollView, StyleSheet, View } from "react-native";
import { alarmOf } from "../../../simulator/areas/gateway/home/happenings";
import { alarmRooms } from "../../../simulator/areas/security/alarmRooms";
import type { Simulator } from "../../../simulator/Simulator";
import {
  alertText,
  callsOf,
  open,
  openOn,
  pass,
  pressBackKey,
  pull,
  shows,
  tap,
  toasts,
  turn,
  type,
} from "../../../test/kit";
import { openAlerts } from "../../../test/phoneAlert";
import { isCertified } from "../../host/HouseRecord";
import { sdkUserOf } from "../SecurityGateway";
import { askGateways } from "../securityRequest";

/**
 * Positions in this list are used throughout, and also index the simulated `alarmSdk.rooms`, so
 * the order matters: 0 is 3栋-1201 and 2 is 2栋-1503.
 */
const rooms = alarmRooms("lived-in").map(({ room }) => room);
const roomList = JSON.stringify(rooms);
const ANDROID = { os: "android" } as const;
const WIDTH = 375;

/** The function with the alarm system of one of the rooms. */
async function openRoom(place: number, surroundings: Partial<Parameters<typeof open>[0]> = {}) {
  // A `uid` among the parameters opens the room directly, without the choice of rooms.
  // `surroundings` is spread last, so a test can replace the page and its parameters too.
  const uid = sdkUserOf(rooms[place]);
  const phone = open({ keyPage: "alarmWarning", params: { uid, roomList }, ...surroundings });
  await pass(1000);
  return phone;
}

/** Turns the carousel, in which a copy of the last page stands before the first. */
async function swipeTo(place: number): Promise<void> {
  // Other scroll views may be mounted as well; the carousel is told apart by its paging.
  const carousel = screen.UNSAFE_queryAllByType(ScrollView).find(({ props }) => props.pagingEnabled);
  // The copy in front shifts each page by one: place 0 rests at 375 and place 2 at 1125.
  fireEvent(carousel ?? fail(), "momentumScrollEnd", {
    nativeEvent: { contentOffset: { x: (place + 1) * WIDTH } },
  });
  await pass(1000);
}

/**
 * Returning `never` lets `carousel ?? fail()` keep the type of a found element, and the test stops
 * with a clear message.
 */
const fail = (): never => {
  throw new Error("There is no carousel");
};

/**
 * Looks the gateway up anew at each call. Once the first one is deleted, the same call gives the
 * one that has moved up.
 */
const gatewayIn = ({ estate }: Simulator, place: number) => estate.alarmSdk.rooms[place].gateways[0];
const sent = (phone: Simulator) =>
  callsOf(phone, "SmartHomeManager.request").map(([request]) => {
    // Joins the request's number and its parameter values in their order, so setting hours reads
    // "7 ith-2001 23 23".
    const { requestId, parameters } = request as { requestId: string; parameters: object };
    return [requestId, ...Object.values(parameters)].join(" ");
  });

test("a resident with several rooms picks one, and comes back the same way", async () => {
  const phone = open({
    keyPage: "alarmWarning",
    params: { roomList },
    phone: ANDROID,
    // Just the first request times out, so the second tap on the same room gets a real answer.
    prepare: simulator =>
      simulator.answer("SmartHomeManager.request 1", { error: { status: "TIMEOUT" }, times: 1 }),
  });
  await pass(500);
  await tap("8栋-302");
  await pass(1000);
  expect([toasts(phone), shows("3栋-1201")]).toEqual([["网络异常，请重试~"], true]);
  await tap("8栋-302");
  // The room opens, and asks.
  await pass(500);
  await pass(500);
  expect([shows("302室"), shows("阳台网关"), shows("离线 >")]).toEqual([true, true, true]);
  expect(alertText()).toContain("网关处于离线状态");
  await tap("确认");
  expect(alertText()).toBeUndefined();
  await tap("未布防");
  await pass(1000);
  expect([alertText(), shows("未布防")]).toEqual([expect.stringContaining("离线"), true]);
  await tap("确认");
  await pressBackKey();
  await pass(500);
  // The first press only goes back to the choice of rooms. The host is asked to leave the function
  // at the second.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([]);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["alarmWarning"]]);
});

test("the arm button switches the gateway, and says what the gateway said", async () => {
  const phone = await openRoom(0);
  expect([shows("1201室"), shows("布防中"), shows("已连接到5个设备")]).toEqual([true, true, true]);
  await tap("布防中");
  await pass(500);
  expect([shows("未布防"), shows("报警关闭"), gatewayIn(phone, 0).armed]).toEqual([true, true, false]);
  // A refusal must change neither the label nor the gateway, and the resident has to be told.
  phone.estate.alarmSdk.answer = "refused";
  await tap("未布防");
  await pass(500);
  expect([shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([true, false]);
  expect(toasts(phone)).toEqual(["布防失败，请重试~"]);
});

// `left` says whether 2栋-1503 can still be seen: nothing remains after a logout, while a resident
// who lost one house keeps the other.
test.each<[string, (phone: Simulator) => void, left: boolean]>([
  ["has logged out", ({ host }) => host.login(false), false],
  ["has lost the house", ({ host }) => host.changeHouses("tenant"), true],
])("nobody can disarm a home any more once the resident %s", async (_, lose, left) => {
  const phone = await openRoom(0);
  // The details of a terminal lie on top when access ends, so that page has to go as well, not
  // just the room below.
  await tap("入户门磁");
  await pass(1000);
  lose(phone);
  await pass(1000);
  expect(["删除", "布防中", "3栋-1201", "2栋-1503"].map(shows)).toEqual([false, false, false, left]);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toHaveLength(1);
});

test("the alarm system of a rented home stays open, though the host lists certified houses alone", async () => {
  const phone = await openRoom(3);
  // The host's list arrives while the room is open and leaves out every house that isn't
  // certified; the page must not take that for a loss.
  phone.emit("refreshHouse", JSON.stringify(rooms.filter(isCertified)));
  await pass(1000);
  expect(shows("添加网关")).toBe(true);
});

test.each([
  ["布防中", []],
  ["报警时间", ["结束时间", "确认"]],
  ["开启", []],
])("a gateway that can't be reached any more reads so after a command (%s)", async (button, more) => {
  const phone = await openRoom(0);
  // Goes offline only after the room has loaded, so the app can't know before it sends a command.
  gatewayIn(phone, 0).online = false;
  await tap(button);
  for (const next of more) {
    await tap(next);
    // Moves the end away from 23, so that "0:00-23:00" afterwards proves that the new hours
    // weren't taken over.
    if (next === "结束时间") turn(next, "decrement");
  }
  await pass(1000);
  expect([shows("离线 >"), shows("布防中"), shows("0:00-23:00 > ")]).toEqual([true, true, true]);
  expect(openAlerts.filter(({ text }) => text.includes("网关处于离线状态"))).toHaveLength(1);
});

// With `undefined` no page is opened; there the app itself comes back to the foreground.
test.each([["消息"], ["入户门磁"], [undefined]])(
  "whoever comes back sees what somebody else has done meanwhile (%s)",
  async page => {
    const phone = await openRoom(0);
    expect(sent(phone)).toEqual(["1 unit-7_room-3-1201"]);
    if (page) await tap(page);
    await pass(1000);
    const gateway = gatewayIn(phone, 0);
    // Changed behind the app's back: nothing tells the screen, so it has to ask.
    Object.assign(gateway, { armed: false, online: false });
    if (page) await tap("返回");
    else phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
    await pass(100);
    // The old state stays on view until the new answer is in, rather than the screen going blank.
    expect(shows("布防中")).toBe(true);
    await pass(1000);
    expect([shows("未布防"), shows("离线 >"), openAlerts.length]).toEqual([true, true, 1]);
    await tap("确认");
    // Nobody needs to hear of it at each return.
    await tap("消息");
    await pass(1000);
    await tap("返回");
    await pass(1000);
    expect(alertText()).toBeUndefined();
  },
);

test("an alarm's banner goes once its message has been read, and that of a later one stays", async () => {
  const phone = open({ route: "AlarmTerminalList" });
  await pass(3000);
  const ring = async (title: string) => {
    phone.emit("notifyJS", { message: JSON.stringify({ title, time: Date.now() }) });
    await pass(500);
  };
  const banner = () => screen.queryByLabelText(/^报警消息 /)?.props.accessibilityLabel;
  // Leaves a single message, so reading it leaves none that could keep the banner up.
  phone.estate.alarmMessages.length = 1;
  await ring("入户门磁报警");
  await tap("入户门磁报警");
  await pass(1500);
  // The update is carried out but its answer never arrives; the banner has to go even so.
  phone.answer("security/msg/update", { lost: "answer" });
  await tap(phone.estate.alarmMessages[0].title);
  await tap("返回");
  await pass(1000);
  expect(banner()).toBeUndefined();
  await ring("厨房烟感报警");
  // Waits long enough for anything left over from the first message to finish, which must not take
  // the newer banner along.
  await pass(35_000);
  expect(banner()).toBe("报警消息 厨房烟感报警");
});

test("no gateway is called armed that somebody else may have disarmed", async () => {
  const phone = await openRoom(0);
  // Lists which of the three texts are on view, so one comparison also shows that no contradicting
  // one stands beside the expected one.
  const says = () => ["布防中", "未布防", /刷新失败/].filter(shows);
  phone.partner("disarms an alarm gateway");
  // Nobody touches the screen in this minute, so the new state can only come from a refresh that
  // it makes by itself.
  await pass(61_000);
  expect(says()).toEqual(["未布防"]);
  phone.partner("arms an alarm gateway");
  await pull();
  await pass(500);
  expect(says()).toEqual(["布防中"]);

  phone.partner("disarms an alarm gateway");
  phone.estate.alarmSdk.answer = "failed";
  phone.away(60);
  // Directly after the return the old state is too old to be claimed, and no new answer is in:
  // neither label may show.
  expect(says()).toEqual([]);
  await pass(500);
  expect([says(), shows("已连接到5个设备")]).toEqual([[/刷新失败/], true]);
  phone.estate.alarmSdk.answer = "prompt";
  await tap(/刷新失败/);
  await pass(500);
  expect(says()).toEqual(["未布防"]);

  // Another function lies over it for a while.
  const { view } = phone;
  // `view` was kept beforehand because `phone.view` now stands for the function on top, which is
  // the one unmounted below.
  openOn(phone, { keyPage: "smartHome" });
  phone.partner("arms an alarm gateway");
  phone.away(3);
  phone.view.unmount();
  await pass(2000);
  expect(view.queryAllByText("布防中")).not.toEqual([]);
});

test("a gateway that doesn't tell whether it is armed reads as neither, and can be disarmed", async () => {
  const phone = await openRoom(0, {
    prepare(simulator) {
      // Drops `alarmStatus` from the record, so the list comes without any word on whether the
      // gateway is armed.
      const { alarmStatus: _, ...record } = gatewayIn(simulator, 0).record;
      simulator.answer("SmartHomeManager.request 1", {
        result: { status: "OK", result: [record] },
        times: 9,
      });
    },
  });
  screen.getByText("客厅网关");
  for (const claim of ["布防中", "未布防", "报警关闭", "报警时间"]) expect(shows(claim)).toBe(false);
  await tap("点击撤防");
  await tap("取消");
  // Cancelling the question sends nothing: the simulated gateway is still armed.
  expect(gatewayIn(phone, 0).armed).toBe(true);
  await tap("点击撤防");
  await tap("确定");
  await pass(1000);
  expect([shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([true, false]);
});

test.each([
  ["disarms it", "disarms an alarm gateway", false],
  ["deletes it, and another one takes its place", "deletes an alarm gateway", true],
])("whoever agrees to disarm a gateway does nothing else, though a partner %s", async (_case, act, armed) => {
  const phone = await openRoom(0);
  const { gateways } = phone.estate.alarmSdk.rooms[0];
  // Arms every gateway, so the one that moves up after a deletion is armed too. If it still is at
  // the end, the consent given for the deleted gateway hasn't reached it.
  for (const gateway of gateways) gateway.armed = true;
  const { alarmStatus: _, ...record } = gateways[0].record;
  phone.answer("SmartHomeManager.request 5", { result: { status: "OK", result: [record] } });
  await pull();
  await pass(500);
  await tap("点击撤防");
  phone.partner(act);
  // The question stays open while the screen learns what the partner did.
  await pass(61_000);
  // In the first case the gateway is already disarmed by now; a plain switch would arm it again,
  // hence the expected `false`.
  await tap("确定");
  await pass(1000);
  expect([gatewayIn(phone, 0).armed, shows("布防中")]).toEqual([armed, armed]);
});

test("a command that is carried out after it has counted as failed shows a little later", async () => {
  const phone = await openRoom(0);
  // The answer takes 35 s, longer than the app waits: at 32 s the command counts as failed, and at
  // 42 s the screen must show that it worked after all.
  phone.answer("SmartHomeManager.request 6", { delay: 35_000, times: 1 });
  await tap("布防中");
  await pass(32_000);
  expect([toasts(phone), shows("布防中")]).toEqual([["撤防失败，请重试~"], true]);
  await pass(10_000);
  expect([shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([true, false]);
});

// Deletes once shortly after the details were opened and once after three minutes, when what the
// screen knew has had time to age.
test.each([1, 180])(
  "an armed gateway whose last terminal is deleted after %i s is disarmed",
  async seconds => {
    const phone = await openRoom(0);
    gatewayIn(phone, 0).terminals.length = 1;
    await tap("入户门磁");
    await pass(seconds * 1000);
    await tap("删除");
    await tap("确认");
    await pass(2000);
    expect([shows("暂无设备，请添加"), shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([
      true,
      true,
      false,
    ]);
  },
);

test("what fails after the resident has left is told all the same", async () => {
  const phone = await openRoom(0, { phone: ANDROID });
  // The two failures come a second apart: after 1.5 s only the one about the hours is told, and
  // after 2.5 s the one about disarming as well.
  phone.answer("SmartHomeManager.request 7", { result: { status: "FAIL" }, delay: 1000 });
  phone.answer("SmartHomeManager.request 6", { result: { status: "FAIL" }, delay: 2000 });
  await tap("报警时间");
  await tap("确认");
  await tap("布防中");
  await pressBackKey();
  // Nothing of the function is mounted any more, so the messages can't depend on a component that
  // is still there.
  phone.view.unmount();
  await pass(1500);
  expect([alertText(), toasts(phone)]).toEqual([expect.stringContaining("设置失败"), []]);
  await pass(1000);
  expect(toasts(phone)).toEqual(["撤防失败，请重试~"]);
});

test("a room that doesn't answer shows nothing of the room before, and can be asked again", async () => {
  const phone = await openRoom(0);
  phone.answer("SmartHomeManager.request 1", { result: { status: "FAIL" }, times: 1 });
  await swipeTo(2);
  // /布防/ matches both the armed and the disarmed label, so neither may be left over from the room
  // before.
  expect([shows("2栋-1503室"), shows(/布防/), shows(/个设备/), shows("添加网关")]).toEqual([
    true,
    false,
    false,
    false,
  ]);
  expect(toasts(phone)).toEqual(["网络异常，请重试~"]);
  await pull();
  await pass(1000);
  expect([shows("未布防"), shows("添加网关")]).toEqual([true, true]);
  // The pull sends the same request for the same room again, not one for the room that was shown
  // earlier.
  expect(sent(phone).slice(-2)).toEqual(["1 unit-9_room-2栋-1503", "1 unit-9_room-2栋-1503"]);
  await tap("添加网关");
  await pass(500);
  expect(alertText()).toBeUndefined();
});

test("a new gateway joins the room in which it was asked for, or none", async () => {
  const phone = await openRoom(2);
  // The WiFi name takes 1.5 s, so it arrives after the swipe to another room. The form must not
  // open there.
  phone.answer("SmartHomeManager.getWifiSSID", { delay: 1500, times: 1 });
  await tap("添加网关");
  await swipeTo(3);
  await pass(2000);
  expect([shows("8栋-302室"), alertText(), shows("WiFi名称")]).toEqual([false, undefined, false]);
  await tap("添加网关");
  await pass(500);
  expect(alertText()).toContain("您无权限");
});

// What follows the place is tapped in turn: room 2 offers the button at once, while room 0 gets
// there through its gateway.
test.each<[place: number, ...way: string[]]>([[2], [0, "客厅网关", "添加"]])(
  "a new gateway joins the house in which it was asked for, whatever the host has shown meanwhile (%i)",
  async (place, ...way) => {
    const phone = await openRoom(place);
    for (const button of way) await tap(button);
    await tap("添加网关");
    await pass(500);
    await type("WIFI密码", "12345678");
    // As the alarm system of another house does, which the host has opened over this one and closed again.
    askGateways(sdkUserOf(rooms[1]));
    await pass(500);
    const count = () => phone.estate.alarmSdk.rooms.map(({ gateways }) => gateways.length);
    const before = count();
    await tap("提交");
    await pass(7000);
    // `with` copies the counts and raises only the chosen place, so a gateway that joined any
    // other room fails the comparison.
    expect(count()).toEqual(before.with(place, before[place] + 1));
  },
);

test("in a room of somebody else no gateway can be added", async () => {
  const phone = await openRoom(3);
  // `getByText` throws if the button is missing: it is offered here too, and the refusal comes
  // only after the tap.
  phone.view.getByText("添加网关");
  await tap("添加网关");
  await pass(500);
  expect(alertText()).toContain("您无权限进行此操作，需业主或者家属才能添加网关");
});

test("hours count once the gateway has agreed; cancelled ones are forgotten", async () => {
  const phone = await openRoom(0);
  await tap("报警时间");
  turn("开始时间", "decrement");
  // The wheel wraps around: one step down from 0:00 is 23:00.
  expect(shows("23:00-23:00 > ")).toBe(true);
  await tap("取消");
  expect(shows("0:00-23:00 > ")).toBe(true);

  await tap("报警时间");
  turn("开始时间", "decrement");
  await tap("结束时间");
  turn("结束时间", "decrement");
  // After a refusal the hours agreed earlier must show again, not the picked ones.
  phone.answer("SmartHomeManager.request 7", { result: { status: "FAIL" }, times: 1 });
  await tap("确认");
  await pass(500);
  expect([alertText(), shows("0:00-23:00 > ")]).toEqual([expect.stringContaining("设置失败"), true]);
  await tap("确认");
  // The gateway does as it is told, though nobody hears of it.
  phone.answer("SmartHomeManager.request 7", { lost: "answer", times: 1 });
  await tap("报警时间");
  turn("开始时间", "decrement");
  await tap("确认");
  await pass(31_000);
  expect([alertText(), shows("23:00-23:00 > ")]).toEqual([expect.stringContaining("设置成功"), true]);
  // The lost answer is settled by asking the gateway with request 5; it reports the new hours, so
  // the resident hears of success.
  expect(sent(phone).slice(-2)).toEqual(["7 ith-2001 23 23", "5"]);
  await tap("确认");
  // What is picked for one gateway never reaches another.
  await tap("报警时间");
  // The picker is open for a gateway that now disappears. `AlarmHours` compares the `sid`s, so it
  // closes instead of offering its hours to the next one.
  phone.partner("deletes an alarm gateway");
  await pass(61_000);
  expect([shows("书房网关"), shows("开始时间")]).toEqual([true, false]);
});

test.each([
  ["ios", "NetworkManager.clearAlarmNotification"],
  ["android", "SmartHomeManager.stopAlarmRing"],
] as const)("alarms show over the terminals until their messages have been read (%s)", async (os, quiets) => {
  const phone = await openRoom(0, { phone: { os } });
  // The moment is built from local time, and month 2 is March, so it reads "2026-03-05 08:05:09"
  // in any time zone.
  const alarm = (title: string) => ({
    message: JSON.stringify({ title, time: new Date(2026, 2, 5, 8, 5, 9).getTime() }),
  });
  phone.emit("notifyJS", alarm("入户门磁报警"));
  phone.emit("notifyJS", alarm("客厅红外报警"));
  // The other gateways' alarms are told of elsewhere.
  const [other] = phone.estate.gatewayHomes.gateways;
  phone.emit("notifyJS", { message: JSON.stringify(alarmOf(other, other.devices[0])) });
  await pass(100);
  // A room that can't be reached takes no alarm away.
  phone.answer("SmartHomeManager.request 1", { result: { status: "FAIL" }, times: 1 });
  await swipeTo(1);
  await swipeTo(0);
  // Of two alarms the later one is on top, and it has outlasted the failed request and both
  // swipes.
  expect([shows("入户门磁报警"), shows("2026-03-05 08:05:09")]).toEqual([false, true]);
  screen.getByLabelText("有未读消息");
  await tap("客厅红外报警");
  expect(callsOf(phone, quiets)).not.toEqual([]);
  // Empties the messages but keeps the first, which is put back later to make the dot return.
  const [missed] = phone.estate.alarmMessages.splice(0);
  await pass(1000);
  await tap("返回");
  await pass(1000);
  expect([shows("客厅红外报警"), screen.queryByLabelText("有未读消息")]).toEqual([false, null]);
  phone.estate.alarmMessages.push(missed);
  phone.away(60);
  await pass(1000);
  screen.getByLabelText("有未读消息");
  phone.estate.alarmMessages.splice(0);
  // The count is asked for before the next alarm rings and answers only after it. That outdated
  // zero must not clear the dot.
  phone.answer("msg/count", { delay: 800, times: 1 });
  phone.emit("backFromAlarmMessage");
  phone.emit("notifyJS", alarm("厨房烟感报警"));
  await pass(1000);
  screen.getByLabelText("有未读消息");
});

test("sirens are switched from their tiles, and a gateway without terminals is disarmed", async () => {
  const phone = await openRoom(0);
  await tap("开启");
  await pass(500);
  phone.estate.alarmSdk.answer = "failed";
  await tap("撤销");
  await pass(500);
  // Only "on" was recorded, so the failed withdrawal never reached the siren.
  expect(gatewayIn(phone, 0).signals.map(({ what }) => what)).toEqual(["on"]);
  expect(toasts(phone)).toEqual(["撤销失败，请重试~"]);

  phone.estate.alarmSdk.answer = "prompt";
  gatewayIn(phone, 0).terminals = [];
  // The disarming that starts by itself fails once, which leaves the gateway armed without
  // terminals; the tap must then still work.
  phone.answer("SmartHomeManager.request 6", { result: { status: "FAIL" }, times: 1 });
  phone.emit("addIThinkTerminalNotification");
  await pass(1500);
  expect([shows("暂无设备，请添加"), shows("布防中")]).toEqual([true, true]);
  await tap("布防中");
  await pass(500);
  expect([shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([true, false]);

  // Armed once more without terminals, and this time nothing fails: it is disarmed without a tap.
  gatewayIn(phone, 0).armed = true;
  await pull();
  phone.emit("addIThinkTerminalNotification");
  await pass(1500);
  expect([shows("暂无设备，请添加"), shows("未布防"), gatewayIn(phone, 0).armed]).toEqual([
    true,
    true,
    false,
  ]);
  // With no terminals there is nothing to arm, so the tap must not send any request.
  const before = sent(phone).length;
  await tap("未布防");
  expect(sent(phone)).toHaveLength(before);
});

test.each([
  ["ios", true, [-20, -30]],
  ["ios", false, []],
  ["android", true, []],
] as const)("on %s, iOS 11 %s, the carousel stands where it should", async (os, ios11, raised) => {
  const prepare = ({ estate }: Simulator) => runInAction(() => Object.assign(estate.alarmSdk, { ios11 }));
  await openRoom(0, { phone: { os, height: 667 }, prepare });
  // A view without a top margin gives NaN, which isn't below zero and so drops out of the
  // comparison.
  const margins = screen
    .UNSAFE_getAllByType(View)
    .map(({ props }) => Number(StyleSheet.flatten(props.style)?.marginTop));
  expect(margins.filter(margin => margin < 0)).toEqual(raised);
});

test.each([
  ["never_ask_again", "请授予相机权限"],
  ["denied", undefined],
] as const)("a camera permission that is %s", async (decision, told) => {
  const phone = await openRoom(0, { phone: ANDROID });
  phone.phone.cameraPermission = async () => decision;
  // The host reports no permission, so the app has to ask, and the scripted decision counts. Only
  // a lasting refusal is explained to the resident.
  phone.answer("NetworkManager.hasCameraPermission", { result: false });
  await tap("添加设备");
  await pass(500);
  if (told) expect(alertText()).toContain(told);
  else expect(alertText()).toBeUndefined();
});
