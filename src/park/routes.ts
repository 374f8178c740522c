import type { RouteTable } from "../common/RouteTable";
import { cardRoutes } from "./cards/routes";
import { carRoutes } from "./cars/routes";

export const parkRoutes = {
  ...carRoutes,
  ...cardRoutes,
} satisfies RouteTable;
