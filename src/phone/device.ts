import { Dimensions, PixelRatio, Platform, StatusBar } from "react-native";

export interface Device {
  os: "android" | "ios";
  /** Android's API level; 0 on an iPhone. */
  apiLevel: number;
  /** The window, in layout units. */
  width: number;
  height: number;
  /** As Android tells it; 0 on an iPhone, whose bars follow from the window's shape. */
  statusBarHeight: number;
  pixelRatio: number;
}

let known: Device | undefined;

/** The phone that shows the screens, read once: sizes don't follow a rotation. */
export function device(): Device {
  known ??= readDevice();
  return known;
}

/** The browser phone and tests choose a phone; on a real one nobody does. */
export function pretendDevice(phone: Device): void {
  known = phone;
}

export const isAndroid = (): boolean => device().os === "android";

function readDevice(): Device {
  const { width, height } = Dimensions.get("window");
  const android = Platform.OS === "android";
  return {
    os: android ? "android" : "ios",
    apiLevel: android ? Number(Platform.Version) : 0,
    width,
    height,
    statusBarHeight: StatusBar.currentHeight ?? 0,
    pixelRatio: PixelRatio.get(),
  };
}
