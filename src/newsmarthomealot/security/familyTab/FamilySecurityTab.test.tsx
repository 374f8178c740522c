/*
 * Drives the security tab on a simulated phone and checks what the resident sees and which
 * requests went out. Most tests open the home on the tab, script the replies of single addresses
 * with `answer`, tap, let time pass and then read the screen, the toasts or the request log. The
 * last test needs no simulator: it calls the plot's functions directly and renders the chart by
 * itself.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { ScrollView } from "react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, sentTo, shows, tap, toasts } from "../../../../test/kit";
import { type AlarmStatPoint, axisLabels, placesOf, scaleOf } from "./AlarmPlot";
import { AlarmStatChart } from "./AlarmStatChart";

/** The home on its tab "应用". */
async function openTab(prepare?: (simulator: Simulator) => void) {
  const phone = open({ keyPage: "smartHome", prepare });
  await pass(1000);
  await tap("应用");
  await pass(500);
  return phone;
}

/**
 * Counts from the opening of the phone, so the numbers expected in a test add up from step to
 * step.
 */
const updates = (phone: Simulator) => sentTo(phone, "updateSecurityAutoState").length;

test("a page that Android reports twice loads once", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  // Empties the request log, so that what opening the home asked for isn't counted below.
  phone.requests.splice(0);
  for (const path of ["app/securityList", "getSceneTemplateList"]) phone.answer(path, { delay: 500 });
  // The place is also the page's index: the tap on 应用, at place 2, is followed by a scroll that
  // ends at x = 375 * 2 = 750.
  for (const [place, title] of ["设备", "场景", "应用"].entries()) {
    await tap(title);
    await pass(300);
    const pages = screen.UNSAFE_getAllByType(ScrollView).find(({ props }) => props.pagingEnabled);
    if (pages) fireEvent(pages, "momentumScrollEnd", { nativeEvent: { contentOffset: { x: 375 * place } } });
    await pass(1000);
  }
  const asked = [
    "getSceneTemplateList",
    "app/securityList",
    "getSecurityAutoState",
    "getDeviceAlarmStatData",
  ];
  // The statistics count 3 because each period is loaded by a request of its own; a page loaded
  // twice would show 6.
  expect(asked.map(path => sentTo(phone, path).length)).toEqual([1, 1, 1, 3]);
});

test("all sensors are armed at once; what holds already isn't sent again", async () => {
  const phone = await openTab();
  expect(screen.queryByRole("radio", { checked: true })).toBeNull();
  expect(screen.getAllByText("未布防").length).toBeGreaterThan(0);
  await tap("布防");
  await pass(500);
  await tap("布防");
  await pass(500);
  // Two taps on 布防 make one request, as the second finds the sensors armed already.
  expect(updates(phone)).toBe(1);

  phone.answer("updateSecurityAutoState", { code: "500" });
  await tap("撤防");
  await pass(500);
  expect(screen.queryByRole("radio", { checked: true })).toBeNull();
  expect(toasts(phone)).toEqual(["撤防失败"]);
  // Nobody can tell now whether they are still armed.
  phone.answer("getSecurityAutoState", { lost: true });
  await tap("布防");
  expect(screen.getByRole("radio", { name: "布防", checked: true })).toBeTruthy();
  // The first 布防, the refused 撤防 and this 布防 make three.
  expect(updates(phone)).toBe(3);
  phone.partner("disarms the home");
  await tap("布防");
  // The checked button alone doesn't hold back the order: the state couldn't be read again, and
  // the partner has indeed changed it.
  expect(updates(phone)).toBe(4);
});

test("after arming all the buttons tell how the sensors really are", async () => {
  const phone = await openTab(({ estate }) => {
    estate.home.groups[0].members[0].withheld = ["smoke"];
    for (const device of estate.home.groups[0].devices)
      if (device.deviceId === "smoke") device.deployStatus = 0;
  });
  await tap("布防");
  await pass(500);
  expect(screen.queryByRole("radio", { checked: true })).toBeNull();
  await tap("布防");
  await pass(500);
  // With no button checked, 布防 doesn't count as done already and is sent a second time.
  expect(updates(phone)).toBe(2);

  phone.answer("updateSecurityAutoState", { lost: "answer" });
  await tap("撤防");
  // Long enough for the unanswered order to be given up, which is what the toast reports. The
  // button turns to 撤防 all the same, because it follows the sensors and not the answer.
  await pass(31_000);
  expect(screen.getByRole("radio", { name: "撤防", checked: true })).toBeTruthy();
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
});

