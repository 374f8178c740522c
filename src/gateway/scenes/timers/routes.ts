import type { RouteTable } from "../../../common/RouteTable";

export const timerRoutes = {} satisfies RouteTable;
