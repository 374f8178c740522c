// What these two do after each test has to be there before the first one, and in this order; test files load lazily.
import "./testLife";
import "@testing-library/react-native";
import { DeviceEventEmitter } from "react-native";
import { expectedWarnings } from "../simulator/phone/expectedWarnings";

// The phone's back key, which `pressBackKey` of the kit presses.
jest.mock("react-native/Libraries/Utilities/BackHandler", () => ({
  __esModule: true,
  default: jest.requireActual("../simulator/phone/reactNative/backKey").BackHandler,
}));

jest.mock("react-native/Libraries/Modal/Modal", () => ({
  __esModule: true,
  default: jest
    .requireActual("../simulator/phone/reactNative/oneWindow")
    .oneWindow(jest.requireActual("@react-native/jest-preset/jest/mocks/Modal").default),
}));

jest.mock("react-native/Libraries/Alert/Alert", () => ({
  __esModule: true,
  default: jest.requireActual("./phoneAlert").Alert,
}));

// Without a layout a list draws its first ten rows alone, and then ten at a time. Tests see them all.
jest.mock("@react-native/virtualized-lists/Lists/VirtualizedListProps", () => ({
  ...jest.requireActual("@react-native/virtualized-lists/Lists/VirtualizedListProps"),
  initialNumToRenderOrDefault: () => 1000,
  maxToRenderPerBatchOrDefault: () => 1000,
}));

// A test that misses something on the screen shows what can be read there, and not hundreds of lines of views.
jest.mock("@testing-library/react-native/build/helpers/format-element", () => ({
  ...jest.requireActual("@testing-library/react-native/build/helpers/format-element"),
  formatJson: jest.requireActual("./readable").onScreen,
}));

/** An ordinary working day, late in the morning, unless `NOW` names another instant. */
const now = Date.parse(process.env.NOW ?? "2026-05-20T10:30:07.300+08:00");

// Modules see the same day as the tests. Of timers they would keep those that they find, and each test has new ones.
jest.useFakeTimers({
  now,
  doNotFake: [
    "setTimeout",
    "clearTimeout",
    "setInterval",
    "clearInterval",
    "setImmediate",
    "clearImmediate",
    "requestAnimationFrame",
    "cancelAnimationFrame",
    "requestIdleCallback",
    "cancelIdleCallback",
    "nextTick",
    "queueMicrotask",
    "performance",
    "hrtime",
  ],
});

// An unexpected error or warning in the console fails the test that caused it.

let unexpected: string[] = [];

for (const level of ["error", "warn"] as const) {
  console[level] = (...parts: unknown[]) => {
    const text = parts.map(String).join(" ");
    if (!expectedWarnings.some(start => text.includes(start))) unexpected.push(`console.${level}: ${text}`);
  };
}

beforeEach(() => {
  unexpected = [];
  jest.useFakeTimers({ now });
});

afterEach(() => {
  // What waits for a wallet goes on after its screen, and must not reach the next test.
  DeviceEventEmitter.removeAllListeners();
  expect(unexpected).toEqual([]);
});
