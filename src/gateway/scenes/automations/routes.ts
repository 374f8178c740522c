import type { RouteTable } from "../../../common/RouteTable";

export const automationRoutes = {} satisfies RouteTable;
