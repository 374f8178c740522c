/*
 * Checks on four screens that a partner's disarming shows after an absence, and their arming while
 * the screen stays open.
 */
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
  // One second past MINUTE, so the repeating step has come due once.
  await pass(61_000);
  expect(saysArmed()).toBe(true);
});
