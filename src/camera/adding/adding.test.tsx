/*
 * Takes cameras from the pairing guide over the Wi-Fi form to the access password, on a simulated
 * phone. `sdk.pairing` decides how a device behaves while it joins, and `phone.answer` how the
 * cloud replies to its registration. Most cases are about timing: answers that are lost, late, or
 * arrive after the resident has cancelled or left.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, pressBackKey, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import type { RouteName } from "../../common/Navigation";
import { events } from "../../host/events";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { FB } from "../../smartHome/FB";

const PASSWORD_HINT = "为了您的摄像机安全，请设置访问密码";

/** At the form, with the Wi-Fi's password typed, unless told otherwise. */
async function atForm(xmType = DeviceCategory.CAT_EYE, password = "12345678") {
  const phone = open({ route: "AIotCatEyeWifiPage", params: { xmType } });
  await pass(1000);
  await type("WiFi密码", password);
  // Reads the log at each call, so it also sees registrations sent later.
  const registrations = () => sentTo(phone, "createVirtualDev");
  return { phone, sdk: phone.estate.cameras, registrations };
}

const atPassword = () => shows(PASSWORD_HINT);
const isCounting = () => shows("正在添加设备");

test.each<[route: RouteName, title: string, productKey: string]>([
  ["AIoTCatEyePage", "添加WIFI智能猫眼", "i0981351trt71548jb19jo6zsp0m70qn"],
  ["AIotXMDoorBellPage", "添加WIFI智能可视门铃", "c6744830gpk03313wc56zr7fdo7u53ze"],
  ["AIotXMCameraPage", "添加WIFI智能摄像头", "b8829840kse79493qc58pi4ynq2k59mg"],
])("%s leads over the Wi-Fi to the access password", async (route, title, productKey) => {
  const phone = open({ route });
  await pass(1000);
  await tap("下一步");
  // The first tap came before the confirmation, so it must not have opened the form.
  expect(screen.queryByText("开始为设备配网")).toBeNull();
  await tap("已确认上述操作");
  await tap("下一步");
  await pass(1000);
  await type("WiFi密码", "12345678");
  const changed = jest.fn();
  events.listen("updateMain", changed);
  await tap("开始为设备配网");
  await pass(6000);

  expect(screen.getByText(title)).toBeTruthy();
  expect(atPassword()).toBe(true);
  // The newest camera in the SDK is the one that has just joined. The cloud must get its serial
  // with "XM-ID" in front.
  const { sn } = phone.estate.cameras.cameras.at(-1) ?? {};
  const devices = [{ uuid: `XM-ID${sn}`, productKey, desc: { sn: `XM-ID${sn}` } }];
  expect(sentTo(phone, "createVirtualDev")).toEqual([
    { userId: "aiot-1001", familyGroup: "group-home", devices },
  ]);
  // One event, with the value of `HomeChange.devices`.
  expect(changed.mock.calls).toEqual([[1]]);
});

// Only "431" means that the device is bound already. "200" fails as well here: the empty list has
// no first record, so there is no `deviceId` to go on with.
test.each([
  ["431", "猫眼已被绑定，请从设备列表删除猫眼后再重新添加"],
  ["500", "建议猫眼重置初始化后重新添加"],
  ["200", "建议猫眼重置初始化后重新添加"],
])("a registration that ends with %s leaves the form as it was", async (code, text) => {
  const { phone } = await atForm();
  phone.answer("createVirtualDev", { code, data: [] });
  await tap("开始为设备配网");
  await pass(6000);
  expect(screen.getByText(text)).toBeTruthy();
  await tap("知道了");
  // The password is in the page's state, so it survives the countdown that took the form's place.
  expect(screen.getByLabelText("WiFi密码").props.value).toBe("12345678");
  await tap("开始为设备配网");
  await pass(6000);
  expect(atPassword()).toBe(true);
});

