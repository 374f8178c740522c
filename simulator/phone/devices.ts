import type { Device } from "../../src/phone/device";

/** The phones to choose from in the panel: the window, and what the system draws over its top and its bottom. */
export const devices = {
  android: {
    name: "Android phone",
    os: "android",
    apiLevel: 34,
    width: 375,
    height: 780,
    edges: { top: 24, bottom: 0 },
  },
  buttonsAndroid: {
    name: "Android 15, three buttons",
    os: "android",
    apiLevel: 35,
    width: 412,
    height: 915,
    edges: { top: 24, bottom: 48 },
  },
  smallAndroid: {
    name: "Android 4.4, small",
    os: "android",
    apiLevel: 19,
    width: 360,
    height: 640,
    edges: { top: 24, bottom: 0 },
  },
  islandIphone: {
    name: "iPhone with an island",
    os: "ios",
    apiLevel: 0,
    width: 393,
    height: 852,
    edges: { top: 59, bottom: 34 },
  },
  notchIphone: {
    name: "iPhone with a notch",
    os: "ios",
    apiLevel: 0,
    width: 390,
    height: 844,
    edges: { top: 47, bottom: 34 },
  },
  tallIphone: {
    name: "iPhone, tall",
    os: "ios",
    apiLevel: 0,
    width: 375,
    height: 812,
    edges: { top: 44, bottom: 34 },
  },
  iphone: {
    name: "iPhone, classic",
    os: "ios",
    apiLevel: 0,
    width: 375,
    height: 667,
    edges: { top: 20, bottom: 0 },
  },
} as const;

export type DeviceName = keyof typeof devices;

export type PhoneChoice = Partial<Pick<Device, "os" | "apiLevel" | "width" | "height">>;

export function deviceFrom(choice: PhoneChoice): Device {
  const base = choice.os === "ios" ? devices.tallIphone : devices.android;
  const { os, apiLevel, width, height } = { ...base, ...choice };
  const { top, bottom } = edgesOf({ os, apiLevel, height });
  return {
    os,
    apiLevel,
    width,
    height: os === "android" ? height - bottom : height,
    statusBarHeight: top,
    bottomBarHeight: bottom,
    pixelRatio: 3,
  };
}

/** A window of a script's own has the edges of a phone alike: iPhones differ by their height, Androids by their level. */
function edgesOf({ os, apiLevel, height }: Pick<Device, "os" | "apiLevel" | "height">) {
  if (os === "android") return (apiLevel < 35 ? devices.android : devices.buttonsAndroid).edges;
  const { islandIphone, notchIphone, tallIphone, iphone } = devices;
  return [islandIphone, notchIphone, tallIphone].find(one => one.height === height)?.edges ?? iphone.edges;
}

/** The height of the whole screen, the system's buttons included. */
export const screenHeight = ({ os, height, bottomBarHeight }: Device): number =>
  os === "android" ? height + bottomBarHeight : height;

/** Up to API level 19 an Android window begins below the status bar. */
export const barAbove = ({ os, apiLevel, statusBarHeight }: Device): number =>
  os === "android" && apiLevel <= 19 ? statusBarHeight : 0;
