// @ts-expect-error The preset has no types.
const preset = require("@react-native/jest-preset/jest-preset");

// The residents live in China, whose days begin eight hours before those of most build machines. Workers inherit it.
process.env.TZ = "Asia/Shanghai";

/** @type {import("jest").Config} */
module.exports = {
  preset: "@react-native/jest-preset",
  globalSetup: "<rootDir>/test/drawPictures.ts",
  setupFiles: ["react-native-gesture-handler/jestSetup"],
  setupFilesAfterEnv: ["<rootDir>/test/setup.ts"],
  // What the phone offers is simulated in tests as in the browser: *.web.ts stands in for the phone's own.
  moduleFileExtensions: ["web.tsx", "web.ts", "tsx", "ts", "js", "json"],
  testMatch: ["<rootDir>/{src,simulator,test}/**/*.test.{ts,tsx}"],
  // These run in a browser.
  testPathIgnorePatterns: ["/node_modules/", "<rootDir>/test/roads/"],
  // Tests run with the simulator's settings, whatever the build's environment gives.
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    // Pictures of the phone page alone.
    "\\.svg\\?raw$": "<rootDir>/test/noPicture.ts",
    "/settings\\.json$": "<rootDir>/simulator/settings.json",
  },
  transformIgnorePatterns: [
    "node_modules/(?!(react-native|@react-native|@react-navigation|mobx|@noble|hono|qr/))",
  ],
  // Workers keep what they have compiled: without an end to that, seven of them fill the memory, and nothing gets on.
  workerIdleMemoryLimit: "1GB",
  maxWorkers: "75%",
  // A first test compiles the screens that it opens, on a busy machine beside seven others.
  testTimeout: 120_000,
};
