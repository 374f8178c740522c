/*
 * Merges the route tables of the scenes' areas into one. Route names must differ between them,
 * since a later spread silently replaces an earlier entry of the same name.
 */
import type { RouteTable } from "../../common/RouteTable";
import { choosingRoutes } from "./choosing/routes";
import { doubleControlRoutes } from "./doubleControl/routes";
import { editorRoutes } from "./editor/routes";
import { logRoutes } from "./log/routes";
import { switchPanelRoutes } from "./switchPanel/routes";
import { timeRoutes } from "./time/routes";

export const scenesRoutes = {
  ...switchPanelRoutes,
  ...editorRoutes,
  ...choosingRoutes,
  ...timeRoutes,
  ...logRoutes,
  ...doubleControlRoutes,
} satisfies RouteTable;
