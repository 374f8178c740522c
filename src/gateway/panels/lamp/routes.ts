import type { RouteTable } from "../../../common/RouteTable";

export const lampRoutes = {} satisfies RouteTable;
