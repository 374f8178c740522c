import type { RouteTable } from "../../common/RouteTable";

export const remotesRoutes = {} satisfies RouteTable;
