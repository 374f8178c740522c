import type { RouteTable } from "../../common/RouteTable";

export const terminalRoutes = {} satisfies RouteTable;
