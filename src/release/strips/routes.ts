import type { RouteTable } from "../../common/RouteTable";

export const stripRoutes = {} satisfies RouteTable;
