/*
 * Names the curtain's screen and gives an example of the device it needs.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiCurtains } from "./FeebiCurtains";

export const curtainRoutes = {
  FeebiCurtains: {
    screen: () => FeebiCurtains,
    example: () => ({ device: { deviceName: "客厅窗帘", deviceId: 514, uId: 1 } }),
  },
} satisfies RouteTable;
