import { cloudCameraRoutes } from "../camera/routes";
import type { RouteTable } from "../common/RouteTable";
import { devicesRoutes } from "../newsmarthomealot/devices/routes";
import { familyRoutes } from "../newsmarthomealot/family/routes";
import { homeRoutes } from "../newsmarthomealot/home/routes";
import { remotesRoutes } from "../newsmarthomealot/ir/routes";
import { locksRoutes } from "../newsmarthomealot/locks/routes";
import { scenesRoutes } from "../newsmarthomealot/scenes/routes";
import { homeSecurityRoutes } from "../newsmarthomealot/security/routes";

/** The screens of the cloud smart home. The first is the home, on which the stack always opens. */
export const SmartHomeRouteTable = {
  ...homeRoutes,
  ...devicesRoutes,
  ...scenesRoutes,
  ...familyRoutes,
  ...homeSecurityRoutes,
  ...locksRoutes,
  ...remotesRoutes,
  ...cloudCameraRoutes,
} satisfies RouteTable;
