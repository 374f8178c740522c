import type { RouteTable } from "../common/RouteTable";

/** Of the cloud smart home. */
export const cloudCameraRoutes = {} satisfies RouteTable;

/** Of the gateway smart home. */
export const gatewayCameraRoutes = {} satisfies RouteTable;
