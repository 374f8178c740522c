import type { RouteTable } from "../../common/RouteTable";

export const returnWorkRoutes = {} satisfies RouteTable;
