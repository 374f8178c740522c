/*
 * Merges the route tables of the home's areas into one object, which is the single table handed to
 * the rest of the app.
 */
import type { RouteTable } from "../../common/RouteTable";
import { deviceRoutes } from "../devices/routes";
import { addingRoutes } from "./adding/routes";
import { managementRoutes } from "./management/routes";
import { memberRoutes } from "./members/routes";
import { pageRoutes } from "./page/routes";

/**
 * A later spread wins, so a route name used in two tables would silently replace the earlier one.
 * `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const gatewayHomeRoutes = {
  ...pageRoutes,
  ...addingRoutes,
  ...deviceRoutes,
  ...managementRoutes,
  ...memberRoutes,
} satisfies RouteTable;
