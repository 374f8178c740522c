import type { RouteTable } from "../common/RouteTable";

export const propertyRoutes = {} satisfies RouteTable;
