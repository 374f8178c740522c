import type { RouteTable } from "../../../common/RouteTable";

export const noticesRoutes = {} satisfies RouteTable;
