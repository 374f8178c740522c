import type { RouteTable } from "../../common/RouteTable";

export const cardRoutes = {} satisfies RouteTable;
