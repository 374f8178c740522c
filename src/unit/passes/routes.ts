import type { RouteTable } from "../../common/RouteTable";

export const passRoutes = {} satisfies RouteTable;
