import type { RouteTable } from "../../common/RouteTable";

export const alarmRoutes = {} satisfies RouteTable;
