import type { RouteTable } from "../../common/RouteTable";

export const noticeRoutes = {} satisfies RouteTable;
