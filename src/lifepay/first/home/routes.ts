import type { RouteTable } from "../../../common/RouteTable";

export const homeRoutes = {} satisfies RouteTable;
