/*
 * Merges the unit's route tables into one. Names must differ between them, as a later spread
 * replaces an earlier entry.
 */
import type { RouteTable } from "../common/RouteTable";
import { passRoutes } from "./passes/routes";
import { passFormRoutes } from "./passForm/routes";
import { registerRoutes } from "./register/routes";
import { returnPassRoutes } from "./returnPass/routes";
import { returnWorkRoutes } from "./returnWork/routes";

export const unitRoutes = {
  ...passRoutes,
  ...passFormRoutes,
  ...returnPassRoutes,
  ...returnWorkRoutes,
  ...registerRoutes,
} satisfies RouteTable;
