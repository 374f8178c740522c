/*
 * Runs a HomeStart with its stores and HouseLoad against a simulated phone, and checks which house
 * ends up on screen. start() builds that home, lets its first question be answered and hands out
 * the phone, the home and the stores. The tests then arrange late, failed or lost answers with
 * phone.answer, call the home without awaiting it, and let time go by with pass before they look.
 * The order matters: an older answer may come after the resident has chosen another house or
 * logged out.
 */
import { gatewayHouses, housings } from "../../../../../simulator/host/houses";
import { callsOf, pass, simulate } from "../../../../../test/kit";
import { FB } from "../../../../smartHome/FB";
import { HomeStores } from "../stores/HomeStores";
import { HomeStart } from "./HomeStart";
import { HouseLoad } from "./HouseLoad";

const [own] = housings.owner;
const { parents, second } = gatewayHouses;

/**
 * shown is a function because the house changes during a test; a value taken here would stay that
 * of the start.
 */
async function start(lastHouse = "", pushLaunch?: ConstructorParameters<typeof HomeStart>[2]) {
  const phone = simulate();
  phone.estate.gatewayHomes.lastHouse = lastHouse;
  const stores = new HomeStores();
  const failed = jest.fn();
  const home = new HomeStart(stores, new HouseLoad(stores, () => {}, failed), pushLaunch);
  home.getInitInfo();
  await pass(2000);
  return { phone, home, failed, ...stores, shown: () => stores.houseVm.houseBean.house?.rid };
}

const asked = (phone: Awaited<ReturnType<typeof start>>["phone"]) =>
  callsOf(phone, "DevovuVazaroz.getInitInfo").length;

// The three ways through initHouseData: an empty id takes the first house of the list, a known one
// its own house, and an id that matches none falls back to the last of the list.
it.each([
  ["none: the first", "", own.rid],
  ["one of the resident's", parents.rid, parents.rid],
  ["one that is gone: the last", "room-9-9", second.rid],
])("begins with the house chosen last, %s", async (_, lastHouse, rid) => {
  const { shown } = await start(lastHouse);
  expect([shown(), FB().roomCode]).toEqual([rid, rid]);
});

it("begins with the house of the alarm that has opened it", async () => {
  const account = simulate().estate.gatewayHomes.gatewayIn(parents.rid)?.account ?? "";
  const alarm = { From: account, content: "燃气报警", uuid: 1 };
  const { shown, home, houseVm, phone, failed } = await start(own.rid, alarm);
  expect([shown(), houseVm.houseBean.alarmMessage]).toEqual([parents.rid, "燃气报警"]);
  expect(phone.estate.gatewayHomes.lastHouse).toBe(parents.rid);
  // A house that can't be asked again is no safer for it.
  phone.answer("feibit/checkgateway", { code: "500" });
  home.reload();
  await pass(2000);
  expect([failed.mock.calls.length, houseVm.houseBean.alarmMessage]).toEqual([0, "燃气报警"]);

  // It has been seen: the resident's own house stays, also when they load it anew.
  home.onSelectResult(own);
  // refresh() returns without asking while isGatewayRested() is false, so without this pause the
  // check below would hold even if the alarm still led the home away.
  await pass(10_000);
  home.refresh();
  await pass(2000);
  expect([shown(), houseVm.houseBean.alarmMessage]).toEqual([own.rid, undefined]);
});

it("loads again when pulled down, but spares a gateway that has just listed its devices", async () => {
  const { home, phone, houseVm } = await start();
  home.refresh();
  expect([houseVm.isRefresh, asked(phone)]).toEqual([false, 1]);
  await pass(8000);
  home.refresh();
  home.refresh();
  // Only the first of the two pulls gets through: it sets isRefresh, which turns the second away,
  // so the count goes from 1 to 2.
  expect([houseVm.isRefresh, asked(phone)]).toEqual([true, 2]);
  await pass(2000);
  expect(houseVm.isRefresh).toBe(false);
});

it("stays with the house that the resident has chosen, whatever else was on its way", async () => {
  const { home, phone, shown, initVm } = await start(own.rid);
  await pass(8000);
  const account = phone.estate.gatewayHomes.gatewayIn(own.rid)?.account ?? "";
  const { houseList } = initVm.iBean;
  // The late answer still names own as the house chosen last. getInitInfo() prefers the house on
  // screen to chooseFeebiHouseId, so parents stays.
  const info = { loginState: true, smartPermission: true, xid: "x1", houseList, chooseFeebiHouseId: own.rid };
  phone.answer("DevovuVazaroz.getInitInfo", { result: JSON.stringify(info), delay: 2000, times: 1 });
  phone.answer("feibit/gateways", { delay: 2000, times: 1 });
  home.refresh();
  home.filtrateAlarmHouse({ From: account, content: "燃气报警", uuid: 1 });
  home.onSelectResult(parents);
  await pass(6000);
  expect([shown(), FB().roomCode]).toEqual([parents.rid, parents.rid]);
});

