import type { RouteTable } from "../../../common/RouteTable";

export const pageRoutes = {} satisfies RouteTable;
