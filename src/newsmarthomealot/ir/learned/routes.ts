import type { RouteTable } from "../../../common/RouteTable";

export const learnedRoutes = {} satisfies RouteTable;
