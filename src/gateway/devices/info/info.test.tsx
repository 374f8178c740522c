/*
 * Runs the device page against a simulated estate and checks three places after each step: the
 * screen, the gateway's own device and the server's register. openInfo opens the page for a device
 * by name and returns those records; submitName types and saves. Requests are refused, lost or
 * delayed through `phone.answer`, and `pass` lets the time go by that an answer needs, so
 * expectations have to come after it. The last two tests do without the page and call
 * deleteQuestion and the view model directly.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import { open, pass, pressBackKey, simulate, tap, tapSlowly, toasts, type } from "../../../../test/kit";
import { shared } from "../../../common/shared";
import { events } from "../../../host/events";
import { takeChanges } from "../../../smartHome/gatewayChanges";
import { DeviceType } from "../../base/FeebiConstants";
import { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import type { FeebiDevice } from "../../base/records";
import { FeebiDeviceManageVm } from "../FeebiDeviceManageVm";
import { deleteQuestion } from "./deleteQuestion";

const NAME = "设备名称";

/** The information of one of the resident's devices, by its name. */
async function openInfo(
  name: string,
  { params, prepare }: { params?: object } & Pick<Parameters<typeof open>[0], "prepare"> = {},
) {
  // Goes into the params empty and is filled in `prepare`, where the simulated estate can be
  // reached; the page has to get this very object, as tests look at it afterwards.
  const device: FeebiDevice = shared({});
  const houseVm = new FeebiHouseVm();
  const phone = open({
    route: "FeebiModifyDeviceInfo",
    params: { device, houseVm, ...params },
    prepare(simulator) {
      const { gatewayHomes } = simulator.estate;
      const register = gatewayHomes.register(ROOM);
      const { account: username = "", pwd = "" } = register.gateway ?? {};
      Object.assign(houseVm.houseBean, { username, pwd });
      // The gateway's record comes first. A device that the gateway doesn't have, such as the door
      // bell, is taken from the server's register.
      const known = gatewayHomes.gatewayIn(ROOM)?.devices.find(({ deviceName }) => deviceName === name);
      Object.assign(device, known ?? register.devices.find(({ deviceName }) => deviceName === name));
      prepare?.(simulator);
    },
  });
  await pass(2000);
  // Taken and dropped, so that the marks a test reads later stem from its own steps.
  takeChanges();
  const register = phone.estate.gatewayHomes.register(ROOM);
  const gateway = phone.estate.gatewayHomes.gatewayIn(ROOM);
  return { phone, device, register, gateway };
}

/**
 * Without `text` it submits what stands in the field, which is how a test repeats a refused name.
 */
async function submitName(text?: string) {
  if (text !== undefined) await type(NAME, text);
  // An impatient resident presses twice.
  for (const _ of [1, 2]) fireEvent(screen.getByLabelText(NAME), "submitEditing");
  await pass(1000);
}

test("a gateway's device gets a name and a room, and the server's copy follows", async () => {
  const onModifyDevice = jest.fn();
  const { phone, device, register, gateway } = await openInfo("书房灯", { params: { onModifyDevice } });
  // Looked up anew at each call. The server's copy is found by the device's IEEE, written as a
  // string.
  const copy = () => register.entries.find(({ deviceNo }) => deviceNo === String(device.IEEE));
  expect(screen.getByText("书房")).toBeTruthy();

  phone.answer("DevovuVazaroz.request 401", { code: "500", msg: "设备忙", times: 1 });
  await submitName("台灯");
  // One toast for two presses. The refusal holds for a single request, so a second one let through
  // would have succeeded and changed the name.
  expect(toasts(phone)).toEqual(["设备忙"]);
  expect([device.deviceName, copy()?.deviceName]).toEqual(["书房灯", "书房灯"]);

  // The refused text is still in the field, so it can be sent again without typing.
  await submitName();
  expect(gateway?.device(device.uId).deviceName).toBe("台灯");
  expect([device.deviceName, copy()?.deviceName]).toEqual(["台灯", "台灯"]);
  expect(onModifyDevice).toHaveBeenCalledWith(device);
  expect([...takeChanges()]).toEqual([1]);

  await tap("所属房间");
  // Nothing is marked in the sheet yet, so confirming leaves the room as it was.
  await tap("确定");
  await pass(1000);
  expect(copy()?.roomName).toBe("书房");
  await tap("所属房间");
  await tap("主卧");
  // A newer list of rooms arrives under the sheet.
  events.emit("refreshDeviceListener", true);
  await pass(1000);
  await tap("确定");
  await pass(1000);
  // The name is checked along with the room, because the move must not overwrite the rename made
  // before.
  expect(copy()).toMatchObject({ roomName: "主卧", deviceName: "台灯", deviceTypeName: "智能开关" });
  expect(device.roomName).toBe("主卧");
  expect(screen.getByText("主卧")).toBeTruthy();
});

