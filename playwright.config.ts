import { defineConfig } from "@playwright/test";

export default defineConfig({
  testDir: "test/roads",
  forbidOnly: Boolean(process.env.CI),
  workers: 4,
  timeout: 60_000,
  use: {
    baseURL: `http://127.0.0.1:${process.env.ROADS_PORT}`,
    hasTouch: true,
    viewport: { width: 1000, height: 920 },
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
  },
  webServer: {
    command: "npx --no-install vite build && npx --no-install vite preview --bypass-lock --host 127.0.0.1",
    // The server takes the next free port, and its own words tell the tests which: they never meet another's.
    wait: { stdout: /127\.0\.0\.1:(?<roads_port>\d+)\// },
    timeout: 120_000,
  },
});
