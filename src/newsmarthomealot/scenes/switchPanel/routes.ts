/*
 * Registers the scene switch panel's page under its route name, with a title and an example device
 * of the type that the panel is for.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { SmartSceneSwitchPage } from "./SmartSceneSwitchPage";

export const switchPanelRoutes = {
  SmartSceneSwitchPage: {
    screen: () => SmartSceneSwitchPage,
    title: "场景开关",
    example: () => ({
      device: {
        deviceId: "scene-switch",
        deviceName: "情景开关",
        deviceType: AIoTDeviceType.ID_SWITCH_SCENE,
      },
    }),
  },
} satisfies RouteTable;
