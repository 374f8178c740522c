import type { RouteTable } from "../../common/RouteTable";

export const consumeCardRoutes = {} satisfies RouteTable;
