/*
 * Lists the screen for a camera's recording settings as a route, with an example camera's
 * parameters.
 */
import type { RouteTable } from "../../common/RouteTable";
import { XMAdditionalConfigure } from "./XMAdditionalConfigure";

export const recordingRoutes = {
  XMAdditionalConfigure: { screen: () => XMAdditionalConfigure, example: () => ({ sn: "c5d20a17" }) },
} satisfies RouteTable;
