import type { RouteTable } from "../../common/RouteTable";

export const cardsRoutes = {} satisfies RouteTable;
