import type { RouteTable } from "../common/RouteTable";

export const unitRoutes = {} satisfies RouteTable;
