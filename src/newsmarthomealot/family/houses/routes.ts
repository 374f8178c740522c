import type { RouteTable } from "../../../common/RouteTable";

export const housesRoutes = {} satisfies RouteTable;
