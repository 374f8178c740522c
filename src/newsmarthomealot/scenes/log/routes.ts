import type { RouteTable } from "../../../common/RouteTable";

export const logRoutes = {} satisfies RouteTable;
