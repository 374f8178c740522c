import type { RouteTable } from "../../common/RouteTable";

export const returnPassRoutes = {} satisfies RouteTable;
