import type { RouteTable } from "../../../common/RouteTable";

export const wifiLockRoutes = {} satisfies RouteTable;
