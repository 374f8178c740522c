import type { RouteTable } from "../../common/RouteTable";

export const passwordRoutes = {} satisfies RouteTable;
