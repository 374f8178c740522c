import type { RouteTable } from "../../../common/RouteTable";

export const helpRoutes = {} satisfies RouteTable;
