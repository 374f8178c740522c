/*
 * Runs the timer screens against a simulated gateway, from the list of devices through a device's
 * timers to the editor. Most tests open the study's lamp with given timers, steer how the gateway
 * answers certain requests, and then compare the timers it keeps, the requests it got and the
 * toasts. Time is passed by hand, so slides, delays and lost answers take their course in a fixed
 * order.
 */
import { screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { alarmOf } from "../../../../simulator/areas/gateway/home/happenings";
import { ROOM } from "../../../../simulator/estate/home/people";
import { gatewayHouses } from "../../../../simulator/host/houses";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  shows,
  tap,
  tapSlowly,
  toasts,
  turn,
} from "../../../../test/kit";

type Phone = ReturnType<typeof open>;

/** What the gateway keeps. */
const timers = ({ estate }: Phone) => estate.gatewayHomes.gatewayIn(ROOM)?.timers ?? [];

/** What the gateway was asked for, by code. */
const asked = (phone: Phone) =>
  callsOf(phone, "DevovuVazaroz.request")
    .map(([request]) => (request as { requestId: string }).requestId)
    .filter(code => code === "501" || code === "502");

/** The timers of the study's lamp, of which it has none but those given here. */
async function openTimers(...given: { h: number; m: number; workMode: number; data1: number }[]) {
  const phone = open({
    route: "FeebiTimingManagePage",
    prepare({ estate }) {
      const gateway = estate.gatewayHomes.gatewayIn(ROOM);
      const lamp = gateway?.devices.find(({ deviceName }) => deviceName === "书房灯");
      if (!gateway || !lamp) throw new Error("The study has no lamp");
      const rest = { device: lamp.uId, s: 0, data2: 0, taskType: 1, AddressMode: 2 };
      // Ids run from 900 in the order given, so a timer made during a test can be told from these.
      gateway.timers = given.map((timer, place) => ({ timerId: 900 + place, ...rest, ...timer }));
    },
  });
  // The list asks the gateway only once its screen has slid in.
  await pass(2000);
  await tapSlowly("书房灯");
  return phone;
}

test("a timer is added, changed and deleted, and the lists follow", async () => {
  const phone = await openTimers();
  expect(screen.getByText("您当前未设置定时")).toBeTruthy();
  await tapSlowly("添加", "完成");
  await tapSlowly("动作", "开", "确定", "完成");
  expect(toasts(phone)).toEqual(["请选择执行动作", "请选择日期"]);
  // Neither incomplete attempt may reach the gateway.
  expect(asked(phone)).toEqual([]);

  turn("分钟");
  await tap("周三");
  await tap("周一");
  expect(screen.getByText("重复：周三、周一")).toBeTruthy();
  // The first delay holds up the look at the list before the timer is added, the second the reload
  // of the screen beneath.
  phone.answer("DevovuVazaroz.request 503", { delay: 3000, times: 2 });
  await tapSlowly("完成");
  await pass(3000);
  // The list beneath is still loading here, and mustn't claim meanwhile that there are no timers.
  expect([toasts(phone).at(-1), shows("您当前未设置定时")]).toEqual(["添加成功", false]);
  await pass(3000);
  expect(timers(phone)).toEqual([expect.objectContaining({ h: 0, m: 1, workMode: 5, data1: 1 })]);

  await tapSlowly("00:01");
  // The mask 5 is 4 for Wednesday and 1 for Monday and keeps no order of choice, so the days now
  // stand in their own.
  expect(screen.getByText("重复：周一、周三")).toBeTruthy();
  // One step down from hour 0 wraps round to 23.
  turn("小时", "decrement");
  // Without a choice the sheet leaves the action as it is.
  await tapSlowly("动作", "确定", "完成");
  expect(timers(phone)).toEqual([expect.objectContaining({ h: 23, m: 1, workMode: 5, data1: 1 })]);
  await pressBackKey();
  await pass(1500);
  expect(screen.getByText("已设置")).toBeTruthy();

  await tapSlowly("书房灯", "23:01", "删除");
  expect(timers(phone)).toEqual([]);
  await pressBackKey();
  await pass(1500);
  expect(screen.queryByText("已设置")).toBeNull();
  expect(toasts(phone).slice(2)).toEqual(["添加成功", "添加成功", "删除成功"]);
});

