import type { RouteTable } from "../../common/RouteTable";

export const recordingRoutes = {} satisfies RouteTable;
