import type { RouteTable } from "../../common/RouteTable";

export const accessRoutes = {} satisfies RouteTable;
