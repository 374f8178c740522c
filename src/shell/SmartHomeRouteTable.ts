import type { RouteTable } from "./RouteTable";

/** The screens of the cloud smart home. The first is the home, on which the stack always opens. */
export const SmartHomeRouteTable: RouteTable = {};
