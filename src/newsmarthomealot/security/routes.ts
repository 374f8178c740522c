import type { RouteTable } from "../../common/RouteTable";

export const homeSecurityRoutes = {} satisfies RouteTable;
