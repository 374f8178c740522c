import type { RouteTable } from "../../common/RouteTable";

export const settingsRoutes = {} satisfies RouteTable;
