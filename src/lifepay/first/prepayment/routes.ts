import type { RouteTable } from "../../../common/RouteTable";

export const prepaymentRoutes = {} satisfies RouteTable;
