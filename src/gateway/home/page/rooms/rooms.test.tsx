/*
 * Plays the gateway's home against the simulator and compares what is on screen with what the
 * simulated gateway holds and what the phone has sent. The tests open their home through openHome,
 * then lay slow, failing or lost answers before the tap that leads to the request. The waits
 * matter as much as the taps, because a delay set against a pass decides which event comes first.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import type { Scenario } from "../../../../../simulator/estate/state";
import { gatewayHouses, housings } from "../../../../../simulator/host/houses";
import type { Simulator } from "../../../../../simulator/Simulator";
import {
  askedSdk,
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../../../test/kit";
import type { NativeRequest } from "../../../../host/NetworkManager";
import { GatewayChange, markChanged } from "../../../../smartHome/gatewayChanges";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";

const [own] = housings.owner;
const { parents } = gatewayHouses;

async function openHome(scenario?: Scenario, prepare?: (simulator: Simulator) => void) {
  const phone = open({ keyPage: "feebismartHome", phone: { os: "android" }, scenario, prepare });
  await pass(3000);
  const gateway = phone.estate.gatewayHomes.gatewayIn(own.rid);
  if (!gateway) throw new Error("The house has no gateway");
  return { phone, gateway };
}

/**
 * The same device can be drawn in its room and among all, so the first match is taken.
 */
const isOn = (name: string) => screen.getAllByLabelText(`${name}的开关`)[0].props.accessibilityState.checked;

test("a device is switched where it stands, and shows what the gateway has confirmed", async () => {
  const { phone, gateway } = await openHome();
  const [light] = gateway.devices;
  // The answer takes 1000 ms, so the second tap comes while the first command is under way. It
  // must not count: the lamp ends on, with a single toast.
  phone.answer("DevovuVazaroz.request 403", { delay: 1000 });
  await tap("客厅主灯的开关");
  await tap("客厅主灯的开关");
  expect(isOn("客厅主灯")).toBe(false);
  await pass(1500);
  expect([isOn("客厅主灯"), light.deviceState, toasts(phone)]).toEqual([true, 1, ["操作成功"]]);

  phone.answer("DevovuVazaroz.request 403", { code: "500", msg: "" });
  await tap("客厅主灯的开关");
  await pass(500);
  // A refused command leaves the switch where the gateway last confirmed it.
  expect([isOn("客厅主灯"), toasts(phone).at(-1)]).toEqual([true, "控制设备失败"]);

  // Only the answer is lost, the command itself arrives: the lamp is off at the gateway, and in
  // the end the row has to show that.
  phone.answer("DevovuVazaroz.request 403", { lost: "answer" });
  await tap("客厅主灯的开关");
  await pass(32_000);
  expect([isOn("客厅主灯"), light.deviceState]).toEqual([false, 0]);
});

test("the rows show what a scene has switched, unless the resident has switched it since", async () => {
  const { phone, gateway } = await openHome();
  const states = () => ["客厅主灯", "客厅灯带", "书房灯"].map(isOn);
  await tap("回家");
  await pass(2000);
  expect(states()).toEqual([true, false, false]);

  const allOff = gateway.devices.map(device => ({ ...device, deviceState: 0 }));
  // The list is asked for about 1000 ms after the scene and takes 2000 ms more, so the press at
  // 1500 ms comes while it is on its way. The list tells 0 for the study lamp, which stays on all
  // the same.
  phone.answer("DevovuVazaroz.request 310", { data: allOff, delay: 2000 });
  await tap("离家");
  await pass(1500);
  await tap("书房灯的开关");
  await pass(3000);
  expect(states()).toEqual([false, false, true]);

  // Nor does a house that loads anew know of it yet.
  phone.answer("DevovuVazaroz.request 310", { data: allOff, delay: 2000 });
  phone.emit("refreshDeviceListener", true);
  await tap("客厅主灯的开关");
  await pass(3000);
  expect(states()).toEqual([true, false, false]);

  // Of two answers the one that was asked for later holds, though it comes first.
  phone.answer("DevovuVazaroz.request 310", { data: allOff, delay: 4000 });
  // The first list is asked for at about 1000 ms and comes at about 5000. The second is asked for
  // at about 2500 and comes soon after, so the late one must not undo it.
  await tap("离家");
  await pass(1500);
  await tap("回家");
  await pass(4000);
  expect(states()).toEqual([true, false, false]);

  // Nor does the older one make a press of what it tells.
  phone.answer("DevovuVazaroz.request 310", { data: allOff, delay: 4000 });
  // Now the older list comes first, at about 5000 ms, after the newer one was asked for at about
  // 4000. If the change it makes passed for a press, the newer list at about 10 000 ms couldn't
  // light the lamp again.
  phone.answer("DevovuVazaroz.request 310", { delay: 6000 });
  await tap("离家");
  await pass(3000);
  await tap("回家");
  await pass(10_000);
  expect(states()).toEqual([true, false, false]);
});

