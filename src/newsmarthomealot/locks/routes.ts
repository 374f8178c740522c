/*
 * Merges the route tables of the five lock areas into one. Where two areas use the same route
 * name, the later spread wins.
 */
import type { RouteTable } from "../../common/RouteTable";
import { gatewayLockRoutes } from "./gatewayLock/routes";
import { passwordsRoutes } from "./passwords/routes";
import { recordsRoutes } from "./records/routes";
import { usersRoutes } from "./users/routes";
import { wifiLockRoutes } from "./wifiLock/routes";

export const locksRoutes = {
  ...gatewayLockRoutes,
  ...wifiLockRoutes,
  ...passwordsRoutes,
  ...usersRoutes,
  ...recordsRoutes,
} satisfies RouteTable;
