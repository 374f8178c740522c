import type { RouteTable } from "../../../common/RouteTable";

export const remoteRoutes = {} satisfies RouteTable;
