/*
 * Merges the park's three route tables into one; of entries with the same name the later spread
 * wins.
 */
import type { RouteTable } from "../common/RouteTable";
import { billRoutes } from "./bills/routes";
import { cardRoutes } from "./cards/routes";
import { carRoutes } from "./cars/routes";

export const parkRoutes = {
  ...carRoutes,
  ...cardRoutes,
  ...billRoutes,
} satisfies RouteTable;
