import { screen } from "@testing-library/react-native";
import { open, pass, shows, tapSlowly } from "../../../test/kit";

test.each([
  ["the devices", []],
  ["the sensors", ["应用"]],
  ["the notices", ["设置", "消息通知"]],
  ["a sensor", ["大门门磁"]],
])("%s tell what somebody else at home has armed and disarmed", async (_, way) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  const saysArmed = () => shows(/^已(布防|启动)$/);
  expect(saysArmed()).toBe(true);
  phone.partner("disarms the home");
  phone.away(60);
  await pass(1000);
  expect(saysArmed()).toBe(false);
  phone.partner("arms the home");
  await pass(61_000);
  expect(saysArmed()).toBe(true);

  // Whoever has no network can't know whether that still holds.
  phone.host.handset.setReachable(false);
  phone.away(60);
  await pass(1000);
  expect(saysArmed()).toBe(false);
  phone.host.handset.setReachable(true);
  await pass(1000);
  expect(saysArmed()).toBe(true);
});

test.each([
  ["renames a device", "客厅吊灯", ["设置", "设备管理"], "新客厅吊灯"],
  ["adds an infrared remote", undefined, ["万能遥控器"], "电视遥控"],
])("a list shows that somebody else %s", async (act, which, way, name) => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tapSlowly(...way);
  const inFront = () => screen.queryAllByText(name, { includeHiddenElements: false }).length;
  const before = inFront();
  phone.partner(act, which);
  phone.away(60);
  await pass(1000);
  expect(inFront()).toBe(before + 1);
});
