/*
 * Plays the adding of a door bell and the setting of its volume on simulated phones. Adding has
 * two steps, an order to the bell that gives it a new password and the registration by
 * `feibit/device/add`. Several tests break the second step, since a bell whose password isn't
 * recorded can't be used. The volume tests check both what the screen shows and what the simulated
 * bell has received.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { ROOM } from "../../../../../simulator/estate/home/people";
import {
  alertText,
  askedSdk,
  callsOf,
  open,
  pass,
  pressBackKey,
  tap,
  toasts,
  type,
} from "../../../../../test/kit";
import { takeChanges } from "../../../../smartHome/gatewayChanges";

type Os = "android" | "ios";
const BELL = "80012345";

async function openSearch(os: Os = "android") {
  const phone = open({ route: "FeebiDoorBellDeviceList", phone: { os } });
  await pass(1000);
  // Discards the changes noted so far, so that a test sees only its own.
  takeChanges();
  const { doorBells } = phone.host;
  // A function, as the register has to be read anew after each step.
  const registered = () =>
    phone.estate.gatewayHomes.register(ROOM).devices.find(({ deviceNo }) => deviceNo === BELL);
  return { phone, doorBells, registered };
}

/**
 * Presses without letting time pass, so two calls in a row act like a quick double press.
 */
const add = () => fireEvent.press(screen.getAllByText("添加")[0]);

