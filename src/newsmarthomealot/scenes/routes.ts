import type { RouteTable } from "../../common/RouteTable";

export const scenesRoutes = {} satisfies RouteTable;
