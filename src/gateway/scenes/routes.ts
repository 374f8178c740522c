import type { RouteTable } from "../../common/RouteTable";

export const gatewayScenesRoutes = {} satisfies RouteTable;
