import { fireEvent, screen } from "@testing-library/react-native";
import { gatewayHouses } from "../../../simulator/host/houses";
import { askedSdk, open, pass, pressBackKey, shows, tap, toasts, type } from "../../../test/kit";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { FB, replaceFB } from "../../smartHome/FB";
import { SessionBag } from "../../smartHome/SessionBag";

type Phone = ReturnType<typeof open>;

const FAILED = "访问摄像机失败，无法修改设备信息";

const asked = (phone: Phone, requestId: XMRequestId) => askedSdk(phone, "CameraXMManager", requestId);

async function atSettings(sn: string) {
  const told = { modifyName: jest.fn(), modifyCamera: jest.fn(), deleteCamera: jest.fn() };
  const params = { sn, deviceName: "客厅摄像机", deviceNo: "n1", ...told };
  const phone = open({ route: "XMModifyCameraInfo", params });
  await pass(2000);
  return { phone, told, camera: phone.estate.cameras.find(sn) };
}

async function rename(name: string) {
  await type("设备名称", name);
  fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
  await pass(500);
}

const isOpen = () => shows("修改设备信息");
const isLit = () => screen.getByLabelText("存储卡状态指示灯").props.accessibilityState.checked;

test("the openers hear of the last name that the camera has taken, once", async () => {
  const { phone, told, camera } = await atSettings("c5d20a17");
  SessionBag.needRefreshCameraList = "0";
  await rename("");
  await rename("  ");
  const { unitId, roomCode } = FB();
  // The home of another house lies over this one for a while.
  replaceFB({ ...FB(), roomCode: gatewayHouses.parents.rid });
  await rename("书房");
  expect(camera?.name).toBe("书房");
  expect(SessionBag.needRefreshCameraList).toBe("1");
  expect(asked(phone, XMRequestCode.UPDATE_DEVICENAME)).toEqual([
    { sn: "c5d20a17", newName: "书房", deviceNo: "n1", usedType: "1", unitId, roomCode },
  ]);
  phone.estate.cameras.cameras = [];
  await rename("厨房");
  expect(toasts(phone)).toEqual(["设备不存在"]);
  await type("设备名称", "阳台");
  expect(told.modifyName).not.toHaveBeenCalled();
  await pressBackKey();
  await pass(1000);
  expect(told.modifyName.mock.calls).toEqual([["书房"]]);
  expect(told.modifyCamera.mock.calls).toEqual([["c5d20a17", "n1", "书房"]]);
});

test.each([
  ["删除设备", XMRequestCode.DELETE_XMDEVICE],
  ["改名", XMRequestCode.UPDATE_DEVICENAME],
])(
  "the list of devices follows %s without an answer, also when the resident is back there",
  async (what, code) => {
    const phone = open({ route: "FeebiDeviceManagePage" });
    await pass(2000);
    await tap("编辑客厅摄像机");
    await pass(2000);
    phone.answer(`CameraXMManager.request ${code}`, { lost: "answer", delay: 5000 });
    if (what === "删除设备") {
      await tap(what);
      await tap("确定");
    } else await rename("书房");
    await pressBackKey();
    await pass(2000);
    expect(shows("客厅摄像机")).toBe(true);
    await pass(32_000);
    expect(shows("客厅摄像机")).toBe(false);
  },
);

test("a camera that wants its password opens with the right one alone", async () => {
  const { phone, camera } = await atSettings("c5d20a18");
  if (camera) camera.light = "0";
  const enter = async (password: string) => {
    await type("请输入访问密码", password);
    await tap("确 定");
    await pass(1500);
  };
  await enter("wrong");
  expect(screen.getByPlaceholderText("请输入访问密码").props.value).toBe("");
  await enter("camera88");
  expect(screen.queryByText("确 定")).toBeNull();
  expect(isLit()).toBe(false);
  await tap("存储卡状态指示灯");
  await pass(1000);
  expect(isLit()).toBe(true);
  expect(camera?.light).toBe("1");
  expect(toasts(phone)).toEqual(["设置成功"]);
});

