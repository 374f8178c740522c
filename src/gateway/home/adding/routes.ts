import type { RouteTable } from "../../../common/RouteTable";
import { FeebiDevicesAddPage } from "./choosing/FeebiDevicesAddPage";
import { FeebiDevicesAddSensorPage } from "./choosing/FeebiDevicesAddSensorPage";
import { FeebiDevicesAddDetail } from "./joining/FeebiDevicesAddDetail";

export const addingRoutes = {
  FeebiDevicesAddPage: { screen: () => FeebiDevicesAddPage },
  FeebiDevicesAddSensorPage: {
    screen: () => FeebiDevicesAddSensorPage,
    example: () => ({ pageType: 6, pageTitle: "添加传感器" }),
  },
  FeebiDevicesAddDetail: {
    screen: () => FeebiDevicesAddDetail,
    example: () => ({ pageType: 6, pageTitle: "门窗传感器" }),
  },
} satisfies RouteTable;
