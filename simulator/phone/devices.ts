import type { Device } from "../../src/phone/device";

/** The phones to choose from in the panel. Scripts may give a window of their own. */
export const devices = {
  android: { name: "Android phone", os: "android", apiLevel: 34, width: 375, height: 780 },
  smallAndroid: { name: "Android 4.4, small", os: "android", apiLevel: 19, width: 360, height: 640 },
  tallIphone: { name: "iPhone, tall", os: "ios", apiLevel: 0, width: 375, height: 812 },
  iphone: { name: "iPhone, classic", os: "ios", apiLevel: 0, width: 375, height: 667 },
} as const;

export type DeviceName = keyof typeof devices;

export type PhoneChoice = Partial<Pick<Device, "os" | "apiLevel" | "width" | "height">>;

export function deviceFrom(choice: PhoneChoice): Device {
  const base = choice.os === "ios" ? devices.tallIphone : devices.android;
  const { os, apiLevel, width, height } = { ...base, ...choice };
  return { os, apiLevel, width, height, statusBarHeight: os === "android" ? 24 : 0, pixelRatio: 3 };
}

/** The height that the phone's own status bar takes of the window. */
export const statusBarOf = ({ os, height }: Device): number => {
  if (os === "android") return 24;
  return height === 812 || height === 896 ? 44 : 20;
};

/** Up to API level 19 an Android window begins below the status bar. */
export const barAbove = (device: Device): number =>
  device.os === "android" && device.apiLevel <= 19 ? statusBarOf(device) : 0;
