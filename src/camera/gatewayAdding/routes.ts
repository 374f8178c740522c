import type { RouteTable } from "../../common/RouteTable";

export const gatewayAddingRoutes = {} satisfies RouteTable;
