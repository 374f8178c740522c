/*
 * Ties the two route names for learned remotes to their page classes, titles and example params.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { DiyControllerEditPage } from "./DiyControllerEditPage";
import { DiyControllerPage } from "./DiyControllerPage";

/**
 * `satisfies` checks the entries against `RouteTable` but keeps both names in the type.
 */
export const learnedRoutes = {
  DiyControllerPage: {
    screen: () => DiyControllerPage,
    title: "DIY自定义遥控器",
    example: () => ({
      device: {
        deviceId: "projector",
        deviceName: "投影仪遥控",
        deviceType: AIoTDeviceType.ID_CUSTOM_IR_CONTROL,
      },
    }),
  },
  DiyControllerEditPage: {
    screen: () => DiyControllerEditPage,
    title: "DIY自定义遥控器",
    // This page is opened with the blaster, the other with the remote itself.
    example: () => ({
      wifiDevice: {
        deviceId: "blaster",
        deviceName: "万能遥控器",
        deviceType: AIoTDeviceType.ID_IR_CONTROL,
      },
    }),
  },
} satisfies RouteTable;
