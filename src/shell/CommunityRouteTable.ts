import { gatewayCameraRoutes } from "../camera/routes";
import type { RouteTable } from "../common/RouteTable";
import { gatewayHomeRoutes } from "../gateway/home/routes";
import { gatewayRemotesRoutes } from "../gateway/ir/routes";
import { gatewayPanelsRoutes } from "../gateway/panels/routes";
import { gatewayScenesRoutes } from "../gateway/scenes/routes";
import { lifepayRoutes } from "../lifepay/routes";
import { parkRoutes } from "../park/routes";
import { propertyPaymentRoutes } from "../property/propertyPayment/routes";
import { propertyRoutes } from "../property/routes";
import { releaseRoutes } from "../release/routes";
import { alarmGatewayRoutes } from "../security/routes";
import { unitRoutes } from "../unit/routes";
import { walletRoutes } from "../wallet/routes";
import { shellRoutes } from "./routes";

/**
 * Every screen outside the smart home. Screens open one another by these names; where a page has two, callers take
 * the first on an iPhone and the one in "Android" on Android.
 */
export const CommunityRouteTable = {
  ...walletRoutes,
  ...lifepayRoutes,
  ...propertyRoutes,
  ...propertyPaymentRoutes,
  ...releaseRoutes,
  ...parkRoutes,
  ...unitRoutes,
  ...alarmGatewayRoutes,
  ...gatewayHomeRoutes,
  ...gatewayPanelsRoutes,
  ...gatewayScenesRoutes,
  ...gatewayRemotesRoutes,
  ...gatewayCameraRoutes,
  ...shellRoutes,
} satisfies RouteTable;
