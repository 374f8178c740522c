import type { RouteTable } from "../../../common/RouteTable";

export const doorRoutes = {} satisfies RouteTable;
