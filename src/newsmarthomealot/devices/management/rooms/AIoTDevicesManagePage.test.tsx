/*
 * Tests the management screen within the whole app: moving devices, making and deleting rooms, and
 * what is shown when answers are slow, refused or lost. `openManagement` walks there from the home
 * and hands back the simulated home, so a test can compare what the servers hold with what the
 * screen shows.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { open, pass, placeViews, pressBackKey, tap, tapSlowly, toasts, type } from "../../../../../test/kit";

async function openManagement(prepare = (_: ReturnType<typeof open>) => {}) {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  // Runs after the home has loaded and before the management screen opens. Answers set here
  // therefore meet that screen's first loads.
  prepare(phone);
  const [home] = phone.estate.home.groups;
  home.rooms = home.rooms.filter(({ groupName }) => /客厅|阳台/.test(groupName));
  home.devices = home.devices.filter(({ deviceId }) => /living-lamp|camera|lock|door/.test(deviceId));
  await tap("设置");
  await tap("设备管理");
  await pass(1000);
  // Looks the room up in the simulated home and not on the screen; undefined for a device without
  // a room.
  const roomOf = (id: string) => {
    const room = home.devices.find(({ deviceId }) => deviceId === id)?.room;
    return home.rooms.find(({ groupId }) => groupId === room)?.groupName;
  };
  return { phone, home, roomOf };
}

async function nameRoom(name: string) {
  fireEvent.changeText(screen.getByPlaceholderText("请输入分组名称"), name);
  await tap("确 定");
  await pass(500);
}

beforeEach(() => placeViews(15, 130, 165, 82));

test.each([
  ["AIoTDevicesManagePage", "air-conditioner", "ic_virtual_remote"],
  ["AIoTDevicesDetailPage", "air-conditioner", "ic_virtual_remote"],
  ["AIotCatEyeDevInfoPage", "cat-eye", "ic_doorbell_xm"],
] as const)("%s: the %s looks as on the home, and not like a gateway", async (route, device, picture) => {
  open({ route, device });
  await pass(1000);
  // One matching picture is enough, as the screens draw other images too.
  const files = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.testUri);
  expect(files).toContainEqual(expect.stringContaining(`device/${picture}.png`));
});

test("a long press moves a device, also into a room that is named on the spot; the home shows it", async () => {
  const { roomOf } = await openManagement();
  fireEvent(screen.getByText("大门门磁"), "longPress");
  await tap("次卧室");
  await pass(500);
  expect(roomOf("door-sensor")).toBe("次卧室");

  // The "+" entry asks for a name, and the move then carries 玄关 without an id. The room comes into
  // being with that one request.
  await tap("编辑大门门锁的分组");
  await pressBackKey();
  await tap("+");
  await nameRoom("玄关");
  expect(roomOf("lock")).toBe("玄关");

  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  // Exactly one of each: a room made by a move must not turn up twice on the home.
  expect(screen.getAllByText("玄关")).toHaveLength(1);
  expect(screen.getAllByText("次卧室")).toHaveLength(1);
});

test("rooms are made and deleted, but not the one for devices without a room", async () => {
  const { phone, home, roomOf } = await openManagement();
  await tap("新建分组");
  await nameRoom("影音室");
  expect(screen.getByText("此分组暂无设备")).toBeTruthy();

  await tap("阳台的更多操作");
  await tap("删除");
  await tap("确定");
  await pass(500);
  expect(home.rooms.map(({ groupName }) => groupName)).toEqual(["客厅", "影音室"]);
  // The camera stood on the balcony. Deleting the room leaves the device in the home, but in no
  // room.
  expect(roomOf("camera")).toBeUndefined();
  expect(screen.queryByText("阳台")).toBeNull();

  // This group has no id, so `askToDelete` answers with a toast and never gets to its question.
  await tap("默认分组(待分组)的更多操作");
  await tap("删除");
  expect(toasts(phone)).toEqual(["创建分组成功", "删除分组成功", "默认分组无法删除"]);
});

test.each([
  [
    "createDevGroup",
    async () => {
      await tap("新建分组");
      await nameRoom("影音室");
    },
  ],
  [
    "delDevGroup",
    async () => {
      await tap("阳台的更多操作");
      await tap("删除");
      await tap("确定");
    },
  ],
  [
    "appointDevGroup",
    async () => {
      await tap("编辑大门门锁的分组");
      await tap("书房");
    },
  ],
])("while %s is under way nothing else can be pressed", async (path, change) => {
  // The change takes 5 s and blocks. Its answer starts the reload, which takes 5 s more but leaves
  // the screen "open"; 11 s after the press all loading has ended.
  const { phone } = await openManagement();
  phone.answer(path, { delay: 5000 });
  phone.answer("queryDevice", { delay: 5000, times: 2 });
  await change();
  expect(phone.host.loading).toBe("blocking");
  await pass(5000);
  expect(phone.host.loading).toBe("open");
  await pass(6000);
  expect(phone.host.loading).toBe("none");
});

test("a reload that fails leaves the lists as they were", async () => {
  const { phone } = await openManagement();
  // The creation succeeds and both reloads fail. The old lists stay, so the new, empty room isn't
  // shown yet. The refusal is told before the lost answer, which has to time out first.
  phone.answer("queryDevice", { code: "500", msg: "服务繁忙", times: 2 });
  phone.answer("queryDevGroupList", { lost: true, times: 2 });
  await tap("新建分组");
  await nameRoom("影音室");
  await pass(100_000);
  expect(toasts(phone)).toEqual(["创建分组成功", "服务繁忙", "网络异常，请检查后重试！"]);
  expect(screen.getByText("客厅吊灯")).toBeTruthy();
  expect(screen.queryByText("此分组暂无设备")).toBeNull();
});

// A deletion reports its own success first, a rename doesn't. In both cases the failed reload is
// told exactly once, although the detail has closed by then.
test.each([
  [
    "renamed",
    [],
    async () => {
      await type("设备名称", "大吊灯");
      await tap("完成");
    },
  ],
  ["deleted", ["删除成功"], () => tapSlowly("删除设备", "删除")],
])("that the lists can't be loaded after a device was %s is told", async (_, told, change) => {
  const { phone } = await openManagement();
  await tapSlowly("客厅吊灯");
  phone.answer("queryDevice", { code: "500", msg: "服务繁忙", delay: 100, times: 9 });
  await change();
  await pass(1500);
  expect(toasts(phone)).toEqual([...told, "服务繁忙"]);
});

// The screen is left while both lists are still awaited. 40 s is long enough for the loss to be
// noticed, and no toast may follow.
test("who has left hears nothing of lists that got lost", async () => {
  const { phone } = await openManagement(servers => {
    servers.answer("queryDevGroupList", { lost: true });
    servers.answer("queryDevice", { lost: true });
  });
  await pressBackKey();
  await pass(40_000);
  expect(toasts(phone)).toEqual([]);
});

// One missing list is enough to hold back the rooms and the guide. The stored mark is removed so
// that the guide is due, and it appears only after the retry has brought both lists.
test.each(["queryDevGroupList", "queryDevice"])(
  "a first load without %s says so and can be repeated",
  async path => {
    const { phone } = await openManagement(servers => {
      servers.answer(path, { code: "500", msg: "服务繁忙" });
      servers.storage.values.delete("isShowDeviceManageGuide");
    });
    expect(toasts(phone)).toEqual(["服务繁忙"]);
    expect(screen.queryByText("我知道了")).toBeNull();
    expect(screen.queryByText("客厅")).toBeNull();
    await tap(/点击屏幕重试/);
    await pass(500);
    expect(screen.getByText("客厅")).toBeTruthy();
    expect(screen.getByText("客厅吊灯")).toBeTruthy();
    expect(screen.getByText("我知道了")).toBeTruthy();
    expect(screen.queryByText(/点击屏幕重试/)).toBeNull();
  },
);

test("the guide stays until the resident has understood, and never comes back", async () => {
  const { phone } = await openManagement(({ storage }) => storage.values.delete("isShowDeviceManageGuide"));
  // The back key must not dismiss the guide; only 我知道了 does, and that stores the mark.
  await pressBackKey();
  await tap("我知道了");
  expect(screen.queryByText("我知道了")).toBeNull();
  expect(phone.storage.values.get("isShowDeviceManageGuide")).toBe("true");
});

test("a room whose answer was lost is shown, and another try makes no second one", async () => {
  const { phone, home } = await openManagement();
  // The room is made but the reply is lost. It still appears on the screen, and the second try
  // reports success without adding another 花园.
  phone.answer("createDevGroup", { lost: "answer" });
  await tap("新建分组");
  await nameRoom("花园");
  await pass(31_000);
  expect(screen.getByText("花园")).toBeTruthy();
  await tap("新建分组");
  await nameRoom("花园");
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！", "创建分组成功"]);
  expect(home.rooms.filter(({ groupName }) => groupName === "花园")).toHaveLength(1);
});
