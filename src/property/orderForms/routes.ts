import type { RouteTable } from "../../common/RouteTable";

export const orderFormRoutes = {} satisfies RouteTable;
