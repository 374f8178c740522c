import type { RouteTable } from "../../common/RouteTable";

export const passFormRoutes = {} satisfies RouteTable;
