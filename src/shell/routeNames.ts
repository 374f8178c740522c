import type { CommunityRouteTable } from "./CommunityRouteTable";
import type { comingRoutes } from "./comingRoutes";
import type { SmartHomeRouteTable } from "./SmartHomeRouteTable";

type Names =
  keyof typeof CommunityRouteTable | keyof typeof SmartHomeRouteTable | (typeof comingRoutes)[number];

declare module "../common/Navigation" {
  /** Screens open one another by name, and the compiler knows every name. */
  interface Routes extends Record<Names, true> {}
}
