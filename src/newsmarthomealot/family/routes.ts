import type { RouteTable } from "../../common/RouteTable";

export const familyRoutes = {} satisfies RouteTable;
