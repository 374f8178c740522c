import type { RouteTable } from "../../common/RouteTable";

export const messageRoutes = {} satisfies RouteTable;