// The second column tells how many of two presses come before the list is asked for. With 1 the
// lamp is lit at that moment, with 0 it is still off; both ways it ends off, though the list tells
// 1.
test.each([
  ["before a list is asked for, and back after that,", 1],
  ["and back while a list is on its way", 0],
])("a device that is switched %s stays as it was switched last", async (_, presses) => {
  const { phone, gateway } = await openHome();
  const switchLight = () => tapSlowly("客厅主灯的开关");
  for (let press = 0; press < presses; press++) await switchLight();
  const isLit = isOn("客厅主灯");
  const data = gateway.devices.map(device => ({ ...device, deviceState: 1 }));
  phone.answer("DevovuVazaroz.request 310", { data, delay: 8000 });
  phone.emit("refreshDeviceListener", true);
  await pass(100);
  for (let press = presses; press < 2; press++) await switchLight();
  await pass(8000);
  expect([isLit, isOn("客厅主灯"), gateway.devices[0].deviceState]).toEqual([presses === 1, false, 0]);
});

test("a slow press acts on the house in which it was made", async () => {
  const { phone, gateway } = await openHome();
  const [light] = gateway.devices;
  // The house is changed within these 5000 ms. The command still has to reach the first house's
  // lamp, while the parents' gateway is the one connected in the end.
  phone.answer("DevovuVazaroz.request 403", { delay: 5000 });
  await tap("客厅主灯的开关");
  await tap(`${own.building_name}${own.room_name}，切换房屋`);
  await tap(parents.building_name + parents.room_name);
  await pass(8000);
  expect(phone.estate.gatewayHomes.connected).toBe(phone.estate.gatewayHomes.gatewayIn(parents.rid));
  expect(light.deviceState).toBe(1);
});

// Each row names a request code and the labels to tap until that request is sent.
test.each<[code: string, path: string[]]>([
  ["401", ["设置", "设备管理", "编辑书房灯"]],
  ["402", ["设置", "设备管理", "编辑书房灯", "删除设备", "确定"]],
  ["404", ["打开客厅窗帘"]],
  ["404", ["床头彩灯，查看"]],
  ["313", ["设置", "设备管理", "编辑玄关面板键1", "选择场景", "看电影"]],
])("under %s a device goes back to its gateway as that has told of it", async (code, path) => {
  const { phone } = await openHome(undefined, ({ estate }) => {
    // A null has to come back as null, neither dropped nor replaced by a default.
    for (const device of estate.gatewayHomes.own.gateway.devices) Object.assign(device, { snid: null });
  });
  await tapSlowly(...path);
  if (code === "401") {
    await type("设备名称", "台灯");
    fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
  }
  // Some requests carry the record under device, others carry its fields directly.
  const [{ device, ...fields }] = askedSdk(phone, "DevovuVazaroz", code);
  expect(device ?? fields).toHaveProperty("snid", null);
});

test("the host's page gets a door bell as the host has told of it", async () => {
  const { phone } = await openHome(undefined, ({ estate }) => {
    for (const bell of estate.gatewayHomes.own.register.devices) Object.assign(bell, { pwd: null });
  });
  await tap("打开单元门铃");
  expect(callsOf(phone, "DoorBellManager.jumpToDoorBellNative")).toEqual([
    [expect.objectContaining({ deviceNo: "80012340", pwd: null })],
  ]);
});

