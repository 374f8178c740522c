/*
 * Holds an empty route table, checked against `RouteTable` by the compiler.
 */
import type { RouteTable } from "../../../common/RouteTable";

export const familyTabRoutes = {} satisfies RouteTable;
