import type { RouteTable } from "../../common/RouteTable";

export const carRoutes = {} satisfies RouteTable;
