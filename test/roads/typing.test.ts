import { expect, test } from "./phone";

for (const [name, phone] of Object.entries({
  "an iPhone": { os: "ios", width: 390, height: 844 },
  "Android 15": { os: "android", apiLevel: 35, width: 412, height: 915 },
})) {
  test(`on ${name} the last field of a long form stays above the keyboard, and a sheet above the system's bar`, async ({
    phone: { app, frame, open },
  }) => {
    await open({ route: "certificateLeavePage", phone });
    const edge = async (part: typeof frame, side: "top" | "bottom") => {
      const { y, height } = (await part.boundingBox()) ?? { y: Number.NaN, height: 0 };
      return Math.round(side === "top" ? y : y + height);
    };
    const field = app.getByPlaceholder("请填写手机号码");
    await field.click();
    const keyboard = frame.locator(".keyboard");
    await expect(async () =>
      expect(await edge(field, "bottom")).toBeLessThanOrEqual(await edge(keyboard, "top")),
    ).toPass();

    await app.getByText("选择图片").last().click();
    await expect(keyboard).toHaveCount(0);
    const bar = frame.locator(".homebar, .buttons");
    await expect(async () =>
      expect(await edge(app.getByText("取消"), "bottom")).toBeLessThanOrEqual((await edge(bar, "top")) - 10),
    ).toPass();
  });
}