test("a sensor that tells no reading any more shows none", async () => {
  const { gateway } = await openHome();
  screen.getByText("室内   24℃/47%");
  runInAction(() => {
    // The field is taken away, not emptied. Known records are merged with those that arrive, so an
    // old reading would live on unless fields that are no longer told are deleted.
    for (const device of gateway.devices) delete device.Sensordata;
  });
  await pass(62_000);
  screen.getByText("室内   --℃-/--");
});

test.each(["feibit/checkgateway", "DevovuVazaroz.request 310"])(
  "a device that is moved while the house loads anew (%s) stands in its new room",
  async slow => {
    const { phone } = await openHome();
    await tapSlowly("设置", "设备管理", "编辑书房灯", "所属房间", "主卧");
    // The chosen request is still unanswered when the move is confirmed, so the room must not
    // settle for what it knew before.
    phone.answer(slow, { delay: 6000 });
    phone.away(1);
    await pass(1000);
    await tapSlowly("确定");
    for (const _ of [1, 2, 3]) await pressBackKey();
    await pass(10_000);
    await tap("主卧");
    screen.getByText("书房灯");
  },
);

test("one of 200 devices in 15 rooms changes, and one row is drawn", async () => {
  const { phone } = await openHome("large");
  const asked = callsOf(phone, "NetworkManager.request").map(
    ([request]) => (request as NativeRequest).parameters,
  );
  // The gateway's list and the host's have come, and each room was asked for once.
  expect(asked.filter(({ roomId }) => roomId !== undefined)).toHaveLength(15);
  // deviceFace calls this once per draw of a device that is neither a camera nor server-only, so
  // the calls count drawn rows.
  const drawn = jest.spyOn(FeebiUtils, "getDeviceClickTypeImg");
  await tap("房间9");
  // Turning to the room may draw rows of its own, which don't count here.
  drawn.mockClear();
  const [first] = screen.getAllByRole("switch");
  const name = first.props.accessibilityLabel;
  await tap(name);
  await pass(500);
  expect(isOn(name.replace("的开关", ""))).toBe(true);
  // Once in its room, and once among all.
  expect(drawn).toHaveBeenCalledTimes(2);
});

test("a room that can't be asked for says so, and an emptied one is empty", async () => {
  const { phone, gateway } = await openHome();
  phone.answer("feibit/devices", { code: "500", times: 99 });
  const reload = async () => {
    await tap("设置");
    await pass(1000);
    markChanged(GatewayChange.devices);
    await pressBackKey();
    await pass(3000);
  };
  await tap("客厅");
  await reload();
  screen.getByText("设备加载失败，点击重试");
  // The rows from before stay beneath the failure.
  screen.getByText("客厅主灯");
  runInAction(() => {
    gateway.devices = [];
    phone.estate.cameras.cameras = [];
    phone.estate.gatewayHomes.register(own.rid).devices = [];
  });
  // The room's own question still fails, but a loaded house without devices needs no answer to it:
  // the room counts as empty, not as failed.
  await reload();
  expect(screen.queryByText("客厅主灯")).toBeNull();
  screen.getByText("机智的“小设备们”等着加入哦");
});

test("turning to another house asks nothing more about the rooms of the last one", async () => {
  const { phone } = await openHome();
  const asked = sentTo(phone, "feibit/devices").length;
  // Without questions about the first house's rooms, the comparison below would prove little.
  expect(asked).toBeGreaterThan(1);
  await tap("3栋1201，切换房屋");
  await tap("5栋602");
  await pass(3000);
  const houses = sentTo(phone, "feibit/devices").map(({ roomCode }) => roomCode);
  // Only what was sent after the change is compared. An empty rest would fail as well, so the new
  // house must have asked.
  expect(new Set(houses.slice(asked))).toEqual(new Set([parents.rid]));
});
