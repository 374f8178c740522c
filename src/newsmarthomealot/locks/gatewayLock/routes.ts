import type { RouteTable } from "../../../common/RouteTable";

export const gatewayLockRoutes = {} satisfies RouteTable;
