import type { Params } from "../../../common/Navigation";
import type { RouteTable } from "../../../common/RouteTable";
import { AIoTAlarmSoundPage } from "./AIoTAlarmSoundPage";
import { AIoTDoorLockAlarmSoundPage } from "./AIoTDoorLockAlarmSoundPage";
import { AIoTSafetyProtectionDetailPage } from "./AIoTSafetyProtectionDetailPage";

const pushedAlarm = (): Params => ({ deviceAlarmInfo: { deviceId: "smoke" }, isPush: true });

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
