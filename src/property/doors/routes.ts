import type { RouteTable } from "../../common/RouteTable";
import { DoorPasswordView } from "./codes/DoorPasswordView";
import { DoorRemoteView } from "./remote/DoorRemoteView";

// The host draws a title bar above both.
export const doorRoutes = {
  DoorRemoteView: { screen: () => DoorRemoteView, isShowHead: false },
  DoorPasswordView: { screen: () => DoorPasswordView, isShowHead: false },
} satisfies RouteTable;
