/*
 * Maps each of three page names to a function that returns its component, a title and a function
 * that builds example parameters. `satisfies` checks the entries against `RouteTable` but keeps
 * their exact keys for the type checker.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTSafetyProtectionDetailPage } from "./AIoTSafetyProtectionDetailPage";
import { AIoTAlarmSoundPage } from "./rings/AIoTAlarmSoundPage";
import { AIoTDoorLockAlarmSoundPage } from "./rings/AIoTDoorLockAlarmSoundPage";

/**
 * The detail page's example nests the device id inside `deviceAlarmInfo`; the two sound pages take
 * `deviceId` directly.
 */
const pushedAlarm = () => ({ deviceAlarmInfo: { deviceId: "smoke" }, isPush: true });

export const sensorsRoutes = {
  AIoTSafetyProtectionDetailPage: {
    screen: () => AIoTSafetyProtectionDetailPage,
    title: "设备",
    example: pushedAlarm,
  },
  AIoTAlarmSoundPage: {
    screen: () => AIoTAlarmSoundPage,
    title: "推送铃声",
    example: () => ({ deviceId: "smoke" }),
  },
  AIoTDoorLockAlarmSoundPage: {
    screen: () => AIoTDoorLockAlarmSoundPage,
    title: "推送铃声",
    example: () => ({ deviceId: "lock" }),
  },
} satisfies RouteTable;
