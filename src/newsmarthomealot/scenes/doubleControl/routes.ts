import type { RouteTable } from "../../../common/RouteTable";

export const doubleControlRoutes = {} satisfies RouteTable;
