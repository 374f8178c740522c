import type { RouteTable } from "../common/RouteTable";

export const lifepayRoutes = {} satisfies RouteTable;
