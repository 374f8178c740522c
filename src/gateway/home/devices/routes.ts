import type { RouteTable } from "../../../common/RouteTable";

export const deviceRoutes = {} satisfies RouteTable;
