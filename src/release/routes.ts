/*
 * Joins three route tables into one; a name found in several takes the last table's entry.
 */
import type { RouteTable } from "../common/RouteTable";
import { sheetRoutes } from "./sheets/routes";
import { stripFormRoutes } from "./stripForms/routes";
import { stripRoutes } from "./strips/routes";

export const releaseRoutes = { ...stripRoutes, ...stripFormRoutes, ...sheetRoutes } satisfies RouteTable;
