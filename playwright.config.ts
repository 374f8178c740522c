import { defineConfig } from "@playwright/test";

const port = 5174;

export default defineConfig({
  testDir: "test/roads",
  forbidOnly: Boolean(process.env.CI),
  workers: 4,
  timeout: 60_000,
  use: {
    baseURL: `http://localhost:${port}`,
    hasTouch: true,
    viewport: { width: 1000, height: 920 },
    launchOptions: { executablePath: process.env.CHROMIUM || undefined },
  },
  webServer: {
    command: `npx --no-install vite build && npx --no-install vite preview --port ${port} --strictPort`,
    port,
    timeout: 120_000,
    reuseExistingServer: false,
  },
});