// With `true` the cloud never got the request and the next try registers the device. With "answer"
// it is registered already, and the next try has to find it in the home.
test.each([true, "answer"] as const)(
  "a device whose registration was lost gets into the home with the next try: %s",
  async lost => {
    const { phone, sdk } = await atForm();
    phone.answer("createVirtualDev", { lost });
    await tap("开始为设备配网");
    await pass(36_000);
    screen.getByText("设备可能已添加，无需重置，请稍后再次添加");
    await tap("知道了");
    // It is on the Wi-Fi already.
    sdk.pairing = "never";
    // The page remembers the joined camera and goes straight to the registration. If it asked the
    // SDK again, "never" would leave it counting.
    await tap("开始为设备配网");
    await pass(1000);
    expect(atPassword()).toBe(true);
  },
);

test("a lost registration doesn't make a camera new that the home has had before", async () => {
  const { phone, sdk } = await atForm();
  // The camera that joins is one that the home has already. Its old record must not pass for the
  // result of the lost try, so the second try ends with the cloud's refusal.
  sdk.pairing = "known";
  phone.answer("createVirtualDev", { lost: true });
  await tap("开始为设备配网");
  await pass(36_000);
  await tap("知道了");
  await tap("开始为设备配网");
  await pass(1000);
  screen.getByText("猫眼已被绑定，请从设备列表删除猫眼后再重新添加");
});

test("without an answer the attempt ends with the time, however late the host is", async () => {
  const { phone, sdk } = await atForm();
  sdk.pairing = "never";
  await tap("开始为设备配网");
  // The countdown runs for 100 seconds: it still shows at 100 and has gone at 101, when its end
  // cancels the attempt and stops the SDK once.
  await pass(100_000);
  expect(isCounting()).toBe(true);
  await pass(1000);
  expect(isCounting()).toBe(false);
  expect(callsOf(phone, "CatEyeXMManager.stopQuickSetting")).toHaveLength(1);
  expect(toasts(phone)).toEqual([]);
});

test("a device that joins after the attempt was given up still leads on", async () => {
  const { sdk, registrations } = await atForm();
  // This device joins even though the SDK was told to stop. Cancelling only hides the countdown,
  // while `start` goes on waiting and registers what comes.
  sdk.pairing = "stubborn";
  await tap("开始为设备配网");
  await tap("取消");
  await pass(16_000);
  expect(registrations()).toHaveLength(1);
  expect(atPassword()).toBe(true);
});

test("a device that joins after the screen was left is registered where it was added, and opens nothing", async () => {
  const { registrations } = await atForm();
  await tap("开始为设备配网");
  await pressBackKey();
  // The home changes before the device has joined. The registry took its home when the screen was
  // made, so the camera still goes to "group-home".
  FB().currentHomeGroup = { groupId: "group-parents", groupName: "爸妈家", identity: 1 };
  await pass(6000);
  expect(registrations()).toMatchObject([{ familyGroup: "group-home" }]);
  expect(atPassword()).toBe(false);
});

test("the late failure of a cancelled attempt is told, and the next attempt goes on", async () => {
  const { phone } = await atForm();
  const answers: ((error: string) => void)[] = [];
  // Keeps the callbacks instead of answering, so that the test chooses when each attempt ends.
  phone.estate.cameras.startQuickSetting = (_wifi, _password, _house, answer) => void answers.push(answer);
  await tap("开始为设备配网");
  await tap("取消");
  await tap("开始为设备配网");
  // Belongs to attempt 1 while attempt 2 is running: the message is shown, but the numbers differ
  // and the countdown stays.
  answers[0](JSON.stringify({ msg: "EE_TIMEOUT", desc: "设备配网失败" }));
  await pass(100);
  expect(toasts(phone)).toEqual(["设备配网失败"]);
  expect(isCounting()).toBe(true);
  // Attempt 2 is the current one, so its failure does end the countdown.
  answers[1](JSON.stringify({ desc: "密码错误" }));
  await pass(100);
  expect(isCounting()).toBe(false);
});
