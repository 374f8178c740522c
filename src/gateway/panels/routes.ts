/*
 * Joins the panels' tables into one. A name used twice would silently go to the table spread last.
 */
import type { RouteTable } from "../../common/RouteTable";
import { curtainRoutes } from "./curtain/routes";
import { doorRoutes } from "./doors/routes";
import { lampRoutes } from "./lamp/routes";
import { sensorRoutes } from "./sensors/routes";

export const gatewayPanelsRoutes = {
  ...sensorRoutes,
  ...curtainRoutes,
  ...lampRoutes,
  ...doorRoutes,
} satisfies RouteTable;
