import type { RouteTable } from "../../common/RouteTable";

export const gatewayHomeRoutes = {} satisfies RouteTable;
