import type { RouteTable } from "../../common/RouteTable";

export const orderRoutes = {} satisfies RouteTable;
