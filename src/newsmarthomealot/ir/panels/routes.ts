import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { AIoTIRAirPage } from "./AIoTIRAirPage";
import { AIoTIRFanPage } from "./AIoTIRFanPage";
import { AIoTIRTVPage } from "./AIoTIRTVPage";

const remote = (deviceId: string, deviceName: string, deviceType: string) => ({
  device: { deviceId, deviceName, deviceType },
});

export const panelsRoutes = {
  AIoTIRTVPage: {
    screen: () => AIoTIRTVPage,
    title: "电视",
    example: () => remote("television", "电视遥控", AIoTDeviceType.ID_CUSTOM_IR_TV),
  },
  AIoTIRAirPage: {
    screen: () => AIoTIRAirPage,
    title: "空调",
    example: () => remote("air-conditioner", "空调遥控", AIoTDeviceType.ID_CUSTOM_IR_AIR),
  },
  AIoTIRFanPage: {
    screen: () => AIoTIRFanPage,
    title: "风扇",
    example: () => remote("fan", "风扇遥控", AIoTDeviceType.ID_CUSTOM_IR_FAN),
  },
} satisfies RouteTable;
