import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, open, pass, pressBackKey, show, tap, tapSlowly, toasts } from "../../../../../test/kit";
import type { Navigation } from "../../../../common/Navigation";
import { events } from "../../../../host/events";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { AIoTDevicesDetailPage } from "./AIoTDevicesDetailPage";

async function openDetail(device: string) {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  const [home] = phone.estate.home.groups;
  // The simulated home is cut down before the management screen opens. The filter goes by parts of
  // ids: "living-lamp" and "door-sensor" stay.
  home.rooms = home.rooms.filter(({ groupName }) => groupName !== "主卧室");
  home.devices = home.devices.filter(({ deviceId }) => /lamp|balcony|door/.test(deviceId));
  await tap("设置");
  await tap("设备管理");
  await pass(1000);
  fireEvent.press(screen.getByText(device));
  await pass(1000);
  // Filters the requests anew at each call, so call it after the last step. Just renames and moves
  // count; a created room or a reloaded list doesn't show here.
  const sent = () =>
    phone.requests
      .filter(({ url }) => /updateDevName|appointDevGroup/.test(url))
      .map(({ body }) => body as Record<string, unknown>);
  return { phone, sent };
}

const rename = (name: string) => fireEvent.changeText(screen.getByLabelText("设备名称"), name);

const remove = async () => {
  await tap("删除设备");
  await tap("删除");
};

test("a new name and room are saved, and show everywhere", async () => {
  const { phone, sent } = await openDetail("客厅吊灯");
  rename("大吊灯");
  await tap("次卧室");
  await tap("新建分组");
  fireEvent.changeText(screen.getByPlaceholderText("请输入分组名称"), "影音室");
  // Creation and reload take 5 s each. At 5.5 s the room is made and its list is on the way, so
  // the loading has gone from "blocking" to "open"; another 5.5 s end the reload too.
  phone.answer("createDevGroup", { delay: 5000 });
  phone.answer("queryDevGroupList", { delay: 5000, times: 2 });
  await tap("确 定");
  expect(phone.host.loading).toBe("blocking");
  await pass(5500);
  expect(phone.host.loading).toBe("open");
  await pass(5500);
  // Making 影音室 only adds it to the list. The room chosen before stays chosen, as `addRoom` never
  // calls `chooseRoom`.
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent("次卧室");
  await tap("完成");
  await pass(1000);
  // The chosen room has no id yet, so it goes out by name with an empty `groupId`, and
  // `offGroupId` tells where the lamp stood. The rename comes first because `save` sends it before
  // the move.
  expect(sent()).toEqual([
    expect.objectContaining({ deviceName: "大吊灯", deviceId: "living-lamp" }),
    {
      userId: "aiot-1001",
      familyGroup: "group-home",
      groupName: "次卧室",
      groupId: "",
      deviceIds: ["living-lamp"],
      offGroupId: "room-living",
    },
  ]);
  expect(screen.getByText("大吊灯")).toBeTruthy();
  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("大吊灯")).toBeTruthy();
  expect(screen.getByText("次卧室")).toBeTruthy();
});

// `save` compares name and room with `began`, so an untouched form sends neither request. The back
// key doesn't pass through `save` at all: edits live in the page's state and end with it.
test("without a change nothing is sent, and back drops what was changed", async () => {
  const { sent } = await openDetail("大门门磁");
  await tap("完成");
  await pass(1000);
  fireEvent.press(screen.getByText("大门门磁"));
  await pass(1000);
  rename("门磁");
  await tap("书房");
  await pressBackKey();
  await pass(1000);
  expect(sent()).toEqual([]);
});

// The name field still holds the old name after the partner's rename, but it equals the one in
// `began`. So only the move is sent and 新客厅吊灯 survives.
test("a new room leaves the name alone that somebody else gives the device meanwhile", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("客厅吊灯", "设备详情");
  phone.partner("renames a device", "living-lamp");
  // The home has asked for its devices by now.
  await pass(61_000);
  await tapSlowly("次卧室", "完成");
  const lamp = phone.estate.home.groups[0].devices.find(({ deviceId }) => deviceId === "living-lamp");
  expect(lamp?.deviceName).toBe("新客厅吊灯");
});

test("a deletion that is refused or never answered ends its loading and stays", async () => {
  const { phone } = await openDetail("阳台插座");
  await remove();
  await pass(200);
  phone.answer("delDevById", { lost: true });
  await remove();
  // The second deletion is still waiting here. After 100 s without an answer it has been given up,
  // which gives the second toast.
  expect(phone.host.loading).not.toBe("none");
  await pass(100_000);
  expect(phone.host.loading).toBe("none");
  expect(toasts(phone)).toEqual(["网关离线，无法删除子设备", "网络异常，请检查后重试！"]);
  expect(screen.getByText("修改设备信息")).toBeTruthy();
});

// At first the screen still slides out.
test.each([30, 500])(
  "a deletion that is answered %i ms after the resident has left closes no other screen",
  async delay => {
    // The answer arrives when the detail has already been left. Its `leave` must then not close
    // the management screen below, where 新建分组 is still to be seen, while the device is gone from
    // the list.
    const { phone } = await openDetail("书房灯带");
    phone.answer("delDevById", { delay });
    await remove();
    await pressBackKey();
    await pass(2000);
    expect(screen.getByText("新建分组")).toBeTruthy();
    expect(screen.queryByText("书房灯带")).toBeNull();
  },
);