it("finds the house of an alarm with the next try, and also while another one loads anew", async () => {
  const { home, phone, shown, houseVm, failed } = await start(own.rid);
  const account = phone.estate.gatewayHomes.gatewayIn(parents.rid)?.account ?? "";
  const alarm = { From: account, content: "燃气报警", uuid: 1 };
  phone.answer("feibit/gateways", { code: "500" });
  home.filtrateAlarmHouse(alarm);
  await pass(1000);
  expect([shown(), failed.mock.calls.length]).toEqual([own.rid, 1]);
  await pass(8000);
  // The failed look has kept the alarm as launchAlarm, so getInitInfo() looks for its house again
  // instead of loading the one on screen.
  home.refresh();
  await pass(3000);
  expect([shown(), houseVm.houseBean.alarmMessage]).toEqual([parents.rid, "燃气报警"]);
  home.onSelectResult(own);
  phone.answer("feibit/gateways", { delay: 1000 });
  home.filtrateAlarmHouse(alarm);
  // Unlike onSelectResult(), reload() doesn't outdate the look, so the alarm's house still takes
  // over when the answer comes a second later.
  home.reload();
  await pass(5000);
  expect([shown(), houseVm.houseBean.alarmMessage]).toEqual([parents.rid, "燃气报警"]);
});

// In both cases the older look is answered after two seconds, and the newer one brings no house.
// filtrateAlarmHouse() tells counts() whether a house of the resident's was found, so an empty
// newer answer doesn't shut out the older one.
it.each([
  ["a look for one of a house that was left is answered first", { data: [] }],
  ["a look for a newer one is lost", { lost: true }],
])("finds the house of an alarm, though %s", async (_, answer) => {
  const { home, phone, shown, houseVm } = await start(own.rid);
  const account = phone.estate.gatewayHomes.gatewayIn(parents.rid)?.account ?? "";
  phone.answer("feibit/gateways", { delay: 2000 });
  phone.answer("feibit/gateways", answer);
  home.filtrateAlarmHouse({ From: account, content: "燃气报警", uuid: 1 });
  home.filtrateAlarmHouse({ From: "rz1", content: "烟雾报警", uuid: 1 });
  await pass(5000);
  expect([shown(), houseVm.houseBean.alarmMessage]).toEqual([parents.rid, "燃气报警"]);
});

it("finds the house of an alarm that the resident has got since the home was opened", async () => {
  const { home, phone, shown, initVm } = await start(own.rid);
  const account = phone.estate.gatewayHomes.gatewayIn(parents.rid)?.account ?? "";
  // The list now lacks parents, although the gateways' answer will name it. filtrateAlarmHouse()
  // then asks the host once more, and the fresh list has the house.
  initVm.setHouseList([own]);
  home.filtrateAlarmHouse({ From: account, content: "燃气报警", uuid: 1 });
  await pass(3000);
  expect(shown()).toBe(parents.rid);
});

it("asks twice for an account without an id, and then says that it failed", async () => {
  const { home, phone, houseVm, failed } = await start();
  await pass(8000);
  const info = { loginState: true, smartPermission: true, isFirstOpen: false, houseList: [own], xid: "" };
  phone.answer("DevovuVazaroz.getInitInfo", { result: JSON.stringify(info), times: 9 });
  home.refresh();
  await pass(5000);
  // Three questions: one by start(), one by refresh() and its single repeat for the empty xid. The
  // answer is there nine times, so a further repeat would show in the count.
  expect([asked(phone), houseVm.isRefresh, failed.mock.calls.length]).toEqual([3, false, 1]);
});

it("takes the older of the host's answers where the newer is lost, but none from before a login", async () => {
  const { home, phone, shown } = await start();
  await pass(8000);
  const askTwice = async (...steps: (() => void)[]) => {
    phone.answer("DevovuVazaroz.getInitInfo", { delay: 2000 });
    phone.answer("DevovuVazaroz.getInitInfo", { lost: true });
    for (const step of steps) step();
    await pass(5000);
  };
  await askTwice(
    () => home.refresh(),
    () => home.followLogin(true),
  );
  // followLogin() has called forgetQuestion() between the two questions, so the older answer is
  // dropped although the newer one is lost.
  expect(shown()).toBeUndefined();
  // With no house on screen each reload() asks the host again, and nothing outdates the first
  // question in between.
  await askTwice(
    () => home.reload(),
    () => home.reload(),
  );
  expect(shown()).toBe(own.rid);
});

it("forgets everything of a resident who logs out, also what is on its way", async () => {
  const { home, phone, houseVm, initVm, deviceVm } = await start();
  await pass(8000);
  phone.answer("DevovuVazaroz.getInitInfo", { delay: 1000 });
  home.refresh();
  home.followLogin(false);
  await pass(5000);
  const { loginState, houseList } = initVm.iBean;
  const { roomCode } = FB();
  expect([loginState, houseList, houseVm.houseBean.house, deviceVm.devices, roomCode]).toEqual([
    false,
    [],
    undefined,
    [],
    undefined,
  ]);
  // followLogin() asks the host only when initCompelete is set, so this login relies on the start
  // having finished before the logout.
  home.followLogin(true);
  await pass(2000);
  expect(houseVm.houseBean.house?.rid).toBe(own.rid);
});

it("follows the resident's houses", async () => {
  const { home, phone, shown, houseVm, failed } = await start(parents.rid);
  home.refreshHouse("no JSON");
  home.refreshHouse(JSON.stringify([own, { ...parents, room_name: "603" }]));
  await pass(1000);
  expect([shown(), houseVm.houseBean.house?.room_name]).toEqual([parents.rid, "603"]);
  home.refreshHouse(JSON.stringify([own]));
  await pass(1000);
  expect(shown()).toBe(own.rid);

  // After a login the host may tell them before it tells who the resident is.
  phone.answer("DevovuVazaroz.getInitInfo", { delay: 1000 });
  home.followLogin(true);
  home.refreshHouse(JSON.stringify([own]));
  await pass(3000);
  // refreshHouse() showed own without remembering it, so the host still names parents as the house
  // chosen last, and the list told early doesn't override that.
  expect([shown(), failed.mock.calls.length]).toEqual([parents.rid, 0]);
});
