import type { RouteTable } from "../common/RouteTable";

export const walletRoutes = {} satisfies RouteTable;
