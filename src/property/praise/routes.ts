import type { RouteTable } from "../../common/RouteTable";

export const praiseRoutes = {} satisfies RouteTable;
