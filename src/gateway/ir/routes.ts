import type { RouteTable } from "../../common/RouteTable";

export const gatewayRemotesRoutes = {} satisfies RouteTable;
