/*
 * Names the lamp's screen for navigation; its example opens a lamp for use, not for a scene.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiLampControlPage } from "./FeebiLampControlPage";

export const lampRoutes = {
  FeebiLampControlPage: {
    screen: () => FeebiLampControlPage,
    example: () => ({ device: { deviceName: "床头彩灯", deviceId: 528, uId: 1 }, pageType: 0 }),
  },
} satisfies RouteTable;
