import type { RouteTable } from "../../common/RouteTable";
import { AloTCurtains } from "./curtain/AloTCurtains";
import { AIoTBellListPage } from "./doorBell/AIoTBellListPage";
import { AIoTHostHelpPage } from "./gateways/AIoTHostHelpPage";
import { AIoTHostManagePage } from "./gateways/AIoTHostManagePage";
import { HumiturePage } from "./humiture/HumiturePage";
import { AloTLampControlPage } from "./lamp/AloTLampControlPage";
import { AIoTDevicesDetailPage } from "./management/AIoTDevicesDetailPage";
import { AIoTDevicesManagePage } from "./management/AIoTDevicesManagePage";
import { AIoTCleanRecordPage } from "./robot/AIoTCleanRecordPage";
import { AIoTSweepingRobotPage } from "./robot/AIoTSweepingRobotPage";
import { ThermostatPage } from "./thermostat/ThermostatPage";

export const devicesRoutes = {
  AIoTDevicesDetailPage: { screen: () => AIoTDevicesDetailPage, title: "设备详情" },
  AIoTDevicesManagePage: { screen: () => AIoTDevicesManagePage, title: "设备管理" },
  AIoTHostHelpPage: { screen: () => AIoTHostHelpPage, title: "帮助" },
  AIoTHostManagePage: { screen: () => AIoTHostManagePage, title: "主机信息" },
  AloTCurtains: { screen: () => AloTCurtains, title: "窗帘" },
  HumiturePage: { screen: () => HumiturePage, title: "温湿度传感器" },
  AIoTBellListPage: { screen: () => AIoTBellListPage, title: "添加智能可视门铃" },
  AloTLampControlPage: { screen: () => AloTLampControlPage, title: "智能照明" },
  AIoTCleanRecordPage: { screen: () => AIoTCleanRecordPage, title: "清扫记录" },
  AIoTSweepingRobotPage: { screen: () => AIoTSweepingRobotPage, title: "扫地机器人" },
  ThermostatPage: { screen: () => ThermostatPage, title: "温控器" },
} satisfies RouteTable;
