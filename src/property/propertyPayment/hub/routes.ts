import type { RouteTable } from "../../../common/RouteTable";

export const hubRoutes = {} satisfies RouteTable;
