import type { RouteTable } from "../../common/RouteTable";

export const storageRoutes = {} satisfies RouteTable;
