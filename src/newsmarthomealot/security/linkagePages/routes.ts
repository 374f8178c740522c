import type { RouteTable } from "../../../common/RouteTable";

export const linkagePagesRoutes = {} satisfies RouteTable;
