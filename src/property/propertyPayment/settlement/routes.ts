import type { RouteTable } from "../../../common/RouteTable";

export const settlementRoutes = {} satisfies RouteTable;
