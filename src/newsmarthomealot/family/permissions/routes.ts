import type { RouteTable } from "../../../common/RouteTable";

export const permissionsRoutes = {} satisfies RouteTable;
