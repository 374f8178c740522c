import type { RouteTable } from "../../../common/RouteTable";

export const addingRoutes = {} satisfies RouteTable;
