/*
 * Merges the route tables of five folders into one. Should two of them hold the same name, the
 * later spread silently wins.
 */
import type { RouteTable } from "../../common/RouteTable";
import { linkageRoutes } from "./linkage/routes";
import { linkagePagesRoutes } from "./linkagePages/routes";
import { noticesRoutes } from "./notices/routes";
import { propertyServiceRoutes } from "./propertyService/routes";
import { sensorsRoutes } from "./sensors/routes";

export const homeSecurityRoutes = {
  ...sensorsRoutes,
  ...noticesRoutes,
  ...propertyServiceRoutes,
  ...linkageRoutes,
  ...linkagePagesRoutes,
} satisfies RouteTable;
