import type { RouteTable } from "../../common/RouteTable";

export const codeRoutes = {} satisfies RouteTable;
