import type { RouteTable } from "../common/RouteTable";

export const parkRoutes = {} satisfies RouteTable;
