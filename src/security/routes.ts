/*
 * Merges the route tables of four folders into one.
 */
import type { RouteTable } from "../common/RouteTable";
import { alarmRoutes } from "./alarm/routes";
import { gatewayRoutes } from "./gateways/routes";
import { messageRoutes } from "./messages/routes";
import { terminalRoutes } from "./terminals/routes";

/**
 * Where two tables share a name, the later one wins, so names must differ between them.
 */
export const alarmGatewayRoutes = {
  ...alarmRoutes,
  ...gatewayRoutes,
  ...terminalRoutes,
  ...messageRoutes,
} satisfies RouteTable;
