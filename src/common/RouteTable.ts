import type { ComponentType } from "react";

export interface RouteEntry {
  /** A function, so that a screen's code first runs when the screen is first opened. */
  // biome-ignore lint/suspicious/noExplicitAny: every screen reads parameters of its own
  screen: () => ComponentType<any>;
  /** The smart home's routes have one. What a title bar shows is the screen's own. */
  title?: string;
  /** False hides the community stack's header; such a screen draws its own bar. */
  isShowHead?: boolean;
  /** What the screen can be shown with when it is opened by itself, for tests and on the control panel. */
  example?: () => object;
}

/** Screens by route name. A stack without a valid first route opens on the table's first entry. */
export type RouteTable = Record<string, RouteEntry>;
