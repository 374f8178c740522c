/*
 * Plays the gateway screens against a simulated phone and alarm system. The tests press what a
 * resident would press, let time pass, and compare what is shown with what the simulator holds and
 * which requests were sent. Answers can be delayed or replaced for a single request, which sets up
 * the races between leaving, reloading and changing.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { AlarmGateway } from "../../../simulator/areas/security/AlarmGateway";
import { alarmRooms } from "../../../simulator/areas/security/alarmRooms";
import type { Simulator } from "../../../simulator/Simulator";
import {
  alertText,
  askedSdk,
  open,
  pass,
  pressBackKey,
  pull,
  reachEnd,
  shows,
  tap,
  tapSlowly,
  type,
} from "../../../test/kit";
import { SHRequestCode } from "../SHRequestCode";

/**
 * The first room has gateways; the third has none and serves for adding the first one. The second
 * is skipped.
 */
const [home, , free] = alarmRooms("lived-in").map(({ room }) => room);

/** The alarm system of a room. */
async function openRoom(room = home, prepare?: (phone: Simulator) => void) {
  const phone = open({
    keyPage: "alarmWarning",
    params: { roomList: JSON.stringify([room]) },
    phone: { os: "android" },
    prepare,
  });
  await pass(1000);
  return phone;
}

/**
 * Goes in by the gateway's name, so it fits only a room that shows this name.
 */
async function openGateways(prepare?: (phone: Simulator) => void, room = home) {
  const phone = await openRoom(room, prepare);
  await tap("客厅网关");
  await pass(500);
  return phone;
}

/**
 * Reads the fields' values in the order of the rows, so text that is still being typed counts as
 * well.
 */
const names = () => screen.getAllByLabelText("网关名称").map(({ props }) => props.value);
const requests = (phone: Simulator, code: SHRequestCode) => askedSdk(phone, "SmartHomeManager", code);

/** Gives the first gateway a name. */
async function rename(name: string): Promise<void> {
  fireEvent.press(screen.getAllByText("修改名称")[0]);
  // Looked up after the press, which gives the field a new key and so replaces it.
  const [field] = screen.getAllByLabelText("网关名称");
  fireEvent.changeText(field, name);
  fireEvent(field, "submitEditing");
  await pass(1000);
}

test("a gateway gets a name that it accepts, and otherwise keeps its old one", async () => {
  const phone = await openGateways();
  // Trimmed, this is the name it already has, so nothing is sent.
  await rename(" 客厅网关 ");
  // A no-break space is trimmed as well, which leaves an empty name.
  await rename(" \u00a0 ");
  expect(alertText()).toContain("网关名称不能为空");
  await tap("确认");
  expect(requests(phone, SHRequestCode.CHANGE_GATEWAY_NAME)).toEqual([]);

  // The host can fail outright or answer with a bad status; both must bring the alert and the old
  // name back.
  for (const order of [{ error: { status: "TIMEOUT" } }, { result: { status: "FAIL" } }]) {
    phone.answer("SmartHomeManager.request 3", { ...order, times: 1 });
    await rename("2026");
    expect([alertText(), names()[0]]).toEqual([expect.stringContaining("操作失败"), "客厅网关"]);
    await tap("确认");
  }
  await rename(" 2026 ");
  expect([names()[0], phone.estate.alarmSdk.gateways[0].name]).toEqual(["2026", "2026"]);

  // The room shows it, also when it took longer than the resident stayed.
  phone.answer("SmartHomeManager.request 3", { delay: 3000, times: 1 });
  // The answer takes 3000 ms and rename passes only 1000, so the change ends after the list was
  // left. The room must then load a second time.
  await rename("大厅网关");
  await pressBackKey();
  await pass(4000);
  expect(shows("大厅网关")).toBe(true);
});

test("a gateway without a name gets one", async () => {
  const phone = await openRoom(home, ({ estate }) => {
    Object.assign(estate.alarmSdk.gateways[0], { name: null });
  });
  // The nameless gateway can't be found by its name, so the way in is its state.
  await tapSlowly("在线 >");
  await rename("");
  expect(alertText()).toContain("网关名称不能为空");
  await tap("确认");
  await rename("大厅网关");
  expect([names()[0], phone.estate.alarmSdk.gateways[0].name]).toEqual(["大厅网关", "大厅网关"]);
});

test("gateways that somebody else has renamed or deleted read so", async () => {
  const phone = await openGateways();
  phone.partner("renames an alarm gateway");
  phone.partner("deletes an alarm gateway", "书房网关");
  // Coming back to the phone makes the list look again, without a pull.
  phone.away(60);
  await pass(500);
  expect(names()).toEqual(["新客厅网关"]);
  // The list still shows this gateway when it is left; the room learns of the deletion because
  // leaving always has it load anew.
  phone.partner("deletes an alarm gateway");
  await pressBackKey();
  await pass(1000);
  expect([shows("布防中"), shows("添加网关")]).toEqual([false, true]);
});

test("the current gateway stands first; the last one that is deleted closes the list", async () => {
  const phone = await openGateways();
  // The records in their old order, for an answer that is out of date once another gateway has
  // been chosen.
  const before = phone.estate.alarmSdk.gateways.map(({ record }) => record);
  phone.answer("SmartHomeManager.request 5", {
    result: { status: "OK", result: before },
    delay: 1000,
    times: 1,
  });
  await pull();
  const spot = { pageX: 100, pageY: 420 };
  await tap("设为当前", undefined, spot);
  await pass(200);
  expect(names()).toEqual(["书房网关", "客厅网关"]);
  // The rows have changed places, so the button that is left belongs to the other gateway. A
  // second press at the same spot must not change the order back.
  await tap("设为当前", undefined, spot);
  // Long enough for the delayed old list to arrive; it must not undo the choice.
  await pass(2000);
  expect([names(), screen.getAllByLabelText("当前网关").length]).toEqual([["书房网关", "客厅网关"], 1]);
  for (const left of [["客厅网关"], []]) {
    fireEvent.press(screen.getAllByText("删除设备")[0]);
    await tap("确认");
    await pass(1000);
    expect(phone.estate.alarmSdk.rooms[0].gateways.map(({ name }) => name)).toEqual(left);
    // No mark in either round: a single gateway needs none, and after the last there is no row.
    expect(screen.queryByLabelText("当前网关")).toBeNull();
  }
  await pass(1000);
  expect([shows("网关信息"), shows("添加网关")]).toEqual([false, true]);
});

