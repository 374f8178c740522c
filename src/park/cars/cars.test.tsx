/*
 * Runs the car pages against a simulated host and service, apart from the first test, which calls
 * `plateCard` directly. The tests open a page by its key, let time pass, tap what is on the
 * screen, and then compare the screen with the requests, messages and host calls that were
 * recorded. Answers set with `times: 1` spoil one request, so that the next try shows the
 * recovery.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { housings } from "../../../simulator/host/houses";
import type { Simulator } from "../../../simulator/Simulator";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  pull,
  sentTo,
  shows,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../test/kit";
import { colours } from "../../common/colours";
import { plateCard } from "./plateCard";

/**
 * Reads the plates from the simulated estate, to check what the service holds and not just what
 * the screen shows.
 */
const plates = ({ estate }: Simulator) => estate.carPark.plates.map(({ plate }) => plate);

test("a card tells how its plate stands and what can be done about it", () => {
  // Months count from 0, so this is noon on 9 March 2026.
  jest.setSystemTime(new Date(2026, 2, 9, 12));
  const end = (day: number, hour = 0) => new Date(2026, 2, day, hour).getTime() / 1000;
  // Days are counted by the calendar. An end at 23:00 today is still ahead but already counts as
  // expired, and midnight tomorrow is one day away though it is 12 hours off. The colour changes
  // between 10 and 11 days. Seconds may come as a text, and an end of 0 gives no mark.
  const marks = [
    { end: end(9, 23) },
    { end: end(10) },
    { end: end(19) },
    { end: String(end(20)) },
    { end: 0 },
  ].map(card => plateCard({ useState: "1", ...card }).mark);
  expect(marks.map(mark => mark?.text)).toEqual(["已过期", "剩余1天", "剩余10天", "剩余11天", undefined]);
  expect(marks.map(mark => mark?.colour)).toEqual([
    undefined,
    colours.red,
    colours.red,
    colours.green,
    undefined,
  ]);
  // `toEqual` passes over undefined properties, so this also says that there is no mark and no
  // action.
  expect(plateCard({ useState: 2, end: end(9) })).toEqual({ note: "有效期2026-03-09" });
  expect(plateCard({ useState: 4, chargename: "月租A", rate: 300 })).toMatchObject({
    note: "月租A（300元/月）",
    action: "去缴费",
  });
  const shared = plateCard({ useState: 0, type: "4" });
  expect([shared.mark?.text, shared.action, shared.deletable]).toEqual(["共享车牌", undefined, undefined]);
});

test("a plate is added and deleted again; a refusal leaves it", async () => {
  const phone = open({ keyPage: "MyCarView" });
  await pass(100);
  await tap("+添加车牌");
  await pass(100);
  // Nothing has been typed yet: this gives the first message and sends no request.
  await tap("确定");
  await tap("选择车牌归属地");
  await tap("京");
  await tap("C");
  // The Chinese character, the hyphen and the full-width digit are dropped, while the space stays.
  // The service then refuses the plate because of its form.
  await type("请输入车牌号码", "粤a-1２2b 34");
  expect(screen.getByDisplayValue("a12b 34")).toBeTruthy();
  await tap("确定");
  await type("请输入车牌号码", "a12b3");
  // The delay keeps the first request under way while the button is pressed again. The second
  // press must not send another.
  phone.answer("pkapp_bind_plate", { delay: 500 });
  fireEvent.press(screen.getByText("确定"));
  fireEvent.press(screen.getByText("确定"));
  await pass(1000);
  expect(toasts(phone)).toEqual(["请输入车牌", "车牌号格式不正确"]);
  expect(sentTo(phone, "pkapp_bind_plate")).toEqual([
    expect.objectContaining({ plate: "京CA12B 34" }),
    { xid: "xid-1001", mobile: phone.host.account.params.telephone, park: 101, oper: 1, plate: "京CA12B3" },
  ]);
  expect(shows("京CA12B3")).toBe(true);

  // The empty message makes the page fall back to its own wording.
  phone.answer("delUserPlate", { code: "500", msg: "", times: 1 });
  await tap("删除", "京CA12B3");
  await pass(100);
  expect([toasts(phone).at(-1), shows("京CA12B3")]).toEqual(["删除失败", true]);
  await tap("删除", "京CA12B3");
  await pass(100);
  expect([plates(phone).includes("京CA12B3"), shows("京CA12B3")]).toEqual([false, false]);
});

