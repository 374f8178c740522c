/*
 * Drives whole flows on a simulated phone and lays an alarm over each moment at which a camera
 * still has to answer. A test brings a flow to such a moment and hands over to readAlarm, which
 * lets the answer arrive beneath the alarm and then goes back to the step that must follow. Delays
 * and order matter: what is to happen under the alarm has to be set up before it opens.
 */
import { screen } from "@testing-library/react-native";
import { alarmOf } from "../../simulator/areas/gateway/home/happenings";
import { open, pass, pressBackKey, shows, tap, tapSlowly, type } from "../../test/kit";
import { XMRequestCode } from "../host/XMRequestCode";

// Whatever a camera answers while an alarm is read, the alarm stays, and the next step comes when the resident is back.

type Phone = ReturnType<typeof open>;

const CLOUD_ALARM = "报警记录";
const GATEWAY_ALARM = "最近一个月";
const PASSWORD_HINT = "为了您的摄像机安全，请设置访问密码";

/** The resident opens an alarm, reads it until the camera has answered, and goes back to what must be there then. */
async function readAlarm(phone: Phone, alarm: string, next: string) {
  // The two alarms come by different ways: one as a pushed screen, the other as a host event that
  // carries its message as JSON text.
  if (alarm === CLOUD_ALARM) phone.push("alarm", true);
  else {
    const { gateway } = phone.estate.gatewayHomes.own;
    const device = gateway.devices.find(({ deviceName }) => deviceName === "厨房烟感");
    phone.emit("pushAlarmMessage", { message: JSON.stringify(alarmOf(gateway, device!)) });
  }
  // Long enough for the 5 seconds by which givePassword delays its answer, so that answer comes
  // while the alarm is open.
  await pass(12_000);
  screen.getByText(alarm);
  // Checked before going back: otherwise a step that had already replaced the alarm could go
  // unnoticed.
  expect(shows(next)).toBe(false);
  await pressBackKey();
  await pass(1000);
  screen.getByText(next);
}

async function givePassword(phone: Phone, module: string) {
  await type("请设置访问密码", "123456");
  await type("请再次确认访问密码", "123456");
  // Ordered ahead of the tap that sends the request.
  phone.answer(`${module}.request ${XMRequestCode.UPDATE_DEVICEPASSWORD}`, { delay: 5000 });
  await tap("确定");
}

async function addCatEye() {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly("添加", "智能安防", "雄迈智能猫眼", "已确认上述操作", "下一步");
  await type("WiFi密码", "12345678");
  await tap("开始为设备配网");
  return phone;
}

test("a new cat-eye gets its password and its name", async () => {
  const phone = await addCatEye();
  await readAlarm(phone, CLOUD_ALARM, PASSWORD_HINT);
  await givePassword(phone, "CatEyeXMManager");
  await readAlarm(phone, CLOUD_ALARM, "修改设备信息");
});

test("a cat-eye that was refused is told of", async () => {
  const phone = await addCatEye();
  // The refusal is set once the set-up has begun, so the request it is meant for must still be
  // ahead.
  phone.answer("createVirtualDev", { code: "431" });
  await readAlarm(phone, CLOUD_ALARM, "添加失败");
});

test("a new camera of the gateway's home gets its password", async () => {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  await tapSlowly("添加设备或房间", "添加设备", "智能摄像机", "开始添加");
  await type("请输入WiFi密码", "12345678");
  await tap("确定");
  await readAlarm(phone, GATEWAY_ALARM, PASSWORD_HINT);
  await givePassword(phone, "CameraXMManager");
  await readAlarm(phone, GATEWAY_ALARM, "成功添加1个设备");
});

test("a camera asks for its password in its settings", async () => {
  const phone = open({ keyPage: "feebismartHome" });
  const camera = phone.estate.cameras.find("c5d20a18")!;
  // Set before the settings are opened, so that the question for the password falls into the time
  // of the alarm.
  camera.reach = "late";
  await pass(3000);
  await tapSlowly("设置", "设备管理", "编辑门口摄像机");
  const question = "请输入摄像机访问密码";
  await readAlarm(phone, GATEWAY_ALARM, question);
  await type("请输入访问密码", "camera88");
  await tap("确 定");
  await pass(17_000);

  await tapSlowly("存储管理");
  // The password was accepted earlier in this test; dropping the login makes the storage screen
  // ask for it again.
  camera.loggedIn = false;
  await readAlarm(phone, GATEWAY_ALARM, question);
  // The question comes instead of the storage figures, not along with them.
  expect(shows("存储容量")).toBe(false);
});
