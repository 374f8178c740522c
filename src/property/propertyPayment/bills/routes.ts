import type { RouteTable } from "../../../common/RouteTable";

export const billRoutes = {} satisfies RouteTable;
