import type { RouteTable } from "../../common/RouteTable";

export const scanRoutes = {} satisfies RouteTable;
