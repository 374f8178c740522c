/*
 * Follows the message centre from the host's home page and back: one message is deleted by a
 * slide, then the list is scrolled to its closing line.
 */
import { expect, test } from "./phone";

test("from the host's home page into the message centre, through its pages, and back", async ({ phone }) => {
  const { app, frame, page, drag } = phone;
  await frame.getByRole("button", { name: "消息中心" }).click();
  await expect(app.getByText("停水通知").first()).toBeVisible();

  // A slide uncovers the delete button and opens nothing.
  await drag([300, 120], [180, 125]);
  await app.getByText("删除").first().click();
  await expect(app.getByText("停水通知")).toHaveCount(2);

  await frame.hover();
  const end = app.getByText("没有更多记录啦~");
  // The short timeout makes a failed look turn the wheel again.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(end).toBeVisible({ timeout: 300 });
  }).toPass();

  await app.getByLabel("返回").click();
  await expect(frame.getByText("小区公告")).toBeVisible();
});
