/*
 * Scrolls a list to its end and checks that the home bar covers none of its last row.
 */
import { above, expect, test } from "./phone";

test("the last row of a list can be scrolled out from under an iPhone's home bar", async ({
  phone: { app, frame, page, open },
}) => {
  await open({ keyPage: "releaseStripList", phone: { os: "ios" } });
  await frame.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(app.getByText("餐桌一张、餐椅六把")).toBeInViewport({ timeout: 300 });
  }).toPass();
  // A sliver in view already satisfies the loop, so this turn brings the rest up.
  await page.mouse.wheel(0, 4000);
  await above(app.getByText("放行日期").last(), frame.locator(".homebar"));
});
