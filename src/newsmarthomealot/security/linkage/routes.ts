import type { RouteTable } from "../../../common/RouteTable";

export const linkageRoutes = {} satisfies RouteTable;
