/*
 * Joins the route tables of the camera's areas into two, one for cloud cameras and one for those
 * of the gateway.
 */
import type { RouteTable } from "../common/RouteTable";
import { accessRoutes } from "./access/routes";
import { addingRoutes } from "./adding/routes";
import { gatewayAddingRoutes } from "./gatewayAdding/routes";
import { recordingRoutes } from "./recording/routes";
import { settingsRoutes } from "./settings/routes";
import { storageRoutes } from "./storage/routes";

export const cloudCameraRoutes = { ...addingRoutes, ...accessRoutes } satisfies RouteTable;

/**
 * In a spread the later table wins, so a route name used in two of them would silently lose its
 * first screen.
 */
export const gatewayCameraRoutes = {
  ...gatewayAddingRoutes,
  ...settingsRoutes,
  ...storageRoutes,
  ...recordingRoutes,
} satisfies RouteTable;
