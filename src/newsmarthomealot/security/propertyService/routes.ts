import type { RouteTable } from "../../../common/RouteTable";

export const propertyServiceRoutes = {} satisfies RouteTable;
