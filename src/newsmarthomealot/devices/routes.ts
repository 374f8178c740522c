/*
 * Lists the device screens by route name, each with its title and a function that gives its
 * component. Screens that show one particular device also have an `example`, which builds the
 * parameters to open them with. The table holds no state and opens nothing itself.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AIoTDeviceType } from "../base/deviceTypes/AIoTDeviceType";
import { AloTCurtains } from "./curtain/AloTCurtains";
import { AIoTBellListPage } from "./doorBell/AIoTBellListPage";
import { AIoTHostHelpPage } from "./gateways/AIoTHostHelpPage";
import { AIoTHostManagePage } from "./gateways/AIoTHostManagePage";
import { HumiturePage } from "./humiture/HumiturePage";
import { AloTLampControlPage } from "./lamp/AloTLampControlPage";
import { AIoTDevicesDetailPage } from "./management/detail/AIoTDevicesDetailPage";
import { AIoTDevicesManagePage } from "./management/rooms/AIoTDevicesManagePage";
import { AIoTCleanRecordPage } from "./robot/AIoTCleanRecordPage";
import { AIoTSweepingRobotPage } from "./robot/AIoTSweepingRobotPage";
import { ThermostatPage } from "./thermostat/ThermostatPage";

/**
 * Builds route parameters with the device under `device`, as a screen for one device gets them.
 */
const device = (deviceId: string, deviceName: string, deviceType: string) => ({
  device: { deviceId, deviceName, deviceType },
});

/**
 * A route's key is its name. `satisfies` checks the table against `RouteTable` and still keeps the
 * exact keys in its type, which an annotation would widen.
 */
export const devicesRoutes = {
  AIoTDevicesDetailPage: {
    // A function, so the imported component is read when a screen is asked for and not while the
    // modules are still loading.
    screen: () => AIoTDevicesDetailPage,
    title: "设备详情",
    // The same lamp as in the example of `AloTLampControlPage`, here for its detail.
    example: () => device("living-lamp", "客厅吊灯", AIoTDeviceType.ID_LIGHT_RGB_IN_LP),
  },
  AIoTDevicesManagePage: { screen: () => AIoTDevicesManagePage, title: "设备管理" },
  AIoTHostHelpPage: { screen: () => AIoTHostHelpPage, title: "帮助" },
  AIoTHostManagePage: { screen: () => AIoTHostManagePage, title: "主机信息" },
  AloTCurtains: {
    screen: () => AloTCurtains,
    title: "窗帘",
    example: () => device("living-curtain", "客厅窗帘", AIoTDeviceType.ID_CURTAIN),
  },
  HumiturePage: {
    screen: () => HumiturePage,
    title: "温湿度传感器",
    example: () => device("humiture", "卧室温湿度", AIoTDeviceType.ID_SENSOR_THTB),
  },
  AIoTBellListPage: { screen: () => AIoTBellListPage, title: "添加智能可视门铃" },
  AloTLampControlPage: {
    screen: () => AloTLampControlPage,
    title: "智能照明",
    example: () => device("living-lamp", "客厅吊灯", AIoTDeviceType.ID_LIGHT_RGB_IN_LP),
  },
  AIoTCleanRecordPage: { screen: () => AIoTCleanRecordPage, title: "清扫记录" },
  AIoTSweepingRobotPage: {
    screen: () => AIoTSweepingRobotPage,
    title: "扫地机器人",
    example: () => device("robot", "小扫", AIoTDeviceType.ID_SWEEP_ROBOT),
  },
  ThermostatPage: {
    screen: () => ThermostatPage,
    title: "温控器",
    example: () => device("thermostat", "客厅温控", AIoTDeviceType.ID_TEMP_CONTROL_PANEL),
  },
} satisfies RouteTable;
