/*
 * Checks that typing leaves fields and buttons in reach, by comparing their edges with those of
 * the simulated keyboard and system bars. Long forms run on both platforms, the other cases on one
 * phone each.
 */
import { above, expect, test } from "./phone";

for (const [name, phone] of Object.entries({
  "an iPhone": { os: "ios", width: 390, height: 844 },
  "Android 15": { os: "android", apiLevel: 35, width: 412, height: 915 },
})) {
  test(`on ${name} the last field of a long form stays above the keyboard, and a sheet above the system's bar`, async ({
    phone: { app, frame, open },
  }) => {
    await open({ route: "certificateLeavePage", phone });
    const field = app.getByPlaceholder("请填写手机号码");
    await field.click();
    const keyboard = frame.locator(".keyboard");
    await above(field, keyboard);

    await app.getByText("选择图片").last().click();
    await expect(keyboard).toHaveCount(0);
    // The selector takes whichever bar this phone draws. With a gap of 10, a bar whose top is at
    // 810 needs the button to end at 800 or higher.
    await above(app.getByText("取消"), frame.locator(".homebar, .buttons"), 10);
  });
}

test("an iPhone's keyboard lifts the button that sends a form, and the field that is typed in stays above both", async ({
  phone: { app, frame, open },
}) => {
  await open({ route: "ReleaseRevoke", phone: { os: "ios", width: 375, height: 667 } });
  await app.getByRole("radio").last().click();
  const field = app.getByPlaceholder("请描述具体的原因");
  await field.click();
  const button = app.getByText("撤回", { exact: true });
  await above(button, frame.locator(".keyboard"));
  // The button already stands above the keyboard, so a field above the button clears both.
  await above(field, button);
});

test("an alarm gateway's name can be typed as soon as it is to be changed", async ({
  phone: { app, frame, open, page },
}) => {
  await open({ route: "SecurityGatewayList" });
  await app.getByText("修改名称").first().click();
  await expect(frame.locator(".keyboard")).toBeVisible();
  // Keys go to whatever has the focus, so the digit arrives only if the field took it without a
  // tap.
  await page.keyboard.type("2");
  await expect(app.getByLabel("网关名称").first()).toHaveValue(/2/);
});
