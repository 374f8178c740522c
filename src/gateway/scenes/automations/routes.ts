import type { RouteTable } from "../../../common/RouteTable";
import { FeebiTaskInfoSetPage } from "./editor/FeebiTaskInfoSetPage";
import { FeebiTaskManagePage } from "./FeebiTaskManagePage";
import { FeebiTaskSence } from "./targets/FeebiTaskSence";
import { FeebiTaskTimer } from "./targets/FeebiTaskTimer";
import { FeebiDoorsensor } from "./trigger/FeebiDoorsensor";
import { FeebiTaskCondition } from "./trigger/FeebiTaskCondition";
import { FeeibiSensirionChoosenPage } from "./trigger/FeeibiSensirionChoosenPage";

const ignore = () => {};
const choosing = { uId: -999, passInfo: {}, getSelectDeviceInfo: ignore };
const chosen = (deviceInfo: object) => () => ({ ...choosing, deviceInfo });

export const automationRoutes = {
  FeebiTaskManagePage: { screen: () => FeebiTaskManagePage, title: "自动化管理" },
  FeebiTaskInfoSetPage: {
    screen: () => FeebiTaskInfoSetPage,
    title: "自动化设置",
    example: () => ({ allTask: [] }),
  },
  FeebiTaskCondition: { screen: () => FeebiTaskCondition, title: "触发条件", example: () => choosing },
  FeebiDoorsensor: {
    screen: () => FeebiDoorsensor,
    title: "门磁传感器",
    example: chosen({ uId: 1, deviceId: 1026, zoneType: 21, deviceName: "入户门磁" }),
  },
  FeeibiSensirionChoosenPage: {
    screen: () => FeeibiSensirionChoosenPage,
    title: "温湿度传感器",
    example: chosen({ uId: 2, deviceId: 770, zoneType: 0, deviceName: "客厅温湿度" }),
  },
  FeebiTaskSence: {
    screen: () => FeebiTaskSence,
    title: "联动场景",
    example: () => ({ senceId: -999, getSelectedSence: ignore }),
  },
  FeebiTaskTimer: {
    screen: () => FeebiTaskTimer,
    title: "定时启动",
    example: () => ({ deviceTiming: {}, getSelectedTimerInfo: ignore }),
  },
} satisfies RouteTable;
