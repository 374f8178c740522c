import { runInAction } from "mobx";
import { LocalStore } from "../../common/LocalStore";
import type { OpenScreen } from "../../common/Navigation";
import { fromHost } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { NativePushManager } from "../../host/NativePushManager";
import type { SmartHomePushMessage } from "../../host/SmartHomePushMessage";
import { isAndroid } from "../../phone/device";
import { FB } from "../../smartHome/FB";
import { type LocalPushParams, PushType } from "../base/PushType";
import type { HomeController } from "./HomeController";

/** What a pushed message moves in the home. */
interface Home {
  readonly life: ScreenLife;
  readonly viewHomeCL: HomeController;
  readonly openForMessage: OpenScreen;
  /** Closes the screens over the home. */
  backHome(): void;
  /** Loads what belongs to the current family group. */
  refreshGroup(): void;
}

/** Leads to what a pushed message is about. */
export class PushRouting {
  constructor(private readonly home: Home) {}

  /** Acts on a message as the resident chose in the overlay. */
  readonly follow = (push: LocalPushParams): void => {
    const { home } = this;
    if (push.type === PushType.Alarm) {
      this.switchGroup(push.groupId);
      this.openAlarm(push.deviceId, push.noti?.flag);
    }
    if (push.type === PushType.Freeze) {
      home.backHome();
      runInAction(() => {
        home.viewHomeCL.groupVm.isForbid = 1;
      });
    }
    if (push.type === PushType.Accept) this.openNewMember(push);
    if (push.type === PushType.Evaluate)
      home.openForMessage("AloTComplaintUploadFormPage", { satisfaction: push.score });
  };

  /** An iPhone's host keeps the last message, also from before the home was there. */
  async openKeptAlarm(): Promise<void> {
    if (isAndroid()) return;
    const { result } = await this.home.life.until(
      fromHost(answer => NativePushManager.getSmartHomeNotifyCacheCallBack(answer)),
    );
    const message = result as SmartHomePushMessage | null | undefined;
    const tapped = (message?.unClick ?? null) === null;
    if (!tapped || String(message?.aiotMT) !== "MsgAlarm_001") return;
    NativePushManager.clearSmartHomeNotifyCache();
    this.switchGroup(message?.groupId);
    this.openAlarm(message?.deviceId, message?.flag);
  }

  /** Turns to the group of an alarm; its contents load behind the screen that opens. */
  private switchGroup(groupId?: string): void {
    const { home } = this;
    const { groupVm } = home.viewHomeCL;
    if (!groupId || String(groupId) === String(groupVm.currentHomeGroup?.groupId)) return;
    // What is open belongs to the household before, and would act on this one.
    home.backHome();
    LocalStore.saveData("currentHomeGroupId", groupId);
    const group = groupVm.smartHomeGroupList.find(one => String(one.groupId) === String(groupId));
    if (group) groupVm.setCurrentGroup(group);
    home.refreshGroup();
  }

  private openAlarm(deviceId?: string, flag?: string): void {
    const deviceAlarmInfo = { deviceId, flag };
    if (flag === "GeneratePW") {
      const device = deviceAlarmInfo;
      this.home.openForMessage("AIoTWifiLockTempPassCodeListPage", {
        deviceAlarmInfo,
        isPush: true,
        deviceId,
        device,
      });
    } else {
      this.home.openForMessage("AIoTSafetyProtectionDetailPage", { deviceAlarmInfo, isPush: true });
    }
  }

  private openNewMember({ invitedName = "", invitedId = "" }: LocalPushParams): void {
    const { aiotUserId, currentHomeGroup } = FB();
    if (!aiotUserId || !currentHomeGroup) return;
    const { groupId, groupName } = currentHomeGroup;
    this.home.openForMessage("AIoTFamilyMemberDetailPage", {
      groupInfo: { groupId, groupName },
      member: { username: invitedName, userId: invitedId, state: 1 },
      manager: { userId: aiotUserId },
    });
  }
}
