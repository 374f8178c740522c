import type { RouteTable } from "../../../common/RouteTable";

export const unpaidRoutes = {} satisfies RouteTable;
