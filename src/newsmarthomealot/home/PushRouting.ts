import { runInAction, when } from "mobx";
import { LatestQuestion } from "../../common/LatestQuestion";
import { LocalStore } from "../../common/LocalStore";
import type { OpenScreen } from "../../common/Navigation";
import { fromHost } from "../../common/Requests";
import type { ScreenLife } from "../../common/ScreenLife";
import { NativePushManager } from "../../host/NativePushManager";
import type { SmartHomePushMessage } from "../../host/SmartHomePushMessage";
import { isAndroid } from "../../phone/device";
import { aiotUserId } from "../../smartHome/FB";
import type { FamilyGroupRecord } from "../../smartHome/records";
import { type LocalPushParams, PushType } from "../base/PushType";
import { toast } from "../base/toasts";
import type { HomeController } from "./HomeController";
import type { HomeStart } from "./HomeStart";

const NO_GROUP = "未找到家庭组";

/** What a pushed message moves in the home. */
interface Home {
  readonly life: ScreenLife;
  readonly viewHomeCL: HomeController;
  readonly start: HomeStart;
  /** The user's homes have arrived. Otherwise the home says what is the matter, and offers another try. */
  readonly hasHomes: boolean;
  readonly openForMessage: OpenScreen;
  /** Closes the screens over the home. */
  backHome(): void;
}

/** Leads to what a pushed message is about. */
export class PushRouting {
  private readonly questions = new LatestQuestion();

  constructor(private readonly home: Home) {}

  /** Acts on a message as the resident chose in the overlay. */
  readonly follow = (push: LocalPushParams): void => {
    const { home } = this;
    if (push.type === PushType.Alarm) this.openAlarm(push.groupId, push.deviceId, push.noti?.flag);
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
    const isLatest = this.questions.ask();
    const { result } = await this.home.life.until(
      fromHost(answer => NativePushManager.getSmartHomeNotifyCacheCallBack(answer)),
    );
    if (!isLatest()) return;
    const message = result as SmartHomePushMessage | null | undefined;
    const tapped = (message?.unClick ?? null) === null;
    if (!tapped || String(message?.aiotMT) !== "MsgAlarm_001") return;
    NativePushManager.clearSmartHomeNotifyCache();
    this.openAlarm(message?.groupId, message?.deviceId, message?.flag);
  }

  /** A home that isn't known yet was perhaps joined on another phone. */
  private async findGroup(
    isIt: (group: FamilyGroupRecord) => boolean,
  ): Promise<FamilyGroupRecord | undefined> {
    const { home } = this;
    const { groupVm, indicator } = home.viewHomeCL;
    if (!groupVm.smartHomeGroupList.some(isIt)) {
      const loading = home.start.reloadGroups();
      indicator.standFor(loading, true);
      await home.life.until(loading);
      if (!home.hasHomes) home.backHome();
      await home.life.until(when(() => home.hasHomes));
    }
    return groupVm.smartHomeGroupList.find(isIt);
  }

  /** Turns to the group of an alarm; its contents load behind the screen that opens. */
  private async switchGroup(groupId?: string): Promise<void> {
    const { home } = this;
    const { groupVm } = home.viewHomeCL;
    if (!groupId || String(groupId) === String(groupVm.currentHomeGroup?.groupId)) return;
    const isIt = (one: FamilyGroupRecord) => String(one.groupId) === String(groupId);
    const group = await this.findGroup(isIt);
    if (!group) return;
    // What is open belongs to the household before, and would act on this one.
    home.backHome();
    LocalStore.saveData("currentHomeGroupId", groupId);
    groupVm.setCurrentGroup(group);
    // The user may have left it since the homes were loaded.
    home.start.reloadGroups().then(() => groupVm.smartHomeGroupList.some(isIt) || toast(NO_GROUP));
  }

  private async openAlarm(groupId?: string, deviceId?: string, flag?: string): Promise<void> {
    await this.switchGroup(groupId);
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

  /** The text may say more than the name, or an old one: only an owner gets it, so their sole home is meant anyway. */
  private async findJoined(text: string): Promise<FamilyGroupRecord | undefined> {
    const isLed = ({ identity }: FamilyGroupRecord) => identity === 0;
    const isNamed = (group: FamilyGroupRecord) => isLed(group) && text.includes(group.groupName);
    await this.findGroup(isNamed);
    const led = this.home.viewHomeCL.groupVm.smartHomeGroupList.filter(isLed);
    if (led.length === 1) return led[0];
    // "Studio 2" names "Studio", too.
    return led.filter(isNamed).sort((one, other) => other.groupName.length - one.groupName.length)[0];
  }

  /** Nobody is shown with the rights that they have in another home. */
  private async openNewMember({
    invitedName = "",
    invitedId = "",
    invitedTo,
  }: LocalPushParams): Promise<void> {
    const { groupVm } = this.home.viewHomeCL;
    const group = invitedTo ? await this.findJoined(invitedTo) : groupVm.currentHomeGroup;
    if (!group) {
      toast(NO_GROUP);
      return;
    }
    const { groupId, groupName } = group;
    this.home.openForMessage("AIoTFamilyMemberDetailPage", {
      groupInfo: { groupId, groupName },
      member: { username: invitedName, userId: invitedId, state: 1 },
      manager: { userId: aiotUserId() },
    });
  }
}
