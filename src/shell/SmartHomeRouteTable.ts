import { AlotSmartHomePage } from "../newsmarthomealot/home/AlotSmartHomePage";
import { AIoTDevicesAddDetailPage } from "../newsmarthomealot/home/adding/AIoTDevicesAddDetailPage";
import { AIoTDevicesAddPage } from "../newsmarthomealot/home/adding/AIoTDevicesAddPage";
import { LoginVarnuPage } from "../newsmarthomealot/home/login/LoginVarnuPage";
import { AIoTSettingsPage } from "../newsmarthomealot/home/settings/AIoTSettingsPage";
import { UserAgreePlanDetail } from "../newsmarthomealot/home/start/UserAgreePlanDetail";
import type { RouteTable } from "./RouteTable";

/** The screens of the cloud smart home. The first is the home, on which the stack always opens. */
export const SmartHomeRouteTable: RouteTable = {
  AlotSmartHomePage: { screen: () => AlotSmartHomePage, title: "主页" },
  AIoTDevicesAddDetailPage: { screen: () => AIoTDevicesAddDetailPage, title: "添加设备详情" },
  AIoTDevicesAddPage: { screen: () => AIoTDevicesAddPage, title: "添加设备" },
  LoginVarnuPage: { screen: () => LoginVarnuPage, title: "登录" },
  AIoTSettingsPage: { screen: () => AIoTSettingsPage, title: "设置" },
  UserAgreePlanDetail: { screen: () => UserAgreePlanDetail, title: "用户体验改进计划" },
};