test("a room that the partner has deleted is offered once at most", async () => {
  const { phone } = await openInfo("书房灯");
  // Comes after the page has loaded its rooms, so the sheet still offers the deleted one; the
  // refusal then makes the page load them again.
  phone.partner("deletes a room of a gateway's home", "主卧");
  await tap("所属房间");
  await tap("主卧");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone)).toEqual(["设置房间失败"]);
  await tap("所属房间");
  expect(screen.queryByText("主卧")).toBeNull();
});

test("a room that is renamed on the way to another one has its new name here, too", async () => {
  await openInfo("书房灯");
  await tapSlowly("所属房间", "编辑", "书房");
  await type("请输入(最多6个字)", "工作间");
  await tapSlowly("确 定");
  // Back on the page the new name must show without a move, as the device's room is the same and
  // just its name differs.
  await pressBackKey();
  await pass(1000);
  screen.getByText("工作间");
});

test("a cleared name isn't saved, nor what stood last before it was deleted letter by letter", async () => {
  const { phone, device, gateway } = await openInfo("书房灯");
  await type(NAME, "台");
  await submitName("");
  // Blanks alone count as no name, and the field returns to the saved one.
  await submitName("  ");
  await tap("清空");
  await submitName();
  expect(gateway?.device(device.uId).deviceName).toBe("书房灯");
  expect(screen.getByDisplayValue("书房灯")).toBeTruthy();
  await submitName("台灯");
  // The prompt comes once, from deleting by typing; the clear button empties the field without it.
  expect(toasts(phone)).toEqual(["请输入设备名称", "修改成功"]);
  // Nobody listed the device, so no list is to be loaded anew.
  expect([...takeChanges()]).toEqual([]);
});

test("a door bell is known to the server alone, which may refuse", async () => {
  const modifyName = jest.fn();
  const { phone, device, register } = await openInfo("单元门铃", { params: { modifyName } });
  phone.answer("feibit/device/update", { code: "500", msg: "名称重复", times: 1 });
  await submitName("楼下门铃");
  expect(toasts(phone)).toEqual(["名称重复"]);
  // A refusal must leave the opener's record alone; `modifyName` is called after the second try.
  expect(device.deviceName).toBe("单元门铃");
  await submitName();
  expect(modifyName).toHaveBeenCalledWith("楼下门铃");
  expect(register.devices.map(({ deviceName }) => deviceName)).toContain("楼下门铃");

  phone.answer("feibit/device/del", { code: "500", msg: "无权限", times: 1 });
  await tap("删除设备");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone).at(-1)).toBe("无权限");
  await tap("删除设备");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone).at(-1)).toBe("删除成功");
  expect(register.devices.map(({ deviceNo }) => deviceNo)).not.toContain(device.deviceNo);
  expect(screen.queryByText("类型")).toBeNull();
});

test("a repeater shows its remotes, and follows what is added and deleted", async () => {
  // The first request for remotes fails, so neither the remotes nor the button for a new one may
  // show until the retry.
  const { register } = await openInfo("客厅红外转发器", {
    prepare: simulator => simulator.answer("device/infrareds", { code: "500", times: 1 }),
  });
  expect(screen.queryByText("新增＋")).toBeNull();
  await tap(/重试/);
  await pass(1000);
  expect(screen.getByText("客厅电视")).toBeTruthy();
  expect(screen.getByText("新增＋")).toBeTruthy();
  // Deleted behind the page's back; the event afterwards makes it ask again.
  register.remotes = register.remotes.filter(({ deviceName }) => deviceName !== "客厅电视");
  events.emit("refreshDeviceListener", true);
  await pass(1000);
  expect(screen.queryByText("客厅电视")).toBeNull();
  expect(screen.getByText("客厅空调")).toBeTruthy();
});

