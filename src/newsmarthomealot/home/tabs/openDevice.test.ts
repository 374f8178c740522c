/*
 * Checks where openDevice leads for each sort of device. Screens of the smart home are caught by a
 * mock in place of the navigation, and the host's own pages by the calls that the simulated phone
 * records.
 */
import { simulate } from "../../../../test/kit";
import { FB } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTDeviceType as Type } from "../../base/deviceTypes/AIoTDeviceType";
import { WIFI_LOCK_KEY } from "../../base/deviceTypes/DeviceTypeCatalog";
import { openDevice } from "./openDevice";

/**
 * The fields come last, so a test can replace the defaults too.
 */
const device = (deviceType: string, fields: Partial<AIoTDeviceRecord> = {}): AIoTDeviceRecord => ({
  deviceName: "名称",
  deviceType,
  ...fields,
});

test("a device's own screen gets the device, and a sensor's its alarm record too", () => {
  simulate();
  const opened = jest.fn();
  const lock = device(Type.ID_DOOR_LOCK, { productKey: WIFI_LOCK_KEY });
  const sensor = device(Type.SENSOR_DOOR, {
    automaticState: 0,
    deviceStatusReturns: [{ statusName: "battery", statusValue: "88" }],
  });
  // The switch is expected to open nothing, which is why two calls follow from three devices.
  for (const one of [lock, sensor, device(Type.ID_SMART_SWITCH)]) openDevice(one, opened);
  // State 0 becomes false, the missing automaticName falls back to the device's name, and the
  // battery comes out of the reported statuses. The sensor reports no online status; toEqual
  // ignores a property that is undefined.
  expect(opened.mock.calls).toEqual([
    ["AIoTWifiLockDetailPage", { device: lock }],
    [
      "AIoTSafetyProtectionDetailPage",
      {
        device: sensor,
        deviceAlarmInfo: { ...sensor, automaticState: false, automaticName: "名称", battery: "88" },
      },
    ],
  ]);
});

test("the host shows bells and cameras", () => {
  const phone = simulate();
  FB().aiotUserId = "user";
  FB().currentHomeGroup = { groupId: "home", groupName: "", identity: 0 };
  // In turn: an XM serial, another maker's number, one without a hyphen and none at all. The last
  // two both lead to a page without a number.
  const bells = [{ sn: "XM-ID7a21" }, { sn: "KXT-8001" }, { sn: "KXT" }, {}];
  for (const bell of bells) openDevice(device(Type.ID_DOOR_BELL, bell), jest.fn());
  for (const kind of [Type.ID_CAT_EYE, Type.ID_CAMERA]) {
    openDevice(device(kind, { sn: "XM-ID31be" }), jest.fn());
    // Without a serial neither a cat eye nor a camera opens, so each kind adds one call below.
    openDevice(device(kind), jest.fn());
  }
  expect(phone.calls.map(({ operation, args }) => [operation, args[0]])).toEqual([
    ["jumpToXMDoorBellNative", { sn: "7a21" }],
    ["jumpToDoorBellNative", { deviceNo: "8001" }],
    ["jumpToDoorBellNative", {}],
    ["jumpToDoorBellNative", {}],
    ["jumpToCatEyeNative", { sn: "31be" }],
    ["jumpToWifiCameraNative", { sn: "31be", userId: "user", familyGroup: "home" }],
  ]);
});
