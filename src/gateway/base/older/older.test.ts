/*
 * Pins down how the older SDK's codes are read: which questions accept text, and what unknown
 * codes give.
 */
import lamp from "../../../newsmarthomealot/images/ic_device_Light.png";
import { DeviceUtils } from "./DeviceUtils";
import { ErrorMsgUtil } from "./ErrorMsgUtil";

test("the older SDK's codes have words; unknown ones and texts have them as well", () => {
  const said = [42, "42", 6, 0, "none"].map(ErrorMsgUtil.getErrorMsgByCode);
  const busy = "主机繁忙，请等待30秒之后再重试";
  expect(said).toEqual([busy, busy, " 主机未绑定用户信息或者绑定信息已经被重置", "失败", "失败"]);
});

test("the older SDK's kinds: some questions take texts, others numbers alone", () => {
  // The methods go to `map` unbound, so they can't rely on `this`.
  expect(["21", 999].map(DeviceUtils.getDeviceTypeName)).toEqual(["门锁", undefined]);
  expect([3, 999].map(DeviceUtils.getDeviceTypeImg)).toEqual([lamp, lamp]);
  expect([21, "21"].map(DeviceUtils.isElectricityType)).toEqual([true, false]);
  expect([21, "21"].map(DeviceUtils.isSwitchDevice)).toEqual([false, false]);
  // A wrapper, since `map` would pass its index as the state.
  const caption = (kind: number | string, state: number) => DeviceUtils.getDevicePicList(kind, state)[3];
  expect([caption(47, 1), caption(47, 0), caption("47", 1)]).toEqual([
    "门窗传感器分开",
    "门窗传感器闭合",
    "",
  ]);
  // The table's key is "host", so the capital letter makes this word unknown.
  expect(DeviceUtils.getDeviceQrCodeCategory("Host").deviceName).toBe("其他设备");
  expect(DeviceUtils.getDeviceCategoryInfo(-1)).toMatchObject({
    title: "接通电源，等待指示灯闪烁",
    content: "",
    hint: "绿灯没有慢闪？",
  });
});
