/*
 * Checks how pushed messages meet the smart home: one opens it from a notification, the other
 * arrives while its list of homes is open. Both answer the rating dialog with 取消 before they go
 * on.
 */
import { expect, test } from "./phone";

test("a notification opens the smart home, whose pages turn whole right after a dialog", async ({
  phone,
}) => {
  const { app, frame, page } = phone;
  await page.getByLabel("Pushed message").selectOption("rating");
  await page.getByRole("button", { name: "Push" }).click();
  await frame.getByText("满意度评价").click();
  await expect(app.getByText("请问您对Corvane智能家居产品满意吗?")).toBeVisible();
  await app.getByText("取消").click();

  await app.getByText("场景", { exact: true }).click();
  await app.getByText("执行", { exact: true }).first().click();
  // Measured while the dialog is open, because the click below goes to bare coordinates and so
  // doesn't wait for the fade as a locator's click would.
  const devices = await app.getByText("设备", { exact: true }).boundingBox();
  await app.getByText("我知道了").click();
  // The dialog still fades, and ends within the turn.
  await page.waitForTimeout(150);
  await page.mouse.click((devices?.x ?? 0) + 5, (devices?.y ?? 0) + 5);
  await expect(app.getByText("客厅吊灯")).toBeInViewport({ ratio: 1 });
});

test("a message that arrives while a list is open lies over it", async ({ phone }) => {
  const { app, page, open } = phone;
  await open({ keyPage: "smartHome" });
  await app.getByText("3栋1201").click();
  await expect(app.getByText("爸妈家")).toBeVisible();
  await page.evaluate(() => window.simulator.push("rating", true));
  await app.getByText("取消").click();
  // This works only if the list stayed open beneath the message.
  await app.getByText("爸妈家").click();
  await expect(app.getByText("热水壶插座")).toBeVisible();
});
