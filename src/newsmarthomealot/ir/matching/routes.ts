import type { RouteTable } from "../../../common/RouteTable";

export const matchingRoutes = {} satisfies RouteTable;
