/*
 * Opens the lock's record screen with and without a device id, and checks what is shown, cleared
 * and requested.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, tap, toasts } from "../../../../test/kit";

const route = "AIoTWifiLockAlarmLogListPage";
/**
 * Leaving out the id makes the demonstration lock; the name serves as the screen's title.
 */
const recordsOf = (deviceId?: string) => ({
  deviceAlarmInfo: { deviceId, automaticName: "开锁记录" },
  isPush: false,
});

test("a lock's records are shown alone, and cleared from the title bar", async () => {
  const phone = open({
    route,
    params: recordsOf("lock"),
    // The record is put in place before the screen opens, so that the first load finds it.
    prepare: ({ estate }) =>
      estate.home.alarms.unshift({ deviceId: "lock", timestamp: Date.now(), desc: "指纹开锁" }),
  });
  expect(screen.getByText("开锁记录")).toBeTruthy();
  await pass(300);
  expect(screen.getByText(/指纹开锁/)).toBeTruthy();
  expect(screen.queryByText("报警记录")).toBeNull();
  await tap("清空记录");
  await tap("清空");
  expect(toasts(phone)).toEqual(["清空成功！"]);
  expect(screen.getByText("设备暂无报警记录")).toBeTruthy();
});

test("a demonstration lock has no records, and asks for none", async () => {
  const phone = open({ route, params: recordsOf() });
  await tap("清空记录");
  await pass(300);
  expect(screen.getByText("设备暂无报警记录")).toBeTruthy();
  // Holds although "清空记录" was pressed: without an id the press doesn't even ask for confirmation.
  expect(phone.requests).toEqual([]);
});
