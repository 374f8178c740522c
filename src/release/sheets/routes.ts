import type { RouteTable } from "../../common/RouteTable";

export const sheetRoutes = {} satisfies RouteTable;
