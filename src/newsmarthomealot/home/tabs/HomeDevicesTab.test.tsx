/*
 * Drives the home's devices in the whole app against the simulator: switching them, choosing
 * rooms, changing homes, and answers that come late, fail or get lost. The tests prepare answers
 * with `phone.answer` ahead of the action that asks for them, and move time on with `pass`. What
 * counts is then read from the screen, the toasts or the requests sent.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Scenario } from "../../../../simulator/estate/state";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, sentTo, tap, toasts } from "../../../../test/kit";
import { AIoTUtils } from "../../base/devices/AIoTUtils";

async function openHome(scenario?: Scenario): Promise<Simulator> {
  const phone = open({ keyPage: "smartHome", scenario });
  await pass(1000);
  return phone;
}

/**
 * The label is built from the device's name by its tile, so the two must stay alike.
 */
const isOn = (device: string) => screen.getByLabelText(`${device}的开关`).props.accessibilityState.checked;

test("a switch turns with its device: once for a double tap, and not when the command fails", async () => {
  const phone = await openHome();
  // The answer takes a second, so the second tap falls into the time in which the first command is
  // still pending.
  phone.answer("shadow/update", { delay: 1000 });
  await tap("客厅吊灯的开关");
  await tap("客厅吊灯的开关");
  expect(isOn("客厅吊灯")).toBe(true);
  await pass(1000);
  expect(isOn("客厅吊灯")).toBe(false);
  expect(sentTo(phone, "shadow/update")).toHaveLength(1);

  // The device list, asked for a moment later, tells the same.
  const loads = sentTo(phone, "queryDevice").length;
  await pass(600);
  expect(sentTo(phone, "queryDevice").length).toBe(loads + 1);
  expect(isOn("客厅吊灯")).toBe(false);

  phone.answer("shadow/update", { code: "500" });
  await tap("卧室顶灯的开关");
  expect(isOn("卧室顶灯")).toBe(false);
  // This device is offline, so its tap gives the third toast without sending a command.
  await tap("床头插座的开关");
  expect(toasts(phone)).toEqual(["控制成功", "控制失败", "设备已离线"]);
});

test("a device list from before a command doesn't turn the switch back", async () => {
  const phone = await openHome();
  // The first load's reply is kept and sent again after 300 ms. The tap comes 10 ms after the new
  // question, so a list in which the lamp is still off arrives once the command has been carried
  // out.
  const [list] = phone.requests.filter(({ url }) => url.endsWith("queryDevice"));
  const { data } = list.reply as { data: unknown };
  phone.answer("queryDevice", { data, delay: 300 });
  phone.emit("updateMain", 1);
  await pass(10);
  await tap("卧室顶灯的开关");
  await pass(400);
  expect(isOn("卧室顶灯")).toBe(true);
});

test("devices that can't be asked for again say so", async () => {
  const phone = await openHome();
  phone.answer("queryDevice", { code: "500", times: 2 });
  phone.away(60);
  await pass(500);
  // Devices loaded earlier stay on the screen beside the offer to try again.
  expect(screen.getByText("客厅吊灯")).toBeTruthy();
  await tap("加载失败，点击重试");
  await pass(500);
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();
});

test("rooms that arrive after newer ones change nothing", async () => {
  const phone = await openHome();
  // The slow answer belongs to the first of the two questions below. The second is answered
  // sooner, so the old room arrives when newer ones are already known.
  phone.answer("queryDevGroupList", { data: [{ groupId: "old", groupName: "旧房间" }], delay: 300 });
  phone.emit("updateMain", 3);
  phone.emit("updateMain", 3);
  await pass(500);
  await tap("全部");
  expect(screen.getByRole("radio", { name: "书房" })).toBeTruthy();
});

test("what a home's first load lacked is asked for again: rooms when they are opened, rights soon", async () => {
  const phone = await openHome();
  // The first failure meets the load of the newly chosen home and the second the opening of the
  // room list, which gives the one toast. Opening the list again then succeeds.
  phone.answer("queryDevGroupList", { code: "500", times: 2 });
  phone.answer("findMorePermissionInGroup", { code: "500" });
  // With 0 this member may add devices. The button is missing at first because the rights failed
  // to load, and it is there after the minute below.
  phone.estate.home.groups[1].members.at(-1)!.allowAddDevice = 0;
  await tap("3栋1201");
  await tap("爸妈家");
  await pass(500);
  expect(screen.queryByLabelText("添加")).toBeNull();
  await tap("全部");
  expect(toasts(phone)).toEqual(["房间加载失败，请重试"]);
  await tap("关闭");
  await tap("全部");
  expect(screen.getAllByRole("radio").length).toBeGreaterThan(1);
  phone.emit("updateMain", 3);
  await pass(500);
  expect(screen.getByRole("radio", { name: "全部" })).toBeChecked();
  await pass(60_000);
  expect(screen.getByLabelText("添加")).toBeTruthy();
});

