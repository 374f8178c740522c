/*
 * Joins two route tables; a name in both would take `addingRoutes`' entry.
 */
import type { RouteTable } from "../../common/RouteTable";
import { addingRoutes } from "./adding/routes";
import { remoteRoutes } from "./remote/routes";

export const gatewayRemotesRoutes = {
  ...remoteRoutes,
  ...addingRoutes,
} satisfies RouteTable;
