import type { RouteTable } from "../../../common/RouteTable";

export const choosingRoutes = {} satisfies RouteTable;
