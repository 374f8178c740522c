import { fireEvent, screen } from "@testing-library/react-native";
import { ROOM } from "../../../simulator/estate/home/people";
import { gatewayHouses } from "../../../simulator/host/houses";
import {
  askedSdk,
  callsOf,
  open,
  pass,
  pressBackKey,
  shows,
  tap,
  tapSlowly,
  toasts,
  type,
} from "../../../test/kit";
import { XMRequestCode } from "../../host/XMRequestCode";
import { GatewayChange, takeChanges } from "../../smartHome/gatewayChanges";
import { SessionBag } from "../../smartHome/SessionBag";

const atPassword = () => screen.queryByPlaceholderText("请设置访问密码") !== null;
const isWaiting = () => shows("正在添加设备");
const hasFailed = () => shows("添加失败原因提示");
const typedWifi = () => screen.getByPlaceholderText("请输入WiFi密码").props.value;

/** At the form for the Wi-Fi's password. */
async function atForm(password = "12345678") {
  const phone = open({ route: "XMConnectCamera", params: {} });
  await pass(1000);
  await type("请输入WiFi密码", password);
  return phone;
}

test("a new camera is brought onto the Wi-Fi, gets a password, and may be renamed", async () => {
  const phone = open({ route: "XMAddCameraPage", params: {}, prepare: ({ host }) => host.joinWifi("") });
  await pass(1000);
  // The home of another house lies over this one for a while.
  SessionBag.houseId = gatewayHouses.parents.rid;
  await tap("开始添加");
  expect(shows(/^提示：手机必须关联至WiFi后/)).toBe(true);
  phone.host.joinWifi("JinXiu-1201");
  await tap("开始添加");
  await pass(1000);
  await type("请输入WiFi密码", "12345678");
  takeChanges();
  await tap("确定");
  await pass(6000);
  // The home lists it from now on, also without a password.
  expect([...takeChanges()]).toEqual([GatewayChange.devices]);
  expect(askedSdk(phone, "CameraXMManager", XMRequestCode.ADD_XMDEVICE)).toEqual([
    { password: "12345678", houseId: ROOM, usedType: "1" },
  ]);
  expect(atPassword()).toBe(true);

  for (const leave of [pressBackKey, () => tap("返回")]) {
    await leave();
    expect(screen.getByText("是否确定放弃设置密码？")).toBeTruthy();
    await tap("取消");
  }
  await type("请设置访问密码", "123456");
  await type("请再次确认访问密码", "123456");
  await tap("确定");
  await pass(1500);
  const camera = phone.estate.cameras.cameras.at(-1);
  expect(camera?.password).toBe("123456");

  await tap("前往修改设备信息");
  await pass(2000);
  await type("设备名称", "阁楼");
  fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
  await pass(500);
  // The header's own way back, as on an iPhone.
  await tap("返回");
  await pass(1000);
  expect(screen.getByText("阁楼")).toBeTruthy();
  expect(camera?.name).toBe("阁楼");
  await tap("完成");
  await pass(1000);
  expect(callsOf(phone, "CameraXMManager.refreshCameraList")).toHaveLength(1);
  expect(screen.queryByText("成功添加1个设备")).toBeNull();
});

test("the first camera of a house shows on its home at once", async () => {
  const phone = open({
    keyPage: "feebismartHome",
    prepare: ({ estate }) => Object.assign(estate.gatewayHomes, { lastHouse: gatewayHouses.second.rid }),
  });
  await pass(3000);
  await tapSlowly("添加智能摄像头", "开始添加");
  await type("请输入WiFi密码", "12345678");
  await tap("确定");
  await pass(6000);
  await pressBackKey();
  await tapSlowly("确定", "返回", "返回");
  screen.getByText(phone.estate.cameras.cameras.at(-1)!.name);
});

test("a camera that never joins ends in the reasons, and back leads to what was typed", async () => {
  const phone = await atForm();
  phone.estate.cameras.pairing = "never";
  await tap("确定");
  await pass(59_000);
  expect(isWaiting()).toBe(true);
  await pass(1000);
  expect(hasFailed()).toBe(true);
  expect(callsOf(phone, "CameraXMManager.stopQuickSetting")).toHaveLength(1);
  await pressBackKey();
  expect(typedWifi()).toBe("12345678");
});

test("a cancelled attempt may still succeed; its failure doesn't end the next one", async () => {
  const phone = await atForm();
  const answers: ((error: string | null, result?: string) => void)[] = [];
  phone.estate.cameras.startQuickSetting = (_wifi, _password, _house, answer) => void answers.push(answer);
  const fail = async (attempt: number) => {
    answers[attempt](JSON.stringify({ desc: "设备配网失败" }));
    await pass(100);
  };
  await tap("确定");
  await tap("取消");
  await fail(0);
  expect(hasFailed()).toBe(false);
  await tap("确定");
  await tap("取消");
  await tap("确定");
  await fail(1);
  expect(isWaiting()).toBe(true);
  await fail(2);
  expect(hasFailed()).toBe(true);
  expect(toasts(phone)).toEqual([]);

  await pressBackKey();
  await tap("确定");
  await tap("取消");
  answers[3](null, JSON.stringify({ sn: "d8f34409", name: "" }));
  await pass(1000);
  expect(atPassword()).toBe(true);
});