// The panel lies between the home and the detail. Once the device is deleted both have to close,
// so the home's 我的设备 shows again.
test("from its panel a device gets its room by itself; deleted there, it takes the panel along", async () => {
  open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("客厅温控");
  await tap("设备详情");
  await pass(1000);
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent("客厅");
  await remove();
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
  expect(screen.queryByText("客厅温控")).toBeNull();
});

// Each row holds the presses that lead to a carrier and a device reached through it. `remove` only
// gets as far as the question: 取消 keeps both, and a further 删除 confirms.
test.each([
  [["设置", "设备管理", "智能网关"], "living-lamp"],
  [["万能遥控器", "设备详情"], "television"],
])("%j goes only with the devices behind it, and says so", async (way, behind) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  const isThere = () => phone.estate.home.groups[0].devices.some(({ deviceId }) => deviceId === behind);
  await remove();
  expect(screen.getByText(/连接的设备也会一并删除/)).toBeTruthy();
  await tap("取消");
  expect(isThere()).toBe(true);
  await remove();
  await tapSlowly("删除");
  expect(isThere()).toBe(false);
});

test("a bell is gone, and no longer listened for, also when its deletion got no answer", async () => {
  const phone = open({ route: "AIoTDevicesDetailPage", device: "bell" });
  await pass(1000);
  // With "answer" the deletion takes effect and just its reply is lost, unlike `lost: true`, where
  // the device stays.
  phone.answer("delDevById", { lost: "answer" });
  await remove();
  await pass(32_000);
  expect(callsOf(phone, "DoorBellManager.request")).toMatchObject([
    [{ requestId: "112", parameters: { deviceID: "80010001" } }],
  ]);
  expect(screen.queryByText("修改设备信息")).toBeNull();
});

/** The detail alone, with what it does to the screens around it. */
async function showDetail(device: Partial<AIoTDeviceRecord>, more = {}, os: "android" | "ios" = "android") {
  // Pops, events and callbacks share this list, so a test checks their order as well as their
  // number.
  const steps: unknown[] = [];
  const navigation = {
    addListener: () => () => {},
    getState: () => ({ routes: [{ key: "first" }, { key: "detail" }] }),
    setOptions: () => {},
    dispatch: ({ payload }: { payload: { count: number } }) => steps.push(`pop ${payload.count}`),
  } as unknown as Navigation;
  const names = ["updateMain", "showAddSecurityGuideView", "kNotify_deleteWifiDoorLock"] as const;
  // A payload is appended to the event's name: `HomeChange.devices` turns into "updateMain 1".
  const stops = names.map(name =>
    events.listen(name, payload => steps.push(payload ? `${name} ${payload}` : name)),
  );
  const params = {
    device: { deviceId: "device", deviceName: "设备", deviceType: "A001", ...device },
    refreshList: () => steps.push("refreshList"),
    refreshAlarmList: () => steps.push("refreshAlarmList"),
    ...more,
  };
  const route = { key: "detail", name: "AIoTDevicesDetailPage", params };
  const phone = show(<AIoTDevicesDetailPage navigation={navigation} route={route} />, { phone: { os } });
  phone.answer("delDevById", { data: null });
  await pass(100);
  // `end` takes the listeners off `events`, which outlives the single test. Call it once the steps
  // are complete.
  return { phone, steps, end: () => stops.map(stop => stop()) };
}

// `isAdd` turns any way out into "pop Infinity", and `isAlarm` makes a deletion close two screens.
// A deletion pops before it tells of the change. The guide is announced for C001, which counts as
// a sensor, and not for B004. After 完成 the alarm list is refreshed only without `isAdd`, after 返回
// in both cases.
test.each([
  ["完成", { deviceType: "C001" }, { isAdd: true }, ["showAddSecurityGuideView", "pop Infinity"]],
  ["完成", { deviceType: "B004" }, { isAdd: true }, ["pop Infinity"]],
  ["完成", {}, {}, ["pop 1", "refreshAlarmList"]],
  ["返回", {}, { isAdd: true }, ["pop Infinity", "refreshAlarmList"]],
  ["删除", {}, { isAdd: true }, ["pop Infinity", "updateMain 1", "refreshList"]],
  ["删除", {}, { isAlarm: true }, ["pop 2", "updateMain 1", "refreshList"]],
  [
    "删除",
    { deviceType: "C013" },
    {},
    ["kNotify_deleteWifiDoorLock", "pop 1", "updateMain 1", "refreshList"],
  ],
])("%s leaves the right way: %j %j", async (way, device, more, expected) => {
  const { steps, end } = await showDetail(device, more);
  if (way === "删除") await remove();
  else await tap(way);
  await pass(500);
  end();
  expect(steps).toEqual(expected);
});

// The id is the part of `sn` after the dash: "KXT-80010001" gives "80010001". Without an `sn`, or
// on an iPhone, `forgetBell` returns before it asks the host.
test.each([
  ["android", "KXT-80010001", ["80010001"]],
  ["android", undefined, []],
  ["ios", "KXT-80010001", []],
] as const)("on %s a deleted bell %s is no longer listened for", async (os, sn, expected) => {
  const { phone, end } = await showDetail({ deviceType: "C012", sn }, {}, os);
  await remove();
  await pass(500);
  end();
  const asked = callsOf(phone, "DoorBellManager.request").map(([request]) => request);
  expect(asked).toEqual(
    expected.map(deviceID => expect.objectContaining({ requestId: "112", parameters: { deviceID } })),
  );
});
