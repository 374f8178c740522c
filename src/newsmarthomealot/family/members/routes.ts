import type { RouteTable } from "../../../common/RouteTable";

export const membersRoutes = {} satisfies RouteTable;
