import { device } from "../../../phone/device";

/** The views before the home fill the window but for the host's tab bar. */
export function startViewSize(): { width: number; height: number } {
  const { os, apiLevel, width, height, statusBarHeight } = device();
  const underStatusBar = os === "android" && apiLevel <= 19 ? statusBarHeight : 0;
  return { width, height: height - 49 - underStatusBar };
}
