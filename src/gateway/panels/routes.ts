import type { RouteTable } from "../../common/RouteTable";

export const gatewayPanelsRoutes = {} satisfies RouteTable;
