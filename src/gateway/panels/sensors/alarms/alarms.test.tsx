/*
 * Checks the wording of records directly through recordTabs, and the alarm pages by tapping
 * through the app against a simulator. Answers prepared with phone.answer are used up in order,
 * one for each matching request; after that the simulator replies from its own data. A test must
 * therefore prepare them before the tap that sends the request.
 */
import { screen } from "@testing-library/react-native";
import { ROOM } from "../../../../../simulator/estate/home/people";
import type { Simulator } from "../../../../../simulator/Simulator";
import { open, pass, pressBackKey, tap, tapSlowly, toasts } from "../../../../../test/kit";
import { DeviceType } from "../../../base/FeebiConstants";
import { recordTabs } from "./recordTabs";

const RETRY = "网络异常，请点击屏幕重试~";

/**
 * Without names it stops at the list of devices; each name is tapped in turn to go further.
 */
async function openAlarms(...names: string[]): Promise<Simulator> {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  await tapSlowly("报警消息", ...names);
  return phone;
}

/** What the cloud answers about a history, in seconds since 1970. */
const history = (Value: number[], Time = Value.map((_, index) => 1_700_000_000 - index)) => ({
  text: JSON.stringify({ Time, Value }),
});

/**
 * An undefined text means that the record isn't shown. A voltage of 31 is divided by 10 and reads
 * 3.1V. For a lock, operation 2 gives 指纹 and value 2 gives 开门, followed by ten spaces and the
 * user; operation 5 leaves the action out.
 */
const cases: [device: object, tab: string, record: object, text?: string][] = [
  [{ zoneType: 43 }, "状态记录", { value: 1 }, "可燃气体报警器状态正常。"],
  [{ zoneType: "43" }, "状态记录", { value: 2 }, "可燃气体报警器发生报警，请立即处理！"],
  [{ zoneType: -32767 }, "状态记录", { value: 1 }, "一氧化碳报警器发生报警，请立即处理！"],
  [{ zoneType: 45 }, "状态记录", { value: 1 }, ""],
  [{}, "电压记录", { value: 31 }, "当前设备电压为3.1V"],
  [{}, "电压记录", { value: 30 }, "当前设备电压为3V"],
  [{ zoneType: 43 }, "状态记录", { value: Number.NaN }, undefined],
  [{}, "低电报警记录", { value: Number.NaN }, undefined],
  [{ deviceId: "10" }, "状态记录", { value: 2, operation: 2, user: 3 }, "指纹开门          用户:3"],
  [{ deviceId: 10 }, "状态记录", { value: 2, operation: 5, user: 3 }, "多重验证开锁          用户:3"],
  [{ deviceId: 10 }, "状态记录", { value: 4, operation: 1, user: 0 }, "          用户:0"],
  [{ deviceId: 10 }, "状态记录", { value: 2, operation: 4, user: Number.NaN }, "远程开门          用户:"],
  [{ deviceId: 10 }, "报警记录", { value: Number.NaN }, "非法操作报警"],
];

test.each(cases)("%j, %s, %j: %s", (device, name, record, text) => {
  // The case is spread last, so its deviceId replaces the sensor's; the record's zeros are
  // replaced in the same way.
  const tabs = recordTabs({ deviceId: DeviceType.ID_SENSOR_ZLL, ...device });
  const tab = tabs.find(one => one.name === name);
  expect(tab?.text({ time: 0, value: 0, operation: 0, user: 0, ...record })).toBe(text);
});

test("only the records that were asked for last show, with their own texts", async () => {
  const phone = await openAlarms("阳台门磁");
  screen.getAllByText("门窗传感器打开，请立即处理！");

  // The late answer goes to the voltage request and the quick one to the percentage request, so
  // the older reply arrives last and must be ignored.
  phone.answer("datahistory", { ...history([31]), delay: 3000 });
  phone.answer("datahistory", history([88]));
  await tap("状态记录");
  // The back key leaves the open choice in place, which is why the next tap still finds its row.
  await pressBackKey();
  await tapSlowly("电压记录");
  expect(screen.queryByText(/门窗传感器/)).toBeNull();
  await tapSlowly("电压记录", "电量百分比记录");
  await pass(3000);
  screen.getByText("当前设备剩余电量为百分之88");
  expect(screen.queryByText(/电压为/)).toBeNull();
});

test("records are cleared when the cloud has done so, and those of no other kind", async () => {
  const phone = await openAlarms("阳台门磁");
  // An error message and a reply that isn't JSON must both count as a refusal and leave the
  // records on view.
  phone.answer("datadelhistory", { text: '{"ErrorMsg":"Password error"}' });
  phone.answer("datadelhistory", { text: "<html>" });
  await tapSlowly("清空", "确定", "清空", "确定");
  expect(toasts(phone)).toEqual(["删除数据失败", "删除数据失败"]);
  screen.getAllByText("门窗传感器打开，请立即处理！");
  // No prepared answer is left, so this deletion succeeds.
  await tapSlowly("清空", "确定");
  screen.getByText("暂无报警记录");
  // Another kind still has its records, since the deletion names a single type.
  await tapSlowly("状态记录", "电压记录");
  screen.getAllByText("当前设备电压为3V");
});

test("what doesn't arrive isn't empty", async () => {
  const phone = await openAlarms();
  // Lamps and curtains raise no alarms.
  expect(screen.queryByText("书房灯")).toBeNull();
  // The decryption fails first and the history request after it; both give the same toast, and the
  // retry then loads the records.
  phone.answer("DevovuVazaroz.decryptStr", { error: "failed" });
  phone.answer("datahistory", { text: '{"ErrorMsg":"Password error"}' });
  await tapSlowly("厨房燃气", "厨房燃气");
  expect(toasts(phone)).toEqual(["获取数据失败，请重新获取", "获取数据失败，请重新获取"]);
  await tapSlowly(RETRY);
  screen.getAllByText("可燃气体报警器发生报警，请立即处理！");

  await pressBackKey();
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  // Back on the home page, the device list itself now fails once and must offer a retry, not claim
  // to be empty.
  phone.answer("DevovuVazaroz.request 310", { code: "500" });
  await tapSlowly("报警消息", RETRY);
  screen.getByText("厨房燃气");
});

test("a house of which the home knows nothing yet doesn't count as one without alarms", async () => {
  open({
    keyPage: "feebismartHome",
    prepare: phone => phone.answer("feibit/checkgateway", { code: "500" }),
  });
  await pass(3000);
  await tapSlowly("报警消息");
  expect(screen.queryByText("当前暂无报警消息")).toBeNull();
  screen.getByText(RETRY);
});

test("a tapped alarm leads to the history of its device", async () => {
  const phone = open({ keyPage: "feebismartHome" });
  await pass(3000);
  const gateway = phone.estate.gatewayHomes.gatewayIn(ROOM);
  const lock = gateway?.devices.find(({ deviceName }) => deviceName === "入户门锁");
  const alarm = { From: gateway?.account, uuid: lock?.uId, content: "门锁报警" };
  phone.emit("pushAlarmMessage", { message: JSON.stringify(alarm) });
  await pass(2500);
  // The pattern allows for the run of spaces that lockText puts before the user.
  screen.getAllByText(/^指纹开门 +用户:1$/);
});