test("the remotes of a repeater out of reach can't be opened", async () => {
  const { phone } = await openInfo("书房红外转发器");
  await tap("书房空调");
  await tap("新增＋");
  // One toast for each press: neither the remote nor the add screen opens.
  expect(toasts(phone)).toEqual(["设备已离线", "设备已离线"]);
});

test("a door lock's news can be turned off and on", async () => {
  const { phone, gateway, device } = await openInfo("入户门锁", {
    prepare: simulator => simulator.answer("jpush.php", { lost: true, times: 1 }),
  });
  // Long enough for the lost request to be given up, after which the retry text takes the place of
  // the switch.
  await pass(31_000);
  expect(screen.queryByRole("switch")).toBeNull();
  await tap("点击重试");
  await pass(1000);
  const press = () => fireEvent.press(screen.getByRole("switch"));
  const isOn = () => screen.getByRole("switch").props.accessibilityState.checked;
  // The lock starts with its news off, so three presses turn it on, off and on again. The list at
  // the gateway holds the lock's id while it is on.
  for (const pushing of [[device.uId], [], [device.uId]]) {
    press();
    await pass(1000);
    expect(gateway?.pushing).toEqual(pushing);
    expect(isOn()).toBe(pushing.length > 0);
  }
  // What was asked as the resident came back tells late, and of the time before their press.
  phone.answer("jpush.php", { text: '{"total":1}', delay: 3000 });
  // The return asks for the state, and that answer takes 3 seconds. The press follows after a
  // tenth of a second and turns the news off.
  phone.away(1);
  await pass(100);
  press();
  // Outlasts the late answer, which says 1 and would turn the switch back on if it still counted.
  await pass(5000);
  expect([gateway?.pushing, isOn()]).toEqual([[], false]);
  expect(toasts(phone)).toEqual([]);
});

// The first key has a scene, the second none and so shows the invitation to bind one.
test.each([
  ["玄关面板键1", "回家"],
  ["玄关面板键2", "前往绑定"],
])("the scene of %s: %s", async (key, scene) => {
  await openInfo(key);
  expect(screen.getByText(scene)).toBeTruthy();
});

test("what goes with a deleted device", () => {
  // Different parts of one switch: key(1) is 0x12a01 and key(2) 0x22a01, and both have 0x2a01 in
  // their low 16 bits. `other` ends in 0x2a02 and so belongs to another switch.
  const key = (part: number, more?: object) => ({ deviceId: 2, uId: (part << 16) | 0x2a01, ...more });
  const other = { deviceId: 2, uId: 0x12a02 };
  expect(deleteQuestion(key(1), [key(1), other, key(2, { shortAdr: 0x2a01 })])).toContain("这是一个2路开关,");
  const alone = "确定删除当前设备？";
  expect(deleteQuestion(other, [key(1), other, key(2)])).toBe(alone);
  // Without a list no key is counted, so the plain question is asked.
  expect(deleteQuestion(key(1))).toBe(alone);
  expect(deleteQuestion({ deviceId: "4" })).toContain("情景面板");
  expect(deleteQuestion({ deviceId: DeviceType.ID_IR_CONTROL })).toContain("关联的遥控器也将会被删除");
});

test("after the gateway's scenes comes the tile that adds one, also when they can't be had", async () => {
  const phone = simulate();
  const refused = jest.fn();
  const store = new FeebiDeviceManageVm(refused);
  const done = jest.fn();
  const names = async () => {
    store.getSceneList(done);
    await pass(500);
    // Real scenes carry `senceName`, the tile at the end `sceneName`, so the name is read from
    // whichever is there.
    return store._resultData.map(scene => ("senceName" in scene ? scene.senceName : scene.sceneName));
  };
  phone.answer("DevovuVazaroz.request 311", { data: [{ senceID: 3, senceName: "回家" }], times: 1 });
  expect(await names()).toEqual(["回家", "add"]);
  phone.answer("DevovuVazaroz.request 311", { code: "500", msg: "主机忙", times: 1 });
  expect(await names()).toEqual(["add"]);
  // The callback ran for the list that came, not for the refusal, which goes to `refused` instead.
  expect(done).toHaveBeenCalledTimes(1);
  expect(refused).toHaveBeenCalledWith(expect.objectContaining({ desc: "主机忙" }));
});
