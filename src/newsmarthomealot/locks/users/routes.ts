import type { RouteTable } from "../../../common/RouteTable";

export const usersRoutes = {} satisfies RouteTable;
