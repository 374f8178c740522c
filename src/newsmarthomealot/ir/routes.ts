/*
 * Merges the route tables of the infrared areas into one.
 */
import type { RouteTable } from "../../common/RouteTable";
import { choosingRoutes } from "./choosing/routes";
import { learnedRoutes } from "./learned/routes";
import { matchingRoutes } from "./matching/routes";
import { panelsRoutes } from "./panels/routes";
import { remoteRoutes } from "./remote/routes";

/**
 * Page names must differ between these tables: of two equal keys, the later spread silently wins.
 */
export const remotesRoutes = {
  ...remoteRoutes,
  ...panelsRoutes,
  ...learnedRoutes,
  ...choosingRoutes,
  ...matchingRoutes,
} satisfies RouteTable;
