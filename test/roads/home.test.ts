/*
 * Takes a first-time resident from the welcome and consent screens through a three-step tour to a
 * home that still offers to add its first device.
 */
import { expect, test } from "./phone";

test("a first-time resident creates a home and is shown around", async ({ phone }) => {
  const { app, page, open } = phone;
  await page.evaluate(() => window.simulator.scenario("first-time"));
  await open({ keyPage: "smartHome" });
  await app.getByLabel("开始").click();
  await app.getByText("同意").click();
  await app.getByText("立即体验").click();
  for (const step of ["多套房", "添加智能设备", "创建智能场景"]) {
    // Waiting for the step's own text keeps 下一步 from being pressed twice on the same step.
    await expect(app.getByText(new RegExp(step))).toBeVisible();
    await app.getByText("下一步").click();
  }
  await app.getByText("立即体验").click();
  await expect(app.getByText("立即添加+")).toBeVisible();
});
