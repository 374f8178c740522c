/*
 * Checks that a slow answer doesn't cover an alarm that arrives while it is awaited. Each case
 * walks to a button, delays the answer to the request behind it, and pushes an alarm in between.
 * The alarm's screen must stay on top until the back key leaves it, and only then does the awaited
 * screen show.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { alarmOf } from "../../simulator/areas/gateway/home/happenings";
import type { OrderedAnswer } from "../../simulator/estate/Orders";
import { open, pass, pressBackKey, shows, tapSlowly } from "../../test/kit";
import { DeviceType } from "./base/FeebiConstants";

const MATCHED = [85, 0, 12, 0, 1, 0, 0, 0, 0, 0, -127, 0, 22];
const REPEATER = { uId: 76291, deviceId: DeviceType.ID_IR_CONTROL_FEEBI, deviceName: "客厅红外转发器" };

test.each<[what: string, path: string[], slow: string, answer: OrderedAnswer, next: string]>([
  [
    "a new door bell",
    ["添加设备", "智能可视门铃", "开始添加", "添加"],
    "feibit/device/add",
    {},
    "成功添加1个设备",
  ],
  [
    "a recognised remote",
    ["设备管理", "编辑客厅红外转发器", "新增＋", "空调", "下一步", "一键匹配"],
    "DevovuVazaroz.request 735",
    { data: MATCHED },
    "保存",
  ],
  [
    "the only repeater",
    ["添加设备", "电视"],
    "DevovuVazaroz.request 428",
    { data: [REPEATER] },
    "修改设备信息",
  ],
])("%s that has been waited for opens once an alarm has been read", async (_, path, slow, answer, next) => {
  const phone = open({ keyPage: "feebismartHome", phone: { os: "android" } });
  await pass(3000);
  await tapSlowly("设置", ...path.slice(0, -1));
  // Set before the last press, which sends the request.
  phone.answer(slow, { ...answer, delay: 5000 });
  // Of several bells the first.
  fireEvent.press(screen.getAllByText(path[path.length - 1])[0]);
  // Far less than the delay of 5000, so the alarm comes first; the 8000 after it let the answer
  // arrive under the alarm.
  await pass(100);
  const { gateway } = phone.estate.gatewayHomes.own;
  phone.emit("pushAlarmMessage", { message: JSON.stringify(alarmOf(gateway, gateway.devices[0])) });
  await pass(8000);
  expect([shows("清空"), shows(next)]).toEqual([true, false]);
  await pressBackKey();
  await pass(1000);
  expect(shows(next)).toBe(true);
});