test("a tenant deletes none; more gateways follow at the list's end once a page was full", async () => {
  const phone = await openGateways(
    ({ estate }) => {
      // Adds numbers 3 to 7 to the room's two gateways, which makes seven: a full page of five and
      // a rest of two.
      const [{ gateways }] = estate.alarmSdk.rooms;
      for (let number = 3; number < 8; number += 1)
        gateways.push(new AlarmGateway(`ith-400${number}`, `网关${number}`));
    },
    { ...home, type: 3 },
  );
  // The room's type is 3 here, not the owner's 2, so no row offers deletion.
  expect([names().length, shows("删除设备")]).toEqual([5, false]);
  await reachEnd();
  await pass(500);
  expect(names()).toEqual(["客厅网关", "书房网关", "网关3", "网关4", "网关5", "网关6", "网关7"]);
  expect(requests(phone, SHRequestCode.GET_GATEWAY_LIST)).toEqual([
    { page: 1, size: "5" },
    { page: "2", size: "5" },
  ]);
});

/** From the list to the form, with the password typed. */
async function openBinding(phone: Simulator, password = "12345678"): Promise<void> {
  await tap("添加");
  await tap("添加网关");
  await pass(500);
  await type("WIFI密码", password);
  // The simulator counts the gateways of all rooms; two of these three are in the first room. None
  // has been added yet.
  expect(phone.estate.alarmSdk.gateways).toHaveLength(3);
}

test("without a Wi-Fi no gateway can be added; with one it joins the room", async () => {
  const phone = await openRoom(free, ({ host }) => host.handset.setWifi(""));
  await tap("添加网关");
  await pass(500);
  expect(shows('提示：手机必须关联至WiFi后"添加网关"按钮才生效')).toBe(true);
  // The hint is still on the screen, but the button asks for the Wi-Fi anew when pressed.
  phone.host.handset.setWifi("JinXiu-1201");
  await tap("添加网关");
  await pass(500);
  await type("WIFI密码", "12345678");
  await tap("提交");
  await pass(6000);
  await pass(1000);
  expect([shows("报警网关"), shows("暂无设备，请添加")]).toEqual([true, true]);
  // The one cancel comes from the screen's closing, not from a failure.
  expect(requests(phone, SHRequestCode.CANCEL_BIND)).toHaveLength(1);
});

test("a gateway gets a minute to join, and counts also when it comes later", async () => {
  const phone = await openGateways(({ estate }) => {
    estate.alarmSdk.binding = "tooLate";
  });
  await openBinding(phone);
  await tap("提交");
  await pass(30_000 - 20);
  expect(screen.getByLabelText("连接进度").props.accessibilityValue.now).toBe(30);
  // Now one tick short of the full minute, so neither the failure nor a cancel may be there.
  await pass(29_500);
  expect([shows("连接失败"), requests(phone, SHRequestCode.CANCEL_BIND).length]).toEqual([false, 0]);
  await pass(500);
  expect([shows("连接失败"), requests(phone, SHRequestCode.CANCEL_BIND).length]).toEqual([true, 1]);
  // The gateway joins in spite of the cancel: the failure closes by itself and the list shows the
  // newcomer.
  await pass(6000);
  expect([shows("连接失败"), shows("添加"), names()]).toEqual([
    false,
    true,
    ["客厅网关", "书房网关", "报警网关"],
  ]);
});

test("a gateway that joins after the resident has left is known at once", async () => {
  const phone = await openGateways(({ estate }) => {
    estate.alarmSdk.binding = "stubborn";
  });
  await openBinding(phone);
  await tap("提交");
  // By way of the form, the hints and the list.
  for (let screens = 0; screens < 4; screens += 1) await pressBackKey();
  // The binding ends while the resident is back in the room, with the screens that began it
  // closed.
  await pass(16_000);
  await tap("客厅网关");
  await pass(500);
  expect(names()).toEqual(["客厅网关", "书房网关", "报警网关"]);
});

test("an attempt that was given up says nothing about the next one", async () => {
  const phone = await openGateways();
  await openBinding(phone, "wrong");
  await tap("提交");
  // Back from the wait gives the form with the password as it was typed.
  await pressBackKey();
  expect([shows("正在连接无线网络"), screen.getByLabelText("WIFI密码").props.value]).toEqual([
    false,
    "wrong",
  ]);
  await type("WIFI密码", "12345678");
  await tap("提交");
  // By now the first attempt has ended with its error.
  await pass(3000);
  // The first attempt's error must not turn the second one's wait into a failure.
  expect(shows("正在连接无线网络")).toBe(true);
  phone.estate.alarmSdk.binding = "failing";
  await pressBackKey();
  await tap("提交");
  await pass(3500);
  expect(shows("连接失败")).toBe(true);
  phone.estate.alarmSdk.binding = "joins";
  // Retries straight from the failure, with the name and password that are still in the state.
  await tap("重试");
  await pass(7000);
  expect(names()).toEqual(["客厅网关", "书房网关", "报警网关"]);
});