test("a device's timers stand in the order of the day", async () => {
  const days = { workMode: 127, data1: 0 };
  // In minutes of the day these are 1380, 425 and 390, given out of order on purpose.
  await openTimers({ h: 23, m: 0, ...days }, { h: 7, m: 5, ...days }, { h: 6, m: 30, ...days });
  expect(screen.getAllByText(/^\d\d:\d\d$/).map(({ props }) => props.children)).toEqual([
    "06:30",
    "07:05",
    "23:00",
  ]);
});

test("a change that stops half way can be finished", async () => {
  const phone = await openTimers({ h: 7, m: 5, workMode: 31, data1: 1 });
  await tapSlowly("07:05");
  // The old timer goes before the new one comes.
  phone.answer("DevovuVazaroz.request 501", { code: "500", times: 1 });
  await tapSlowly("完成", "完成");
  expect(toasts(phone)).toEqual(["添加失败，原定时已删除", "添加成功"]);
  // The second press deletes nothing again: the edit knows that the old timer is gone, and only
  // repeats the adding.
  expect(asked(phone)).toEqual(["502", "501", "501"]);

  await tapSlowly("07:05");
  // Somebody else has deleted it meanwhile.
  for (const gateway of phone.estate.gatewayHomes.gateways) runInAction(() => (gateway.timers = []));
  // The old timer is missing from the gateway's list, which counts as deleted, so the new one is
  // still added.
  await tapSlowly("完成");
  expect(timers(phone)).toEqual([expect.objectContaining({ h: 7, m: 5, workMode: 31, data1: 1 })]);
});

test("a timer whose answer is lost is looked for at once, and what comes later is the partner's", async () => {
  const days = { workMode: 31, data1: 1 };
  // The second is the partner's, and the first is on its way to the same hour.
  const phone = await openTimers({ h: 7, m: 5, ...days }, { h: 8, m: 5, ...days });
  const hours = () => timers(phone).map(({ h }) => h);
  // With "answer" the gateway does what it is asked and only its reply is lost; with true the
  // request has no effect at all. The long wait lets the request run out and the list be looked
  // at.
  const change = async (lost: true | "answer") => {
    turn("小时");
    phone.answer("DevovuVazaroz.request 501", { lost, times: 1 });
    await tap("完成");
    await pass(32_000);
  };
  await tapSlowly("07:05");
  await change("answer");
  // Both timers now read 8:05. The partner's was there before the adding and so proves nothing;
  // the success rests on the other, whose id is new.
  expect([hours(), toasts(phone)]).toEqual([[8, 8], ["添加成功"]]);

  await tapSlowly("添加", "动作", "开", "确定", "周三");
  await change(true);
  const [timer] = timers(phone);
  const partnerAdds = (h: number) =>
    runInAction(() => timers(phone).push({ ...timer, timerId: 990 + h, h, m: 0, workMode: 4 }));
  // Equal to the timer that just failed to be added, at 1:00 on Wednesday.
  partnerAdds(1);
  // Moves the choice on to 2:00, so the partner's timer no longer matches and the resident's own
  // has to be added.
  turn("小时");
  await tapSlowly("完成");
  expect([hours(), toasts(phone).slice(1)]).toEqual([
    [8, 8, 1, 2],
    ["添加失败", "添加成功"],
  ]);

  await tapSlowly("02:00");
  await change(true);
  partnerAdds(3);
  // The old timer went during the failed change, so deleting has nothing left to do. The partner's
  // equal timer at 3:00 must survive it.
  await tapSlowly("删除");
  expect([hours(), toasts(phone).slice(3)]).toEqual([
    [8, 8, 1, 3],
    ["添加失败，原定时已删除", "删除成功"],
  ]);
});

