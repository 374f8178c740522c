import type { RouteTable } from "../../common/RouteTable";

export const visitorRoutes = {} satisfies RouteTable;
