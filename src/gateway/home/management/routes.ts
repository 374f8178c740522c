import type { RouteTable } from "../../../common/RouteTable";

export const managementRoutes = {} satisfies RouteTable;
