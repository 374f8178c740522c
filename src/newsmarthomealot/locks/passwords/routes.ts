import type { RouteTable } from "../../../common/RouteTable";

export const passwordsRoutes = {} satisfies RouteTable;
