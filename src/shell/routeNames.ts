import type { CommunityRouteTable } from "./CommunityRouteTable";
import type { SmartHomeRouteTable } from "./SmartHomeRouteTable";

type Names = keyof typeof CommunityRouteTable | keyof typeof SmartHomeRouteTable;

declare module "../common/Navigation" {
  /** Screens open one another by name, and the compiler knows every name. */
  interface Routes extends Record<Names, true> {}
}
