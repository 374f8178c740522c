/*
 * Changes devices through the smart home's screens, with each test opening the app afresh. The
 * lamp's colour is read from the simulated estate, its new name from the device list; the gateway
 * gets its code from the simulator in place of a camera.
 */
import { expect, test } from "./phone";

test("a lamp is coloured on its wheel, then renamed with a quick double tap", async ({ phone }) => {
  const { app, page, open, drag } = phone;
  await open({ keyPage: "smartHome" });
  await app.getByText("客厅吊灯").click();
  // From the red at the right to the green at the lower left.
  await drag([315, 240], [120, 325]);
  const hue = () =>
    page.evaluate(() => {
      // Looks in the first group alone; a lamp that isn't there gives undefined, so the poll fails
      // with a plain mismatch.
      const [{ devices }] = window.simulator.estate.home.groups;
      return devices.find(({ deviceId }) => deviceId === "living-lamp")?.state.hue;
    });
  await expect.poll(hue).toBe(89);
  await app.getByLabel("返回").click();

  await app.getByLabel("设置").click();
  await app.getByText("设备管理").click();
  await app.getByRole("button", { name: "客厅吊灯", exact: true }).click();
  await app.getByPlaceholder("请输入设备名称").fill("餐厅吊灯");
  // On the screen beneath, a button that asks for a new room's name lies in the same place.
  await app.getByText("完成").dblclick();
  await expect(app.getByRole("button", { name: "餐厅吊灯", exact: true })).toBeVisible();
  // Absent text counts as hidden too, so this means something only once the renamed device shows
  // that the screen beneath is back.
  await expect(app.getByText("分组名称")).toBeHidden();
});

test("a gateway is added by its QR code", async ({ phone }) => {
  const { app, page, open } = phone;
  await open({ keyPage: "smartHome" });
  await app.getByLabel("添加").click();
  await app.getByText("智能中控").click();
  await app.getByRole("button", { name: "智能网关" }).click();
  await app.getByRole("button", { name: "开始添加" }).click();
  await expect(app.getByText("扫一扫")).toBeVisible();
  await page.evaluate(() => window.simulator.scan("FHAGW3F90A7GT2105pass8842"));

  await app.getByPlaceholder("请输入设备名称").fill("书房网关");
  await app.getByText("完成").click();
  await expect(app.getByText("书房网关")).toBeVisible();
});