test.each<Os>(["android", "ios"])("on %s a bell is added, named and made louder", async os => {
  const { phone, doorBells, registered } = await openSearch(os);
  phone.answer("feibit/device/add", { delay: 3000 });
  add();
  add();
  await pass(2000);
  // Only the server's record keeps the password.
  expect([phone.host.loading, screen.queryByText("成功添加1个设备")]).toEqual(["blocking", null]);
  await pass(3000);
  screen.getByText("成功添加1个设备");
  // Two presses have led to one order 104 and one noted change. The server has the name that the
  // bell came with, not the one on the finish screen.
  expect([
    askedSdk(phone, "DoorBellManager", "104").length,
    [...takeChanges()],
    registered()?.deviceName,
  ]).toEqual([1, [1], "可视门铃"]);

  await tap("前往修改设备信息");
  await pass(1000);
  // Step 5 of 9: 5 / 9 * 100 is 55.5, rounded down.
  screen.getByText("55%");
  await type("设备名称", "大门门铃");
  fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
  const slider = screen.getByRole("adjustable", { name: "门铃喇叭音量" });
  // Only the number of rounds matters: four increments lead from step 5 to 9.
  for (const _ of [6, 7, 8, 9])
    fireEvent(slider, "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  await pass(1000);
  screen.getByText("100%");
  expect([doorBells.volumes[BELL], registered()?.deviceName]).toEqual([9, "大门门铃"]);
  await tap("返回");
  await pass(1000);
  screen.getByText("大门门铃");
  // The bell's password must not get into the log.
  expect(JSON.stringify(callsOf(phone, "NetworkManager.logMsg"))).not.toContain(doorBells.passwords[BELL]);
  await tap("完成");
  await pass(1000);
  expect(screen.getAllByText("添加").length).toBeGreaterThan(0);
});

test.each([
  [320, 13],
  [375, 16],
])("on a phone %i points wide a new bell's name has %i points", async (width, fontSize) => {
  open({ route: "FeebiDoorBellAddSuccess", phone: { width }, params: { device: { deviceNo: BELL } } });
  await pass(1000);
  for (const text of ["智能可视门铃", "前往修改设备信息"])
    expect(screen.getByText(text)).toHaveStyle({ fontSize });
});

test("a bell that the server doesn't register isn't claimed, and can be added again", async () => {
  const { phone, doorBells, registered } = await openSearch();
  // Refuses once only, so that the second adding gets through.
  phone.answer("feibit/device/add", { code: "500", times: 1 });
  add();
  await pass(1000);
  screen.getByText("建议门铃重置初始化后重新添加");
  expect([...takeChanges()]).toEqual([]);
  await tap("知道了");
  phone.answer("feibit/device/add", { delay: 3000 });
  add();
  await pass(1000);
  // The resident leaves, and the bell has its new password already.
  await pressBackKey();
  // Goes past the 3 seconds of the delayed answer: the registration has to finish although the
  // screen has closed.
  await pass(4000);
  expect([registered()?.deviceNo, Object.keys(doorBells.passwords)]).toEqual([BELL, [BELL]]);
  expect([...takeChanges()]).toEqual([1]);
});

test("a bell keeps its password when its registration is lost, and needs no reset", async () => {
  const { phone, doorBells, registered } = await openSearch();
  phone.answer("feibit/device/add", { lost: true, times: 1 });
  add();
  // Long enough for the lost request to be given up. A lost answer leaves open whether the server
  // has the bell, hence a text other than that of a refusal.
  await pass(61_000);
  screen.getByText("门铃可能已添加，无需重置，请稍后再次添加");
  await tap("知道了");
  // Kept for the comparison below: the second adding must leave the bell with the same password.
  const { [BELL]: password } = doorBells.passwords;
  add();
  await pass(1000);
  screen.getByText("成功添加1个设备");
  expect([registered()?.deviceNo, doorBells.passwords[BELL]]).toEqual([BELL, password]);
});

// A refusal is certain and advises a reset; a lost answer makes the reset depend on the bell
// missing from the list.
test.each([
  [{ code: "500" }, "添加失败\n建议门铃重置初始化后重新添加"],
  [{ lost: true }, "网络异常\n若设备列表中没有门铃，建议门铃重置初始化后重新添加"],
])("whoever has left reads that a bell wasn't registered, too: %j", async (answer, text) => {
  const { phone } = await openSearch();
  phone.answer("feibit/device/add", { ...answer, delay: 3000 });
  add();
  await pass(1000);
  // Leaves before the answer is due, so `refusal` finds the page closed and uses a system alert.
  await pressBackKey();
  await pass(61_000);
  expect(alertText()).toBe(text);
});

test("the volume chosen last is the one that a bell gets, however slow the order before", async () => {
  const device = { deviceNo: BELL, deviceName: "门铃", deviceType: 999, srcType: 3 };
  const phone = open({ route: "FeebiModifyDeviceInfo", params: { device } });
  await pass(1000);
  phone.answer("DoorBellManager.request 107", { delay: 3000 });
  const slider = screen.getByRole("adjustable", { name: "门铃喇叭音量" });
  // From step 5 to 4, 5 and 6, while the first order is still on its way.
  for (const actionName of ["decrement", "increment", "increment"]) {
    fireEvent(slider, "accessibilityAction", { nativeEvent: { actionName } });
    await pass(100);
  }
  await pass(5000);
  // Step 6 of 9 is 66.6 per cent, rounded down.
  screen.getByText("66%");
  expect(phone.host.doorBells.volumes).toEqual({ [BELL]: 6 });
});

test("a search that fails doesn't read like one that found nothing", async () => {
  const { phone, doorBells } = await openSearch("ios");
  const refresh = async (change: object) => {
    runInAction(() => Object.assign(doorBells, change));
    await tap("刷新");
    await pass(1000);
  };
  await refresh({ found: "none" });
  screen.getByText("未找到可添加门铃");
  await refresh({ answers: "failing" });
  screen.getByText("门铃搜索失败，请刷新重试");
  phone.view.unmount();

  // An iPhone shows no countdown, which would end by itself.
  const silent = open({
    route: "FeebiDoorBellDeviceList",
    phone: { os: "ios" },
    prepare: ({ host }) => runInAction(() => (host.doorBells.answers = "missing")),
  });
  await pass(61_000);
  screen.getByText("门铃搜索失败，请刷新重试");
  expect(silent.host.loading).toBe("none");
});

test.each<Os>(["android", "ios"])("on %s the volume of a bell out of reach isn't changed", async os => {
  // An Android phone judges by `nNetState`, an iPhone asks the bell, so the test sets both this
  // and `online`.
  const device = { deviceNo: BELL, deviceName: "门铃", deviceType: 999, srcType: 3, nNetState: -1 };
  const phone = open({
    route: "FeebiModifyDeviceInfo",
    params: { device },
    phone: { os },
    prepare: ({ host }) => runInAction(() => (host.doorBells.online = false)),
  });
  await pass(1000);
  screen.getByText("获取失败，点击重试");
  const slider = screen.getByRole("adjustable", { name: "门铃喇叭音量" });
  fireEvent(slider, "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  await pass(1000);
  // The empty record shows that no order has reached the bell.
  expect([toasts(phone), phone.host.doorBells.volumes]).toEqual([["门铃已离线，修改失败"], {}]);
  // The slider keeps the chosen step 1 of 9 after the refusal: 11.1, rounded down.
  screen.getByText("11%");
});
