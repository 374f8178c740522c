import type { RouteTable } from "../../../common/RouteTable";

export const memberRoutes = {} satisfies RouteTable;
