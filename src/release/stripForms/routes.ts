import type { RouteTable } from "../../common/RouteTable";

export const stripFormRoutes = {} satisfies RouteTable;
