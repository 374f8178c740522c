/*
 * Runs the device list against the simulated phone, from loading to the changes that come back
 * from a device's own screen. The tests open the page through `openList`, let time pass for
 * answers, and then compare the texts on the screen with the simulator's calls and data. Delayed
 * and failing answers are set up before the step that asks for them.
 */
import { screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { ROOM } from "../../../../simulator/estate/home/people";
import { callsOf, open, pass, pressBackKey, pull, tap, toasts, type } from "../../../../test/kit";

/**
 * The route is fixed here, so callers can set the rest of the surroundings but not the page. The
 * wait lets the first load finish.
 */
async function openList(surroundings: Omit<Parameters<typeof open>[0], "route"> = {}) {
  const phone = open({ route: "FeebiDeviceManagePage", ...surroundings });
  await pass(2000);
  return phone;
}

/** The rooms under the names of devices, as the list shows them. */
const roomOf = (name: string): string | undefined => {
  // `/./` finds every text that isn't empty, in the order of the screen, and the room follows its
  // name. A name that is missing gives index -1, and so the first text of the screen; a device
  // without a room gives whatever text comes next.
  const texts = screen.getAllByText(/./).map(({ props }) => String(props.children));
  return texts[texts.indexOf(name) + 1];
};

test.each(["android", "ios"] as const)("all devices stand in their rooms on %s", async os => {
  await openList({ phone: { os } });
  expect(["客厅摄像机", "书房灯", "客厅灯带", "走廊人体感应"].map(roomOf)).toEqual([
    "客厅",
    "书房",
    "客厅",
    "默认房间",
  ]);
  // A remote is managed at its repeater.
  expect(screen.queryByText("客厅电视")).toBeNull();
});

test("what changes on a device's own screen shows in the list", async () => {
  const phone = await openList();
  const { estate } = phone;
  for (const [name, renamed] of [
    ["书房灯", "台灯"],
    ["单元门铃", "楼下门铃"],
  ]) {
    await tap(`编辑${name}`);
    await pass(2000);
    await type("设备名称", renamed);
    // Calls the field's handler directly, as the keyboard's confirm key would.
    screen.getByLabelText("设备名称").props.onSubmitEditing();
    await pass(1000);
    await pressBackKey();
    await pass(1000);
    expect(screen.getByText(renamed)).toBeTruthy();
    expect(screen.queryByText(name)).toBeNull();
  }
  await tap("编辑客厅主灯");
  await pass(1000);
  await tap("删除设备");
  expect(screen.getByText(/这是一个2路开关/)).toBeTruthy();
  // Loading the list asks for the cameras, so this count shows whether it was loaded again.
  const lists = () => callsOf(phone, "CameraXMManager.request").length;
  const before = lists();
  await tap("确定");
  await pass(1000);
  const names = estate.gatewayHomes.gatewayIn(ROOM)?.devices.map(({ deviceName }) => deviceName);
  expect(names).toContain("台灯");
  // Both belong to one two-way switch, so deleting 客厅主灯 takes 客厅灯带 along.
  expect(names).not.toContain("客厅灯带");
  // The list has closed, too.
  expect(screen.queryByText("楼下门铃")).toBeNull();
  // The list closed together with the device's screen, so its delayed reload must not ask again.
  expect(lists()).toBe(before);
});

test("a device leaves the list, though its screen was left before the answer", async () => {
  const phone = await openList();
  await tap("编辑书房灯");
  await pass(1000);
  // The answer takes 3000, so the row is still there 1000 after going back, and gone after 4000
  // more.
  phone.answer("DevovuVazaroz.request 402", { delay: 3000 });
  await tap("删除设备");
  await tap("确定");
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("书房灯")).toBeTruthy();
  await pass(4000);
  expect(screen.queryByText("书房灯")).toBeNull();
  expect(screen.getByText("客厅主灯")).toBeTruthy();
});

test("a gateway out of reach leaves the cameras, and can be asked again", async () => {
  const phone = await openList({
    // The gateway fails once, so the retry gets the regular answer.
    prepare: simulator =>
      simulator.answer("DevovuVazaroz.request 310", { code: "500", msg: "主机忙", times: 1 }),
  });
  expect(toasts(phone)).toEqual(["主机忙"]);
  expect(screen.getByText("客厅摄像机")).toBeTruthy();
  await tap(/重试/);
  await pass(1000);
  expect(screen.getByText("书房灯")).toBeTruthy();
  expect(screen.queryByText(/重试/)).toBeNull();
});

test("a house without devices leads on to the catalogue, but not when nothing could be loaded", async () => {
  const phone = await openList({
    prepare(simulator) {
      runInAction(() => {
        simulator.estate.cameras.cameras = [];
        simulator.estate.gatewayHomes.registers.splice(0);
      });
      // With no devices and a failed part, `load` gives undefined instead of an empty list, and
      // the way to the catalogue stays hidden. The pull then succeeds, and the empty list offers
      // it.
      simulator.answer("CameraXMManager.request 2", {
        error: { msg: "error 11", desc: "加载失败" },
        times: 1,
      });
    },
  });
  expect(toasts(phone)).toEqual(["加载失败"]);
  expect(screen.queryByText("添加设备")).toBeNull();
  await pull();
  await tap("添加设备");
  expect(screen.getByText("智能门锁")).toBeTruthy();
});
