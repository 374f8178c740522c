import type { RouteTable } from "../../../common/RouteTable";

export const switchPanelRoutes = {} satisfies RouteTable;