test("the city's prefix counts if it is one, and without a plate everything leads to adding one", async () => {
  const phone = open({ keyPage: "MyCarView", scenario: "first-time" });
  await pass(100);
  // The first prefix has three characters and is passed over in spite of its good code. The second
  // is taken.
  for (const [code, data, prefix] of [
    ["200", "京B1", "粤A"],
    ["0", "京B", "京B"],
  ]) {
    phone.answer("getCityPlateNumPrefixByUnitId", { code, data });
    // With no plates, the button for a monthly card leads to adding a plate too.
    await tap("申请月租车");
    await pass(1000);
    expect(shows(prefix)).toBe(true);
    await pressBackKey();
    await pass(1000);
  }
  // The back key has closed the adding page each time and never left for the host.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([]);
});

test("plates that don't arrive aren't told as none", async () => {
  const phone = open({
    keyPage: "MyCarView",
    // The first answer is a refusal: the page offers another try, without a message and without
    // claiming that there are no plates.
    prepare: simulator => simulator.answer("getUserPlateList", { code: "500", times: 1 }),
  });
  await pass(100);
  expect([shows(/请添加车牌/), toasts(phone)]).toEqual([false, []]);
  await tap(/点击屏幕/);
  await pass(100);
  // This time no reply comes while plates are on the screen. They stay, and the failure is told.
  phone.answer("getUserPlateList", { lost: true, times: 1 });
  await pull();
  await pass(30_000);
  expect([shows("粤A66B08"), toasts(phone)]).toEqual([true, ["请求失败"]]);
});

test("a monthly card needs a certified house, and can be applied for once the host has certified one", async () => {
  // Without a house the first tap leads to the host's identification.
  const prepare = ({ host }: Simulator) => host.account.setHousing("none");
  const phone = open({ keyPage: "MyCarView", prepare });
  await pass(100);
  await tap("申请月租车", "粤A66B08");
  await tapOnHost(phone, `我是业主：${housings.owner[0].address}`);
  await tap("申请月租车", "粤A66B08");
  await pass(500);
  // Still one call after two taps: the second found the certified house and opened the
  // application.
  expect(callsOf(phone, "NetworkManager.jumpToHouseIdentification")).toHaveLength(1);
  expect(shows("类型")).toBe(true);
});

test("what the partner has done about a car shows on return", async () => {
  const phone = open({ keyPage: "MyCarView" });
  await pass(100);
  expect(shows("剩余6天")).toBe(true);
  phone.partner("renews a car's monthly card", "粤BD67890");
  // Coming back makes the page fetch its list again, without a pull or an event.
  phone.away(60);
  await pass(100);
  expect(shows("剩余6天")).toBe(false);
});

const chooser = { keyPage: "ApplyCarLineUp" };
const handedOver = (phone: Simulator) => callsOf(phone, "NetworkManager.saveCurrentCarNumber").flat();
/**
 * Gives the place of the checked row, or -1 if none is checked.
 */
const chosen = () => screen.getAllByRole("radio").findIndex(({ props }) => props.accessibilityState?.checked);

test("at the barrier the host gets the default plate, and another one once it is chosen", async () => {
  const phone = open(chooser);
  await pass(100);
  // The default plate has reached the host without a tap.
  expect([chosen(), handedOver(phone)]).toEqual([0, ["粤B12345"]]);
  phone.answer("setUserConfig", { code: "500", msg: "服务繁忙", times: 1 });
  await tap("粤A66B08");
  await pass(100);
  // The refusal is told, but the row stays marked.
  expect([chosen(), toasts(phone)]).toEqual([2, ["服务繁忙"]]);
  await tap("粤A66B08");
  await pass(100);
  expect(Object.values(phone.estate.userSettings)).toEqual(["粤A66B08"]);
  await tap("开启道闸");
  await tap("关闭");
  // The plate was handed over at both taps, including the one whose storing was refused.
  expect(handedOver(phone)).toEqual(["粤B12345", "粤A66B08", "粤A66B08"]);
  expect(callsOf(phone, "NetworkManager.openSwitch")).toEqual([["开启道闸"]]);
  expect(callsOf(phone, "NetworkManager.dismissSwitchVC")).toHaveLength(1);
});

test("whoever chooses a plate before the default one arrives keeps it", async () => {
  const phone = open({
    ...chooser,
    // The plates arrive at once and the default a second later, which leaves time to tap a row in
    // between.
    prepare: simulator => simulator.answer("getUserConfig", { delay: 1000 }),
  });
  await pass(100);
  await tap("粤BD67890");
  await pass(2000);
  // The host was told of the tapped plate alone; the late default was neither marked nor handed
  // over.
  expect([chosen(), handedOver(phone)]).toEqual([1, ["粤BD67890"]]);
});
