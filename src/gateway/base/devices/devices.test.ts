/*
 * Checks the look-up helpers for gateway devices against fixed inputs: climate readings, names,
 * pictures, captions, home visibility, rooms and reachability. Most cases pass the same code as a
 * number and as text, because both forms occur in device records. The tests share no state; each
 * builds its own devices, and the last one changes a device between two calls.
 */
import { DeviceType } from "../FeebiConstants";
import type { FeebiDevice } from "../records";
import { climateOf } from "./climate";
import { inRoom, withRooms } from "./deviceKey";
import { followRepeaters, isOffline } from "./deviceState";
import { FeebiUtils } from "./FeebiUtils";

const { ID_SENSOR_ZLL, SENSOR_CO, SENSOR_CO2, SENSOR_SMOKE2, ID_IR_CONTROL_FEEBI, IR_TV } = DeviceType;

test("a sensor's reading holds a temperature below zero and a humidity", () => {
  // Humidity sits in the upper 16 bits and temperature in the lower 16, both in hundredths: 4000
  // gives 40 and 2400 gives 24.
  expect(climateOf(4000 * 65_536 + 2400)).toEqual({ temperature: 24, humidity: 40 });
  // The SDK may hand the same bits over as a signed number.
  expect(climateOf(((60_00 << 16) | (-300 & 0xffff)) >> 0)).toEqual({ temperature: -3, humidity: 60 });
  // Subtracting 2 ** 32 leaves the lower 32 bits as they were, so the humidity is still 90. The
  // 2051 stands for 20.51 degrees and is expected as the whole number 21.
  expect(climateOf(((90_00 << 16) | 2051) - 2 ** 32)).toEqual({ temperature: 21, humidity: 90 });
});

test("kinds count as numbers and as texts; a carbon monoxide alarm has two codes", () => {
  for (const zone of [SENSOR_CO, SENSOR_CO2, String(SENSOR_CO2)]) {
    expect(FeebiUtils.getDeviceType("1026", zone)).toBe("一氧化碳传感器");
    expect(FeebiUtils.getDevicePicList(1, ID_SENSOR_ZLL, zone, 1)[3]).toBe("一氧化碳异常报警");
    expect(FeebiUtils.getTaskConditionIndicate(ID_SENSOR_ZLL, zone)).toContain("一氧化碳泄露");
  }
  // This second smoke code has no entry in `sensorNames` or `sensorPictures`, so the name is the
  // general one and the picture is undefined.
  expect(FeebiUtils.getDeviceType(ID_SENSOR_ZLL, SENSOR_SMOKE2)).toBe("传感器");
  expect(FeebiUtils.getDeviceTypeImg(ID_SENSOR_ZLL, SENSOR_SMOKE2)).toBeUndefined();
  // 0 is a real kind and may have a timer, while an empty text means that the kind is missing.
  expect([FeebiUtils.isAddTimer(0), FeebiUtils.isAddTimer(""), FeebiUtils.isCanChgRoom("")]).toEqual([
    true,
    false,
    true,
  ]);
  expect([355, "355"].map(FeebiUtils.isRrReperter)).toEqual([true, false]);
  expect([355, "355"].map(FeebiUtils.isCanChgRoom)).toEqual([true, true]);
});

test("an automation without a device is an example or runs by the clock", () => {
  const caption = (type: number, kind: number) => FeebiUtils.getDevicePicList(type, kind, Number.NaN, 0)[3];
  // Types 1 to 3 have captioned examples. Type 4 has an example with an empty caption, and 9 has
  // none, so it gets the plain timer card, whose caption is empty too.
  expect([1, 2, 3, 4, 9].map(type => caption(type, Number.NaN))).toEqual([
    "回家打开门锁",
    "门窗传感器分开",
    "按下紧急求救器按钮",
    "",
    "",
  ]);
  expect(caption(1, 10)).toBe("回家打开门锁");
});

test("the home shows what can be used there", () => {
  const shown: FeebiDevice[] = [
    { deviceId: 353 },
    { deviceId: "0" },
    { deviceId: 1026, zoneType: 21 },
    { deviceType: "6", sn: "c1" },
    { deviceType: 999 },
    { deviceType: "64260" },
  ];
  const hidden: FeebiDevice[] = [
    { deviceId: 355 },
    { deviceId: 81 },
    { deviceId: 1026, zoneType: 40 },
    { deviceType: "6" },
    {},
  ];
  // The hidden devices come first, so the result shows both that they are dropped and that the
  // rest keep their order.
  expect(FeebiUtils.getHomeShowDeviceList([...hidden, ...shown])).toEqual(shown);
});

test("rooms come from the server's register, where a remote stands with its repeater", () => {
  const repeater = { IEEE: [0, 21, 7], deviceId: ID_IR_CONTROL_FEEBI };
  const remote = { deviceNo: "0,21,7", deviceType: IR_TV };
  const stray = { IEEE: [9, 9], deviceId: 2 };
  const register = [
    { deviceNo: "0,21,7", roomId: "5", roomName: "客厅" },
    { deviceNo: "0,21,7", roomId: 0, roomName: "" },
  ];
  const devices: FeebiDevice[] = [stray, remote, repeater];
  expect(inRoom(5, devices, register)).toEqual([remote, repeater]);
  // The register has two rows for one device number. The first names a room; the last has an empty
  // name, which turns into the default room, as does a device without a row.
  const names = (last: boolean) => withRooms(devices, register, { last }).map(({ roomName }) => roomName);
  expect(names(false)).toEqual(["默认房间", "客厅", "客厅"]);
  expect(names(true)).toEqual(["默认房间", "默认房间", "默认房间"]);
});

test("a remote can be reached as long as its repeater can", () => {
  const repeater: FeebiDevice = { IEEE: [1], deviceId: ID_IR_CONTROL_FEEBI, deviceStatus: 1 };
  const remote: FeebiDevice = { deviceNo: "1", deviceType: String(IR_TV) };
  const lonely: FeebiDevice = { deviceNo: "2", deviceType: IR_TV };
  // The remote stands before its repeater, so the result must not depend on the list's order. A
  // remote without a repeater counts as offline.
  followRepeaters([remote, repeater, lonely]);
  expect([remote, repeater, lonely].map(isOffline)).toEqual([false, false, true]);
  repeater.deviceStatus = "0";
  followRepeaters([remote, repeater]);
  expect([remote, repeater].map(isOffline)).toEqual([true, true]);
});
