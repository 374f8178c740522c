/*
 * Joins the routes of the five parts into one table. Names must differ between them, as a later
 * spread replaces an equal key.
 */
import type { RouteTable } from "../../common/RouteTable";
import { billRoutes } from "./bills/routes";
import { cashierRoutes } from "./cashier/routes";
import { hubRoutes } from "./hub/routes";
import { recordRoutes } from "./records/routes";
import { settlementRoutes } from "./settlement/routes";

export const propertyPaymentRoutes = {
  ...hubRoutes,
  ...billRoutes,
  ...settlementRoutes,
  ...cashierRoutes,
  ...recordRoutes,
} satisfies RouteTable;