test.each([
  ["布防", "撤防", "已布防"],
  ["撤防", "布防", "未布防"],
])(
  "nothing reads as it was before %s gave way to %s, though an answer from then comes",
  async (old, now, text) => {
    const phone = await openTab();
    await tap(old);
    await pass(500);
    // The latest reply to a path, kept from before the change so that it can be served again as an
    // outdated one.
    const replyOf = (path: string) => phone.requests.filter(({ url }) => url.includes(path)).at(-1)?.reply;
    for (const path of ["app/securityList", "getSecurityAutoState"]) {
      // Replies are used up in order: the next question gets the old state after 3 s and those
      // after it get nothing, so no fresh answer can cover up the outdated one.
      phone.answer(path, { ...(replyOf(path) as object), delay: 3000 });
      phone.answer(path, { lost: true, times: 9 });
    }
    phone.away(0);
    await pass(10);
    await tap(now);
    const saysOld = () => shows(text) || screen.queryByRole("radio", { name: old, checked: true });
    // Checked twice: right after the tap, and again once the outdated replies have come in.
    expect(saysOld()).toBeFalsy();
    await pass(5000);
    expect(saysOld()).toBeFalsy();
  },
);

test("sensors that were told are shown, though a later question got lost", async () => {
  const phone = await openTab(simulator => {
    // The question asked on opening is answered after 3 s, the one asked on coming back not at
    // all.
    for (const answer of [{ delay: 3000 }, { lost: true }]) simulator.answer("app/securityList", answer);
  });
  phone.away(0);
  await pass(5000);
  expect(shows("大门门磁")).toBe(true);
});

test("nothing of one home stands under the name of another", async () => {
  const phone = await openTab();
  expect(screen.queryAllByText("大门门磁")).not.toHaveLength(0);
  // Asked for again, and answered when the resident has turned to another home.
  phone.answer("app/securityList", { delay: 3000 });
  await tap("应用");
  await tap(/切换家庭组/);
  await tap("工作室");
  await pass(5000);
  expect(screen.queryAllByText("大门门磁")).toHaveLength(0);
  await tap("布防");
  await pass(500);
  expect(screen.getByRole("radio", { name: "布防", checked: true })).toBeTruthy();
  // The order given in the studio must not have armed the first home's sensors.
  expect(phone.estate.home.groups[0].devices.every(({ deployStatus }) => deployStatus === 1)).toBe(false);
});

test("what couldn't be read says so, and can be asked for again", async () => {
  const phone = await openTab(simulator => {
    simulator.answer("app/securityList", { code: "500" });
    // Three failures use up one load of each period, so the retry below gets real answers.
    simulator.answer("getDeviceAlarmStatData", { code: "500", times: 3 });
  });
  // A list that couldn't be read must not pass for a home without sensors.
  expect(screen.queryByText("当前未添加家庭安防设备")).toBeNull();
  await tap("加载失败，点击重试");
  await pass(500);
  await tap("安防数据");
  await tap("加载失败，点击重试");
  await pass(500);
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();

  // The sensors stay when they can't be asked for again.
  phone.answer("app/securityList", { code: "500", times: 2 });
  phone.away(60);
  await pass(500);
  await tap("加载失败，点击重试");
  await pass(500);
  expect(shows("加载失败，点击重试")).toBe(false);
});

test("the chart's labels, scale and points belong to the list that is drawn", () => {
  // Numbers the units from 1: `counts(0, 100, -4)` covers the units 1, 2 and 3.
  const counts = (...all: AlarmStatPoint["alarmCount"][]) =>
    all.map((alarmCount, place) => ({ timeUnit: place + 1, alarmCount }));
  expect(scaleOf([])).toEqual([0, 5, 10, 15, 20]);
  expect(scaleOf(counts(3, "20", "?"))).toEqual([0, 5, 10, 15, 20]);
  // The highest count itself is the top mark, so the last step is 6 while the others are 5.
  expect(scaleOf(counts("21"))).toEqual([0, 5, 10, 15, 21]);
  expect(scaleOf(counts(1, 100))).toEqual([0, 25, 50, 75, 100]);
  // The top of the scale, 100, lies at y = 6 and zero at y = 146; a negative count is drawn as
  // zero.
  expect(placesOf(counts(0, 100, -4), 2, 304)).toEqual([
    { x: 24, y: 146 },
    { x: 64, y: 6 },
    { x: 104, y: 146 },
  ]);
  expect(placesOf([{ timeUnit: 30, alarmCount: 0 }], 1, 304)).toEqual([{ x: 284, y: 146 }]);

  // Months count from 0, so this is 9 June and the labels end at 6.30.
  jest.setSystemTime(new Date(2026, 5, 9));
  expect(axisLabels(3)).toEqual(["6.1", "6.5", "6.10", "6.15", "6.20", "6.25", "6.30"]);
  render(<AlarmStatChart statType={1} datas={counts(2)} />);
  const resize = () => fireEvent(screen.root, "layout", { nativeEvent: { layout: { width: 315 } } });
  resize();
  expect(screen.getByText("20")).toBeTruthy();
  // No second layout event follows, so the new list has to be drawn with the width already known,
  // on its own scale and with the labels of its own period.
  screen.rerender(<AlarmStatChart statType={2} datas={counts(100, 3)} />);
  expect(screen.getByText("100")).toBeTruthy();
  expect(screen.getByText("周日")).toBeTruthy();
});
