import type { RouteTable } from "../../../common/RouteTable";

export const timeRoutes = {} satisfies RouteTable;
