import type { RouteTable } from "../../../common/RouteTable";

export const recordRoutes = {} satisfies RouteTable;
