import type { RouteTable } from "../../common/RouteTable";

export const propertyPaymentRoutes = {} satisfies RouteTable;
