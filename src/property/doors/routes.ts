import type { RouteTable } from "../../common/RouteTable";
import { DoorPasswordView } from "./codes/DoorPasswordView";
import { DoorRemoteView } from "./remote/DoorRemoteView";

// The host draws a title bar above both.
export const doorRoutes = {
  DoorRemoteView: { screen: () => DoorRemoteView, title: "远程开门", isShowHead: false },
  DoorPasswordView: { screen: () => DoorPasswordView, title: "访客码", isShowHead: false },
} satisfies RouteTable;