test.each([
  ["a new timer", [], ["添加", "动作", "开", "确定", "周三"]],
  ["a changed timer", [{ h: 7, m: 5, workMode: 31, data1: 1 }], ["07:05"]],
])("%s that the gateway took in an offline moment isn't made twice", async (_, given, steps) => {
  const phone = await openTimers(...given);
  await tapSlowly(...steps);
  turn("小时");
  phone.answer("DevovuVazaroz.request 501", { lost: "answer" });
  await tap("完成");
  await pass(1000);
  // By now the timer is added, but the look at the list that follows the lost answer fails too, so
  // the edit can only report a failure.
  phone.answer("DevovuVazaroz.request 503", { lost: true });
  await pass(65_000);
  await tapSlowly("完成");
  // The second press finds an equal timer that wasn't there before the first, and takes it for its
  // own instead of adding another.
  expect(timers(phone)).toHaveLength(1);
  expect(toasts(phone)).toEqual([expect.stringContaining("添加失败"), "添加成功"]);
});

test("a change goes through although its screen is left, and the list beneath shows it", async () => {
  const phone = await openTimers({ h: 7, m: 5, workMode: 31, data1: 1 });
  await tapSlowly("07:05");
  turn("小时");
  phone.answer("DevovuVazaroz.request 502", { delay: 3000, times: 1 });
  await tap("完成");
  // A second press while the first is still under way must not send a second round of requests.
  await tap("完成");
  await pressBackKey();
  await pass(6000);
  // The adding follows the delayed deletion although the editor was left in between.
  expect(asked(phone)).toEqual(["502", "501"]);
  expect(screen.getByText("08:05")).toBeTruthy();
  expect(screen.queryByText("07:05")).toBeNull();
});

/** On the way from the home; the gateway takes its time to delete the timer that is changed. */
async function changeTimer() {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  await tapSlowly("设置", "定时管理", "客厅窗帘", "07:10");
  phone.answer("DevovuVazaroz.request 502", { code: "200", delay: 5000 });
  await tap("完成");
  return phone;
}

test("a changed timer never lands in another house, and the resident reads what has become of it", async () => {
  const phone = await changeTimer();
  const gateway = phone.estate.gatewayHomes.gatewayIn(gatewayHouses.parents.rid);
  if (!gateway) throw new Error("The parents have no gateway");
  // An alarm from the parents' gateway switches the house while the deletion is still unanswered.
  phone.emit("pushAlarmMessage", { message: JSON.stringify(alarmOf(gateway, gateway.devices[0])) });
  await pass(8000);
  expect(phone.estate.gatewayHomes.connected).toBe(gateway);
  // The deletion went to the old house. The adding is left out, as it would reach the gateway that
  // is connected now.
  expect(asked(phone)).toEqual(["502"]);
  expect(toasts(phone)).toEqual(["房屋已切换，原定时已删除，新定时未添加"]);
});

test("a changed timer isn't lost when its house loads anew meanwhile", async () => {
  const phone = await changeTimer();
  const { length } = sentTo(phone, "checkgateway");
  phone.emit("refreshHouse", JSON.stringify(phone.host.account.housesWithGateways));
  await pass(8000);
  // Proves that the house really was loaded again while the deletion was pending; since it is the
  // same house, the adding goes on.
  expect(sentTo(phone, "checkgateway")).toHaveLength(length + 1);
  expect(asked(phone)).toEqual(["502", "501"]);
  expect(toasts(phone)).toEqual(["添加成功"]);
});

test("whoever comes back with a first device finds it", async () => {
  const phone = open({
    route: "FeebiTimingManagePage",
    // The screen first gets an empty list, and has to ask again when the resident returns to it.
    prepare: simulator => simulator.answer("DevovuVazaroz.request 500", { data: [] }),
  });
  await pass(2000);
  await tapSlowly("添加设备");
  await pressBackKey();
  await pass(2000);
  expect(screen.getByText("书房灯")).toBeTruthy();
  expect(toasts(phone)).toEqual([]);
});

test("a gateway out of reach isn't a house without timers", async () => {
  const phone = open({
    route: "FeebiTimingManagePage",
    prepare: simulator => simulator.answer("DevovuVazaroz.request 500", { code: "500", times: 1 }),
  });
  await pass(2000);
  // A refused request must end in the offer to try again, not in the text for a house without such
  // devices.
  await tapSlowly("网络异常，请点击屏幕重试~");
  expect(screen.getByText("书房灯")).toBeTruthy();
  // Sensors and locks carry no timers.
  expect(screen.queryByText("走廊人体感应")).toBeNull();
  expect(toasts(phone)).toEqual([]);
});
