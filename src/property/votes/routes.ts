import type { RouteTable } from "../../common/RouteTable";

export const voteRoutes = {} satisfies RouteTable;
