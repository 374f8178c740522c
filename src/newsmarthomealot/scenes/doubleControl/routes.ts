/*
 * Maps the two route names of double control to their pages and titles; `screen` is a function, so
 * the page is looked up when it is called.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTDoubleControlPage } from "./AIoTDoubleControlPage";
import { AIoTDoubleDevicePage } from "./AIoTDoubleDevicePage";

export const doubleControlRoutes = {
  AIoTDoubleControlPage: { screen: () => AIoTDoubleControlPage, title: "双控" },
  AIoTDoubleDevicePage: {
    screen: () => AIoTDoubleDevicePage,
    title: "选择设备",
    example: () => ({ otherDevice: {}, doubleControlDevices: [], updateDevice: () => {} }),
  },
} satisfies RouteTable;
