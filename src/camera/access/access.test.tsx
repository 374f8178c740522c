/*
 * Runs the password screen and the settings screen against a simulated phone, whose SDK and cloud
 * keep a home with a cat-eye. `phone.answer` scripts a refusal or a loss for the next matching
 * request, and `pass` lets the time go by that the screens need. The tests then compare the
 * requests sent, the messages shown, the events heard and what the SDK has kept.
 */
import { screen } from "@testing-library/react-native";
import { askedSdk, open, pass, pressBackKey, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import { events } from "../../host/events";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";

type Phone = ReturnType<typeof open>;

const asked = (phone: Phone, requestId: XMRequestId) => askedSdk(phone, "CatEyeXMManager", requestId);

/** The settings of the home's cat-eye, as its opener would show them. */
async function atSettings(added: object = {}) {
  // Stand for the callbacks that the opening screens pass as parameters, so that the tests can
  // count who is told.
  const told = { refreshList: jest.fn(), updateAutomaticInfo: jest.fn(), refreshAlarmList: jest.fn() };
  const changed: unknown[] = [];
  // `added` is spread last, so a test can add `isAdd` or replace a callback.
  const phone = open({ route: "AIotCatEyeDevInfoPage", device: "cat-eye", params: { ...told, ...added } });
  events.listen("updateMain", change => changed.push(change));
  await pass(1000);
  // Looks for the screen's title, and is a function because the answer changes during a test.
  const isOpen = () => shows("修改设备信息");
  return { phone, told, changed, isOpen };
}

test("a new device gets a password that was typed twice, then its name in both places", async () => {
  const device = { sn: "7a21f0c9", deviceName: "智能猫眼", deviceId: "cat-eye" };
  const params = { device, xmType: DeviceCategory.CAT_EYE };
  const phone = open({ route: "AIotXMSetPasswordPage", params });
  await pass(1000);
  const enter = async (first: string, second: string) => {
    await type("访问密码", first);
    await type("确认访问密码", second);
    await tap("确定");
  };
  await enter("", "123456");
  await enter("12345", "123456");
  // This pair matches, but has five characters where six are needed. None of the three pairs shows
  // up among the SDK's requests below.
  await enter("12345", "12345");
  expect(toasts(phone)).toEqual(["密码不一致，请重新输入", "密码长度不能小于6位"]);

  await pressBackKey();
  expect(screen.getByText("是否确定放弃设置密码？")).toBeTruthy();
  // Declining keeps the form open, which the tries below rely on.
  await tap("取消");

  // The device takes it, though no answer comes.
  phone.answer(`CatEyeXMManager.request ${XMRequestCode.UPDATE_DEVICEPASSWORD}`, { lost: "answer" });
  await enter("654321", "654321");
  // Outlasts the wait for an answer, so that the form takes the next try.
  await pass(31_000);
  // The next one never reaches it.
  phone.answer(`CatEyeXMManager.request ${XMRequestCode.UPDATE_DEVICEPASSWORD}`, { lost: true });
  await enter("111111", "111111");
  await pass(31_000);
  await enter("123456", "123456");
  await tap("确定");
  await pass(1500);
  // The fields that the four requests share. The first two entries replace `newPsw` after the
  // spread.
  const change = { newPsw: "123456", sn: "7a21f0c9", usedType: "2" };
  // The last password goes out twice. The device has taken "654321" unheard, so an empty old
  // password no longer fits, while "654321" does. "111111" was never set and isn't needed as an
  // old one.
  expect(asked(phone, XMRequestCode.UPDATE_DEVICEPASSWORD)).toEqual([
    { ...change, newPsw: "654321", oldPsw: "" },
    { ...change, newPsw: "111111", oldPsw: "" },
    { ...change, oldPsw: "" },
    { ...change, oldPsw: "654321" },
  ]);
  expect(phone.estate.cameras.find("7a21f0c9")?.password).toBe("123456");

  // Empties the log in place, so that the checks below see only what the settings screen sends.
  phone.requests.length = 0;
  await tap("完成");
  await pass(1500);
  // The name wasn't edited, yet it is sent to the SDK and to the cloud.
  expect(asked(phone, XMRequestCode.UPDATE_DEVICENAME)).toEqual([{ newName: "智能猫眼", sn: "7a21f0c9" }]);
  expect(sentTo(phone, "updateDevName")).toMatchObject([{ deviceId: "cat-eye", deviceName: "智能猫眼" }]);
  expect(screen.queryByText("修改设备信息")).toBeNull();
});

test("a new device keeps the name that it was shown with, also when the resident goes back", async () => {
  const { phone, changed } = await atSettings({ isAdd: true });
  // Going back without 完成 must still save the name, because `isAdd` marks the device as new.
  await tap("返回");
  await pass(1000);
  expect(sentTo(phone, "updateDevName")).toMatchObject([{ deviceId: "cat-eye", deviceName: "智能猫眼" }]);
  expect(changed).toEqual([1]);
});

test("name and room are saved after the screen has gone, and the openers hear of both", async () => {
  const { phone, told, changed, isOpen } = await atSettings();
  await type("设备名称", "门口猫眼");
  await tap("办公室");
  await tap("完成");
  await pass(2000);
  expect(isOpen()).toBe(false);
  expect(phone.estate.cameras.find("7a21f0c9")?.name).toBe("门口猫眼");
  expect(sentTo(phone, "updateDevName")).toMatchObject([{ deviceName: "门口猫眼" }]);
  expect(sentTo(phone, "appointDevGroup")).toMatchObject([
    { groupName: "办公室", groupId: "", offGroupId: "" },
  ]);
  // Name and room are saved separately and may finish in either order, so the events are sorted
  // first.
  expect(changed.sort()).toEqual([1, 3]);
  expect(told.refreshList).toHaveBeenCalledTimes(2);
  // Two calls in any order: one brings the new name, the other has no arguments.
  expect(told.updateAutomaticInfo.mock.calls).toEqual(expect.arrayContaining([["门口猫眼"], []]));
  expect(told.refreshAlarmList).toHaveBeenCalledTimes(1);
  expect(phone.host.loading).toBe("none");
});

test("a name that the SDK refuses never reaches the cloud", async () => {
  const { phone, changed } = await atSettings();
  // Without its cameras the simulated SDK no longer knows the serial and refuses the new name.
  phone.estate.cameras.cameras = [];
  await type("设备名称", "门口猫眼");
  await tap("完成");
  await pass(2000);
  expect(toasts(phone)).toEqual(["设备不存在"]);
  // The SDK is asked first, so its refusal must stop the cloud's request.
  expect(sentTo(phone, "updateDevName")).toEqual([]);
  expect(changed).toEqual([]);
});

test("a deletion goes through the cloud to the SDK, and only then leaves", async () => {
  const { phone, told, changed, isOpen } = await atSettings();
  const remove = async () => {
    await tap("删除设备");
    await tap("删除");
    await pass(2000);
  };
  // Holds for one request: the second `remove` below gets through.
  phone.answer("delDevById", { code: "02005", msg: "离线" });
  await remove();
  expect(toasts(phone)).toEqual(["网关离线，无法删除子设备"]);
  // The SDK must keep the camera as long as the cloud still has it in the home.
  expect(asked(phone, XMRequestCode.DELETE_XMDEVICE)).toEqual([]);
  expect(isOpen()).toBe(true);

  await remove();
  expect(phone.estate.cameras.find("7a21f0c9")).toBeUndefined();
  expect(isOpen()).toBe(false);
  expect(changed).toEqual([1]);
  expect(told.refreshList).toHaveBeenCalledTimes(1);
  expect(told.refreshAlarmList).not.toHaveBeenCalled();
});

// With "answer" the cloud deletes the device and only its reply is lost, so the SDK must drop it
// too. With `true` the request never arrives, so the camera keeps its name and the screen stays.
test.each([
  ["answer", undefined],
  [true, "智能猫眼"],
] as const)(
  "without the cloud's answer (%s) a cat-eye leaves the SDK only if it has left the home",
  async (lost, left) => {
    const { phone, isOpen } = await atSettings();
    phone.answer("delDevById", { lost });
    await tap("删除设备");
    await tap("删除");
    await pass(35_000);
    expect(phone.estate.cameras.find("7a21f0c9")?.name).toBe(left);
    expect(isOpen()).toBe(left !== undefined);
  },
);

test("a deletion that the SDK refuses is told, and the screen stays", async () => {
  const { phone, changed, isOpen } = await atSettings();
  phone.estate.cameras.cameras = [];
  await tap("删除设备");
  await tap("删除");
  await pass(2000);
  // The first message follows the cloud's success, the second the SDK's refusal.
  expect(toasts(phone)).toEqual(["删除成功", "设备不存在"]);
  expect(isOpen()).toBe(true);
  expect(changed).toEqual([]);
  expect(phone.host.loading).toBe("none");
});
