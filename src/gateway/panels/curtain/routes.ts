import type { RouteTable } from "../../../common/RouteTable";

export const curtainRoutes = {} satisfies RouteTable;
