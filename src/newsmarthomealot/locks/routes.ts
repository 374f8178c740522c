import type { RouteTable } from "../../common/RouteTable";

export const locksRoutes = {} satisfies RouteTable;
