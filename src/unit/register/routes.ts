import type { RouteTable } from "../../common/RouteTable";

export const registerRoutes = {} satisfies RouteTable;
