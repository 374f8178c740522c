import type { RouteTable } from "../../common/RouteTable";

export const gatewayRoutes = {} satisfies RouteTable;
