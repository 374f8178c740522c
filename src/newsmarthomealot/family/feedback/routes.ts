import type { RouteTable } from "../../../common/RouteTable";

export const feedbackRoutes = {} satisfies RouteTable;
