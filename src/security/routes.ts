import type { RouteTable } from "../common/RouteTable";

export const alarmGatewayRoutes = {} satisfies RouteTable;
