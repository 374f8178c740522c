import type { RouteTable } from "../common/RouteTable";

export const releaseRoutes = {} satisfies RouteTable;
