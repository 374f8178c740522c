/*
 * Maps the page name that navigation uses to its screen and title.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTIRDeviceBasePage } from "./AIoTIRDeviceBasePage";

export const remoteRoutes = {
  AIoTIRDeviceBasePage: { screen: () => AIoTIRDeviceBasePage, title: "设备" },
} satisfies RouteTable;
