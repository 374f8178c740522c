/*
 * Lists the screens for automations under the names by which `openScreen` finds them. Each entry
 * gives its class through a function, so the class is read only when that is called, and all but
 * the managing page bring example parameters to open with.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiTaskInfoSetPage } from "./editor/FeebiTaskInfoSetPage";
import { FeebiTaskManagePage } from "./FeebiTaskManagePage";
import { FeebiTaskSence } from "./targets/FeebiTaskSence";
import { FeebiTaskTimer } from "./targets/FeebiTaskTimer";
import { FeebiDoorsensor } from "./trigger/FeebiDoorsensor";
import { FeebiTaskCondition } from "./trigger/FeebiTaskCondition";
import { FeeibiSensirionChoosenPage } from "./trigger/FeeibiSensirionChoosenPage";

const ignore = () => {};
/**
 * Stands for a page on which nothing is chosen yet: -999 is also what the editor passes when it
 * has no device.
 */
const choosing = { uId: -999, passInfo: {}, getSelectDeviceInfo: ignore };
/**
 * Returns a function because `example` is one; each call builds a new object from `choosing` and
 * the given device.
 */
const chosen = (deviceInfo: object) => () => ({ ...choosing, deviceInfo });

export const automationRoutes = {
  FeebiTaskManagePage: { screen: () => FeebiTaskManagePage },
  FeebiTaskInfoSetPage: { screen: () => FeebiTaskInfoSetPage, example: () => ({ allTask: [] }) },
  FeebiTaskCondition: { screen: () => FeebiTaskCondition, example: () => choosing },
  FeebiDoorsensor: {
    screen: () => FeebiDoorsensor,
    example: chosen({ uId: 1, deviceId: 1026, zoneType: 21, deviceName: "入户门磁" }),
  },
  FeeibiSensirionChoosenPage: {
    screen: () => FeeibiSensirionChoosenPage,
    example: chosen({ uId: 2, deviceId: 770, zoneType: 0, deviceName: "客厅温湿度" }),
  },
  FeebiTaskSence: {
    screen: () => FeebiTaskSence,
    example: () => ({ senceId: -999, getSelectedSence: ignore }),
  },
  FeebiTaskTimer: {
    screen: () => FeebiTaskTimer,
    example: () => ({ deviceTiming: {}, getSelectedTimerInfo: ignore }),
  },
} satisfies RouteTable;
