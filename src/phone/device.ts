import { Dimensions, PixelRatio, Platform } from "react-native";

export interface Device {
  os: "android" | "ios";
  /** Android's API level; 0 on an iPhone. */
  apiLevel: number;
  /** The window, in layout units. On Android it ends above the system's buttons. */
  width: number;
  height: number;
  /** What the clock, a notch or an island takes of the window's top. */
  statusBarHeight: number;
  /** What an iPhone's home bar takes of the window's bottom, or Android's buttons below it. */
  bottomBarHeight: number;
  pixelRatio: number;
}

let known: Device | undefined;

/** The phone that shows the screens. Sizes don't follow a rotation. */
export function device(): Device {
  known ??= readDevice();
  return known;
}

/** The browser phone and tests choose a phone; on a real one nobody does. */
export function pretendDevice(phone: Device): void {
  known = phone;
}

export const isAndroid = (): boolean => device().os === "android";

interface Seen {
  frame: { y: number; width: number; height: number };
  insets: { top: number; bottom: number };
}

/** In points. An iPhone counts the host's tab bar, too, where that lies over a view: screens make room for it themselves. */
const HOME_BAR = 34;

/**
 * A view that has just come up tells where it lies, and what the system draws over it. Only then are a window's edges
 * known: a host may start the script before there is one.
 */
export function learnWindow({ frame, insets }: Seen): void {
  const before = device();
  const android = before.os === "android";
  const bottom = android ? insets.bottom : Math.min(insets.bottom, HOME_BAR);
  const now: Device = {
    ...before,
    width: frame.width,
    height: frame.y + frame.height - (android ? bottom : 0),
    // Over an edge that a view doesn't reach nothing is drawn: another view has told of it, or will.
    statusBarHeight: insets.top || before.statusBarHeight,
    bottomBarHeight: bottom || before.bottomBarHeight,
  };
  // Sizes are computed anew for each record.
  if (JSON.stringify(now) !== JSON.stringify(before)) known = now;
}

function readDevice(): Device {
  const { width, height } = Dimensions.get("window");
  const android = Platform.OS === "android";
  return {
    os: android ? "android" : "ios",
    apiLevel: android ? Number(Platform.Version) : 0,
    width,
    height,
    statusBarHeight: 0,
    bottomBarHeight: 0,
    pixelRatio: PixelRatio.get(),
  };
}
