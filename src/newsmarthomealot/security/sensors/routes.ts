import type { RouteTable } from "../../../common/RouteTable";

export const sensorsRoutes = {} satisfies RouteTable;
