import { AloTCurtains } from "../newsmarthomealot/devices/curtain/AloTCurtains";
import { AIoTBellListPage } from "../newsmarthomealot/devices/doorBell/AIoTBellListPage";
import { AIoTHostHelpPage } from "../newsmarthomealot/devices/gateways/AIoTHostHelpPage";
import { AIoTHostManagePage } from "../newsmarthomealot/devices/gateways/AIoTHostManagePage";
import { HumiturePage } from "../newsmarthomealot/devices/humiture/HumiturePage";
import { AloTLampControlPage } from "../newsmarthomealot/devices/lamp/AloTLampControlPage";
import { AIoTDevicesDetailPage } from "../newsmarthomealot/devices/management/AIoTDevicesDetailPage";
import { AIoTDevicesManagePage } from "../newsmarthomealot/devices/management/AIoTDevicesManagePage";
import { AIoTCleanRecordPage } from "../newsmarthomealot/devices/robot/AIoTCleanRecordPage";
import { AIoTSweepingRobotPage } from "../newsmarthomealot/devices/robot/AIoTSweepingRobotPage";
import { ThermostatPage } from "../newsmarthomealot/devices/thermostat/ThermostatPage";
import { AlotSmartHomePage } from "../newsmarthomealot/home/AlotSmartHomePage";
import { AIoTDevicesAddDetailPage } from "../newsmarthomealot/home/adding/AIoTDevicesAddDetailPage";
import { AIoTDevicesAddPage } from "../newsmarthomealot/home/adding/AIoTDevicesAddPage";
import { AIoTDeviceTianMaoPage } from "../newsmarthomealot/home/instructions/AIoTDeviceTianMaoPage";
import { AloTSmartDoorLockInstructionsDetailPage } from "../newsmarthomealot/home/instructions/AloTSmartDoorLockInstructionsDetailPage";
import { AloTSmartDoorLockInstructionsListPage } from "../newsmarthomealot/home/instructions/AloTSmartDoorLockInstructionsListPage";
import { LoginVarnuPage } from "../newsmarthomealot/home/login/LoginVarnuPage";
import { AIoTDeviceAddWiFiPage } from "../newsmarthomealot/home/provisioning/AIoTDeviceAddWiFiPage";
import { AIoTSettingsPage } from "../newsmarthomealot/home/settings/AIoTSettingsPage";
import { UserAgreePlanDetail } from "../newsmarthomealot/home/start/UserAgreePlanDetail";
import type { RouteTable } from "./RouteTable";

/** The screens of the cloud smart home. The first is the home, on which the stack always opens. */
export const SmartHomeRouteTable: RouteTable = {
  AlotSmartHomePage: { screen: () => AlotSmartHomePage, title: "主页" },
  LoginVarnuPage: { screen: () => LoginVarnuPage, title: "登录" },
  AIoTDevicesAddDetailPage: { screen: () => AIoTDevicesAddDetailPage, title: "添加设备详情" },
  AIoTDevicesAddPage: { screen: () => AIoTDevicesAddPage, title: "添加设备" },
  AIoTDevicesDetailPage: { screen: () => AIoTDevicesDetailPage, title: "设备详情" },
  AIoTDevicesManagePage: { screen: () => AIoTDevicesManagePage, title: "设备管理" },
  AIoTHostHelpPage: { screen: () => AIoTHostHelpPage, title: "帮助" },
  AIoTHostManagePage: { screen: () => AIoTHostManagePage, title: "主机信息" },
  AIoTSettingsPage: { screen: () => AIoTSettingsPage, title: "设置" },
  AloTCurtains: { screen: () => AloTCurtains, title: "窗帘" },
  UserAgreePlanDetail: { screen: () => UserAgreePlanDetail, title: "用户体验改进计划" },
  AIoTDeviceAddWiFiPage: { screen: () => AIoTDeviceAddWiFiPage, title: "添加" },
  AIoTDeviceTianMaoPage: { screen: () => AIoTDeviceTianMaoPage, title: "添加天猫精灵智能音响" },
  HumiturePage: { screen: () => HumiturePage, title: "温湿度传感器" },
  AIoTBellListPage: { screen: () => AIoTBellListPage, title: "添加智能可视门铃" },
  AloTSmartDoorLockInstructionsDetailPage: {
    screen: () => AloTSmartDoorLockInstructionsDetailPage,
    title: "门锁的组网方法",
  },
  AloTSmartDoorLockInstructionsListPage: {
    screen: () => AloTSmartDoorLockInstructionsListPage,
    title: "门锁组网方法说明",
  },
  AloTLampControlPage: { screen: () => AloTLampControlPage, title: "智能照明" },
  AIoTCleanRecordPage: { screen: () => AIoTCleanRecordPage, title: "清扫记录" },
  AIoTSweepingRobotPage: { screen: () => AIoTSweepingRobotPage, title: "扫地机器人" },
  ThermostatPage: { screen: () => ThermostatPage, title: "温控器" },
};
