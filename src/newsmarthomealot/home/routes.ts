/*
 * Maps the route names of the smart home's own screens to their page classes and titles. Some
 * entries also have an `example`, which builds params for a screen that needs them to show
 * something meaningful. `satisfies` checks the table against `RouteTable` while keeping the exact
 * route names in its type.
 */
import type { RouteTable } from "../../common/RouteTable";
import { AIoTDeviceType } from "../base/deviceTypes/AIoTDeviceType";
import { AlotSmartHomePage } from "./AlotSmartHomePage";
import { AIoTDevicesAddPage } from "./adding/choosing/AIoTDevicesAddPage";
import { deviceCatalogue } from "./adding/deviceCatalogue";
import { AIoTDevicesAddDetailPage } from "./adding/pairing/AIoTDevicesAddDetailPage";
import { AIoTDeviceTianMaoPage } from "./instructions/AIoTDeviceTianMaoPage";
import { AloTSmartDoorLockInstructionsDetailPage } from "./instructions/AloTSmartDoorLockInstructionsDetailPage";
import { AloTSmartDoorLockInstructionsListPage } from "./instructions/AloTSmartDoorLockInstructionsListPage";
import { lockPairingInstructions } from "./instructions/lockPairingInstructions";
import { LoginVarnuPage } from "./login/LoginVarnuPage";
import { AIoTDeviceAddWiFiPage } from "./provisioning/AIoTDeviceAddWiFiPage";
import { AIoTSettingsPage } from "./settings/AIoTSettingsPage";
import { UserAgreePlanDetail } from "./start/UserAgreePlanDetail";

/** What the catalogue hands on when a kind of device is chosen in it. */
function chosen(deviceType: string) {
  // Gives undefined for a type that the catalogue doesn't hold. `pageDevice` and `pageTitle` are
  // then undefined too, while `pageType` still carries the type asked for.
  const pageDevice = deviceCatalogue.find(kind => kind.deviceType === deviceType);
  return { pageType: deviceType, pageDevice, pageTitle: pageDevice?.deviceName };
}

/** The home comes first: the smart home's stack always opens on it. */
export const homeRoutes = {
  AlotSmartHomePage: { screen: () => AlotSmartHomePage, title: "主页" },
  LoginVarnuPage: { screen: () => LoginVarnuPage, title: "登录" },
  AIoTDevicesAddDetailPage: {
    // The class is read only when `screen` is called, so this table can be built even if an import
    // cycle has left a page's module unfinished. The other entries keep to the same form.
    screen: () => AIoTDevicesAddDetailPage,
    title: "添加设备详情",
    example: () => chosen(AIoTDeviceType.SENSOR_DOOR),
  },
  AIoTDevicesAddPage: { screen: () => AIoTDevicesAddPage, title: "添加设备" },
  AIoTSettingsPage: { screen: () => AIoTSettingsPage, title: "设置", example: () => ({ isOwner: true }) },
  UserAgreePlanDetail: { screen: () => UserAgreePlanDetail, title: "用户体验改进计划" },
  AIoTDeviceAddWiFiPage: {
    screen: () => AIoTDeviceAddWiFiPage,
    title: "添加",
    // There is no `addState` here, so the page opens on its first step, the guide. That step draws
    // nothing without a `pageDevice`, which is why the example has to come from the catalogue.
    example: () => chosen(AIoTDeviceType.ID_SWEEP_ROBOT),
  },
  AIoTDeviceTianMaoPage: { screen: () => AIoTDeviceTianMaoPage, title: "添加天猫精灵智能音响" },
  AloTSmartDoorLockInstructionsDetailPage: {
    screen: () => AloTSmartDoorLockInstructionsDetailPage,
    title: "门锁的组网方法",
    // Uses the first entry of the instructions, so that list must not be empty.
    example: () => ({ instructionData: lockPairingInstructions[0] }),
  },
  AloTSmartDoorLockInstructionsListPage: {
    screen: () => AloTSmartDoorLockInstructionsListPage,
    title: "门锁组网方法说明",
  },
} satisfies RouteTable;
