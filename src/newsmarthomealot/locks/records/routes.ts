import type { RouteTable } from "../../../common/RouteTable";

export const recordsRoutes = {} satisfies RouteTable;