test.each([
  ["queryDevice", "设备", "客厅吊灯"],
  ["queryAutomaticList", "场景", "起夜灯"],
])("what %s has told is shown, though a later question got lost", async (path, way, name) => {
  const phone = open({ keyPage: "smartHome" });
  // The first question is answered after three seconds, and those after it get no answer. The
  // event one second in asks the later question, so the first answer arrives while a newer one is
  // outstanding.
  for (const answer of [{ delay: 3000 }, { lost: true, times: 9 }]) phone.answer(path, answer);
  await pass(1000);
  phone.emit("updateMain", 1);
  await pass(5000);
  await tap(way);
  expect(screen.queryAllByText(name)).not.toHaveLength(0);
});

test("a device list that got lost holds up no other home's", async () => {
  const phone = await openHome();
  phone.answer("queryDevice", { lost: true });
  phone.emit("updateMain", 1);
  await pass(10);
  await tap("3栋1201");
  await tap("爸妈家");
  await pass(500);
  expect(screen.getByText("热水壶插座")).toBeTruthy();
});

test.each([
  ["客厅窗帘", { code: "OnOffStop", state: { status: 1 } }],
  ["卧室顶灯", { code: "OnOff", state: { status: true } }],
])("the command for %s", async (device, command) => {
  const phone = await openHome();
  await tap(`${device}的开关`);
  // `toMatchObject` ignores other fields but compares types, so a curtain's 1 and a lamp's `true`
  // can't stand in for each other.
  expect(sentTo(phone, "shadow/update")[0]).toMatchObject({
    userId: "aiot-1001",
    groupId: "group-home",
    controlParam: { ...command, timestamp: 0 },
  });
});

test("the grid shows one room, and everything again when another home lacks that room", async () => {
  await openHome();
  await tap("全部");
  fireEvent.press(screen.getByRole("radio", { name: "书房" }));
  expect(screen.getByText("书房灯带")).toBeTruthy();
  expect(screen.queryByText("客厅吊灯")).toBeNull();

  // The other home has no 书房, so keeping the chosen room would leave its grid empty.
  await tap("3栋1201");
  await tap("爸妈家");
  await pass(500);
  expect(screen.getByText("全部")).toBeTruthy();
  expect(screen.getByText("热水壶插座")).toBeTruthy();
  // A member who may not add devices isn't offered to.
  expect(screen.queryByText("添加设备")).toBeNull();
});

test("before a home's rooms are known, its devices without a room are told from the others", async () => {
  const phone = await openHome();
  await tap("全部");
  fireEvent.press(screen.getByRole("radio", { name: "默认分组" }));
  // The rooms take a second but the check comes after half of one, so the devices have to be
  // sorted without them.
  phone.answer("queryDevGroupList", { delay: 1000, times: 2 });
  await tap("3栋1201");
  await tap("爸妈家");
  await pass(500);
  expect(screen.getByText("热水壶插座")).toBeTruthy();
  // This lamp belongs to a room, so it mustn't appear among the devices without one.
  expect(screen.queryByText("客厅大灯")).toBeNull();
});

test("one changed device redraws one tile of 300, also when the list is loaded anew", async () => {
  // Sensors report other values each minute.
  jest.setSystemTime(new Date(2026, 4, 1, 8, 0, 10));
  // The clock stands ten seconds past the minute and the test takes about two, so no sensor's
  // value changes meanwhile.
  await openHome("large");
  // Each drawing of a tile asks for its picture, so these calls tell which tiles were drawn. The
  // spy starts after the first drawing of the grid, and the set leaves aside how often the one
  // tile is redrawn while its command is pending and answered.
  const drawn = jest.spyOn(AIoTUtils, "getAIoTHomeDeviceTypeImg");
  await tap("客厅吊灯的开关");
  await pass(1000);
  expect(new Set(drawn.mock.calls.map(([{ deviceName }]) => deviceName))).toEqual(new Set(["客厅吊灯"]));
});
