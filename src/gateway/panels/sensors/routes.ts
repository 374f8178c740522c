import type { RouteTable } from "../../../common/RouteTable";

export const sensorRoutes = {} satisfies RouteTable;
