import type { RouteTable } from "../../../common/RouteTable";

export const groupsRoutes = {} satisfies RouteTable;
