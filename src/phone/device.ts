import { createAtom } from "mobx";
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
const edges = createAtom("the window's edges");

/** The phone that shows the screens. Sizes don't follow a rotation, but a window that grows. */
export function device(): Device {
  edges.reportObserved();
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
export function learnWindow(seen: Seen): void {
  const before = device();
  const now = windowOf(seen, before);
  // Sizes are computed anew for each record.
  if (JSON.stringify(now) !== JSON.stringify(before)) known = now;
}

/**
 * What opened over half the screen, or over a keyboard that the window ended at, may get the rest later. A window that has
 * shrunk makes room for a keyboard, or was turned.
 */
export function followWindow(seen: Seen): void {
  const before = device();
  const now = windowOf(seen, before);
  if (now.width < before.width || now.height <= before.height) return;
  known = now;
  edges.reportChanged();
}

function windowOf({ frame, insets }: Seen, before: Device): Device {
  const android = before.os === "android";
  const bottom = android ? insets.bottom : Math.min(insets.bottom, HOME_BAR);
  return {
    ...before,
    width: frame.width,
    height: frame.y + frame.height - (android ? bottom : 0),
    // Over an edge that a view doesn't reach nothing is drawn: another view has told of it, or will.
    statusBarHeight: insets.top || before.statusBarHeight,
    bottomBarHeight: bottom || before.bottomBarHeight,
  };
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
