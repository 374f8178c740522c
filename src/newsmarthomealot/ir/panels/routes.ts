import type { RouteTable } from "../../../common/RouteTable";

export const panelsRoutes = {} satisfies RouteTable;
