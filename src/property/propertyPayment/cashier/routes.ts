import type { RouteTable } from "../../../common/RouteTable";

export const cashierRoutes = {} satisfies RouteTable;
