import { test as base, expect, type FrameLocator, type Locator, type Page } from "@playwright/test";

interface Phone {
  /** The screens of the app. */
  app: FrameLocator;
  /** The whole phone, the host's own pages included. */
  frame: Locator;
  page: Page;
  /** Opens a function as the host does. */
  open(opening: object): Promise<void>;
  /** Slides the finger from one point of the screen to another. */
  drag(from: [number, number], to: [number, number]): Promise<void>;
}

/** A browser phone, ready to open functions. Whatever the console complains about fails the test. */
export const test = base.extend<{ phone: Phone }>({
  phone: async ({ page }, use) => {
    const complaints: string[] = [];
    page.on("console", message => {
      if (["error", "warning"].includes(message.type())) complaints.push(message.text());
    });
    page.on("pageerror", error => complaints.push(error.message));
    await page.goto("/");
    await page.waitForFunction(() => window.simulator?.functions.length > 0);

    const screen = page.locator(".screen");
    await use({
      app: page.frameLocator("iframe"),
      frame: screen,
      page,
      open: opening => page.evaluate(asked => window.simulator.open(asked), opening),
      async drag(from, to) {
        // A screen that has just come up takes no touches yet.
        await page.waitForTimeout(500);
        const { x, y } = (await screen.boundingBox()) ?? { x: 0, y: 0 };
        await page.mouse.move(x + from[0], y + from[1]);
        await page.mouse.down();
        await page.mouse.move(x + to[0], y + to[1], { steps: 10 });
        await page.mouse.up();
      },
    });
    expect(complaints).toEqual([]);
  },
});

async function edge(part: Locator, side: "top" | "bottom"): Promise<number> {
  const { y, height } = (await part.boundingBox()) ?? { y: Number.NaN, height: 0 };
  return Math.round(side === "top" ? y : y + height);
}

/** Waits until a part stands above another one. */
export const above = (part: Locator, other: Locator, gap = 0) =>
  expect(async () =>
    expect(await edge(part, "bottom")).toBeLessThanOrEqual((await edge(other, "top")) - gap),
  ).toPass();

export { expect };