test.each([
  ["存储卡状态指示灯", "设置成功"],
  ["存储管理", "存储容量"],
  ["高级设置", "完成"],
])("%s: a camera that wants its password again is asked for it in words", async (row, reached) => {
  const { phone, camera } = await atSettings("c5d20a17");
  Object.assign(camera!, { loggedIn: false, password: "camera88" });
  await tap(row);
  await pass(2000);
  expect(toasts(phone)).toEqual(["摄像机需要验证访问密码"]);
  expect(isOpen()).toBe(true);
  await type("请输入访问密码", "camera88");
  await tap("确 定");
  await pass(2000);
  await tap(row);
  await pass(2000);
  expect(toasts(phone).includes(reached) || shows(reached)).toBe(true);
});

test("the password is typed in peace, whatever a closed screen still hears", async () => {
  const { phone, camera } = await atSettings("c5d20a17");
  const answerLate = () =>
    phone.answer(`CameraXMManager.request ${XMRequestCode.GET_STORAGE_CONFIG}`, { delay: 3000 });
  const typeInPeace = async () => {
    await pass(1500);
    await type("请输入访问密码", "camera88");
    await pass(3000);
    expect(screen.getByPlaceholderText("请输入访问密码").props.value).toBe("camera88");
  };
  await tap("存储管理");
  await pass(2000);
  Object.assign(camera!, { loggedIn: false, password: "camera88" });
  answerLate();
  for (const press of ["录像满时", "停止录像", "确定"]) await tap(press);
  await typeInPeace();
  await tap("确 定");
  await pass(2000);

  answerLate();
  await tap("存储管理");
  await pass(1000);
  await pressBackKey();
  camera!.loggedIn = false;
  await tap("存储卡状态指示灯");
  await typeInPeace();
});

test("who doesn't know the password leaves", async () => {
  await atSettings("c5d20a18");
  await tap("取 消");
  await pass(1000);
  expect(isOpen()).toBe(false);
});

test("out of reach a camera can be tried again, looked up and deleted, and nothing else", async () => {
  const { phone, told, camera } = await atSettings("c5d20a19");
  await rename("书房");
  await tap("清空");
  expect(toasts(phone)).toEqual([FAILED, FAILED]);
  const opening = () =>
    ["存储管理", "高级设置", "密码管理", "设备信息"].filter(name => screen.queryByRole("button", { name }));
  expect(opening()).toEqual(["设备信息"]);
  await tap("设备信息");
  await pass(1000);
  expect(screen.getByText("V01-A1170801.1")).toBeTruthy();
  await pressBackKey();
  await pass(1000);

  if (camera) camera.reach = "prompt";
  await tap("重试");
  await pass(1000);
  expect(screen.queryByText("重试")).toBeNull();
  expect(opening()).toHaveLength(4);
  await rename("书房");
  expect(camera?.name).toBe("书房");

  await tap("删除设备");
  await tap("确定");
  await pass(1500);
  expect(asked(phone, XMRequestCode.DELETE_XMDEVICE)).toEqual([
    { sn: "c5d20a19", deviceName: "客厅摄像机", deviceNo: "n1", usedType: "1", roomCode: FB().roomCode },
  ]);
  expect(isOpen()).toBe(false);
  expect(told.deleteCamera).toHaveBeenCalledTimes(1);
  expect(told.modifyName).not.toHaveBeenCalled();
});

test("a new password is checked before it is sent, and sent once", async () => {
  const phone = open({ route: "XMPasswordManage", params: { sn: "c5d20a18" } });
  const camera = phone.estate.cameras.find("c5d20a18");
  if (camera) camera.loggedIn = true;
  await pass(1000);
  const enter = async (old: string, fresh: string, again: string) => {
    await type("旧密码", old);
    await type("新密码", fresh);
    await type("确认新密码", again);
    await tap("确定");
  };
  await enter("camera88", "123456", "");
  await enter("camera88", "123456", "12345");
  await enter("camera88", "123456", "camera88");
  await enter("camera88", "123456", "654321");
  await enter("", "123456", "123456");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone)).toEqual([
    "请输入完整信息",
    "密码长度不能少于6位",
    "新密码不能与旧密码一样",
    "新密码不一致，请重新输入",
    "旧密码错误",
  ]);
  expect(asked(phone, XMRequestCode.UPDATE_DEVICEPASSWORD)).toEqual([
    { oldPsw: "", newPsw: "123456", sn: "c5d20a18" },
  ]);
  await enter("camera88", "123456", "123456");
  await pass(1500);
  expect(camera?.password).toBe("123456");
  expect(screen.queryByText("密码管理")).toBeNull();
});
