/*
 * Joins both editions' routes; for a shared name, the second edition wins.
 */
import type { RouteTable } from "../common/RouteTable";
import { firstEditionRoutes } from "./first/routes";
import { secondEditionRoutes } from "./second/routes";

export const lifepayRoutes = { ...firstEditionRoutes, ...secondEditionRoutes } satisfies RouteTable;
