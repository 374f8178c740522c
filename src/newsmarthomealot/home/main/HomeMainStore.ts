import { observable, runInAction, when } from "mobx";
import { MINUTE } from "../../../common/keepFresh";
import { LocalStore } from "../../../common/LocalStore";
import { makeStore } from "../../../common/makeStore";
import type { Navigation } from "../../../common/Navigation";
import { post } from "../../../common/Requests";
import type { ScreenLife } from "../../../common/ScreenLife";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { AIoTManager } from "../../../host/AIoTManager";
import { events } from "../../../host/events";
import type { SmartHomePushMessage } from "../../../host/SmartHomePushMessage";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId, FB } from "../../../smartHome/FB";
import type { FamilyGroupRecord, InviteRecord, NoticeCount } from "../../../smartHome/records";
import { hasOtherNotices } from "../../security/notices/hasOtherNotices";
import type { HomeController } from "../HomeController";

export const DEVICES_TAB = 0;
const SCENES_TAB = 1;

/** The group that the hint in the header names: one for the whole app, whichever main view shows it. */
const hintTarget = observable.box("");

/** What the main view shows and does: the current group's contents, the switch to another, and its dialogs. */
export class HomeMainStore {
  /** No other screen lies over the home. One would be covered by what the home shows in layers. */
  isInFront = true;
  /** The group list is open. */
  isShowMore = false;
  homePageIndex = DEVICES_TAB;

  /** The group whose invitation the pushed-message overlay has shown: the home doesn't ask as well. */
  private askedFor = "";
  /** The counts with which the resident went to the messages. */
  private seenCounts: NoticeCount | undefined = undefined;
  private life?: ScreenLife = undefined;

  /** `tell` says to the resident what has failed. */
  constructor(
    private readonly viewHomeCL: HomeController,
    private readonly tell: (text: string) => void,
  ) {
    makeStore(this, { plain: ["viewHomeCL", "tell", "life"], ref: ["seenCounts"] });
  }

  get hintTarget(): string {
    return hintTarget.get();
  }

  /** The invitation that waits for an answer here. */
  get invitation(): InviteRecord | undefined {
    const { isHaveInvite, inViteList } = this.viewHomeCL.groupVm;
    return isHaveInvite ? inViteList.find(({ groupId }) => groupId !== this.askedFor) : undefined;
  }

  /** Messages besides alarms have come since the resident last went there. */
  get hasNews(): boolean {
    const { noticeNumberData } = this.viewHomeCL.groupVm;
    return noticeNumberData !== this.seenCounts && hasOtherNotices(noticeNumberData);
  }

  /** Whether this tab has something to add, and the user may add it. */
  get canAdd(): boolean {
    const { isOwner, allowAddDevice, allowAddAutomate } = this.viewHomeCL.groupVm;
    if (this.homePageIndex === DEVICES_TAB) return isOwner || allowAddDevice !== 1;
    if (this.homePageIndex === SCENES_TAB) return isOwner || allowAddAutomate !== 1;
    return false;
  }

  /** Begins when the view comes on screen and ends with it. */
  begin(life: ScreenLife, navigation: Navigation): void {
    this.life = life;
    this.isInFront = navigation.isFocused();
    whenSeenAgain(life, navigation, this.comeBack);
    life.whenClosed(navigation.addListener("blur", () => this.turnFront(false)));
    life.listen("closeHomeLists", this.closeGroups);
    AIoTManager.showTabbar();
    life.listen("showGuideView", (groupName: string) => {
      runInAction(() => hintTarget.set(groupName));
      this.showHint(1000);
    });
    life.listen("kNotify_refreshSafeStatus", ({ noti }: { noti?: SmartHomePushMessage }) => {
      const kind = String(noti?.aiotMT);
      if (kind.includes("MsgForbid") || kind.includes("MsgFamily")) this.viewHomeCL.inquireNoticeNumber();
    });
    life.listen("invitationShown", this.setAskedFor);
    this.watchGuide(life);

    const { initVm, groupVm } = this.viewHomeCL;
    const { username, icon } = initVm.initBean;
    post(ServiceUrlTable.GRUOP_URL.updateUserInfo, { userId: aiotUserId(), username, icon });
    const { devices, scenes } = this.viewHomeCL.loads;
    life.every(MINUTE, () => {
      devices.renew();
      scenes.renew();
    });
    // Right after a creation the home is known, but not yet the current one.
    life.whenClosed(when(() => groupVm.currentHomeGroup !== undefined, this.load));
  }

  selectTab(index: number): void {
    this.homePageIndex = index;
  }

  openGroups(): void {
    AIoTManager.setMobclickEvent("EnterSwitchFamily", "");
    this.isShowMore = true;
    this.viewHomeCL.groupVm.redOne = false;
    LocalStore.saveData("redone", false);
  }

  /** The unread mark goes until the messages have been counted again. */
  seeNews(): void {
    this.seenCounts = this.viewHomeCL.groupVm.noticeNumberData;
  }

  closeGroups(): void {
    this.isShowMore = false;
  }

  /** Turns to a group; the current one is loaded anew. */
  switchGroup(group: FamilyGroupRecord): void {
    LocalStore.saveData("currentHomeGroupId", group.groupId);
    this.viewHomeCL.groupVm.setCurrentGroup(group);
    this.closeGroups();
    this.load();
    events.emit("updatefamilyGroupNotify", group.groupId);
  }

  closeCreated(): void {
    this.viewHomeCL.groupVm.isCreatSuccess = false;
  }

  closeInvitation(): void {
    this.viewHomeCL.groupVm.closeInvitations();
  }

  /** Answers one invitation; the others come again with the next load. */
  async doInviteAction(agreed: boolean): Promise<void> {
    if (!this.invitation) return;
    const { groupVm } = this.viewHomeCL;
    const { groupId, groupName } = this.invitation;
    hintTarget.set(groupName);
    groupVm.closeInvitations();
    const hasArrived = await this.viewHomeCL.inviteUser(groupId, agreed ? 0 : 1);
    if (!hasArrived) this.tell("加入失败");
    else if (agreed) runInAction(() => (groupVm.isInviteSuccess = true));
  }

  closeJoined(): void {
    this.viewHomeCL.groupVm.isInviteSuccess = false;
    this.showHint(500);
  }

  closeHint(): void {
    this.viewHomeCL.groupVm.isShowGuideView = false;
  }

  /** Panels, automations and others at home may have switched devices: a tile that is out of date would switch them back. */
  private comeBack(): void {
    for (const load of Object.values(this.viewHomeCL.loads)) load.renew();
    this.followHomes();
    this.turnFront(true);
  }

  /** A home may have been joined, renamed or deleted elsewhere. */
  private async followHomes(): Promise<void> {
    const { groupVm } = this.viewHomeCL;
    if (!(await groupVm.lookAgain(aiotUserId()))) return;
    const { currentHomeGroup: shown, smartHomeGroupList: homes } = groupVm;
    // Another opening of the smart home may have a home of its own.
    if (!shown || FB().currentHomeGroup !== shown) return;
    const now = homes.find(({ groupId }) => groupId === shown.groupId);
    if (now) groupVm.setCurrentGroup(now);
    // The host's word of it may come later, or never.
    else events.emit("familyChange");
  }

  private turnFront(inFront: boolean): void {
    this.isInFront = inFront;
  }

  /** The loading indicator stands until devices, counts and rooms are there; nothing waits for the rest. */
  private load(): void {
    const { viewHomeCL } = this;
    const { devices, rooms, scenes, rights } = viewHomeCL.loads;
    viewHomeCL.indicator.standFor(Promise.all([devices.join(), viewHomeCL.getDeviceCount(), rooms.join()]));
    scenes.join();
    rights.join();
    viewHomeCL.inquireNoticeNumber();
    this.findInvitations();
  }

  private async findInvitations(): Promise<void> {
    const { askedFor } = this;
    const haveArrived = await this.viewHomeCL.groupVm.inquireInviteNotice(aiotUserId());
    // The new list tells whether that invitation still waits for an answer.
    if (haveArrived && askedFor === this.askedFor) this.setAskedFor("");
  }

  private setAskedFor(groupId: string): void {
    this.askedFor = groupId;
  }

  /** Tells where groups are switched, after a moment. */
  private showHint(delay: number): void {
    this.life?.after(delay, () => {
      runInAction(() => {
        this.viewHomeCL.groupVm.isShowGuideView = true;
      });
    });
  }

  /** When the first-use guide opens, and with which step. */
  private watchGuide(life: ScreenLife): void {
    const { showGuide } = this.viewHomeCL;
    const onceInFront = (step: () => void) => life.whenClosed(when(() => this.isInFront, step));
    const showOnHostsPage = life.whileOpen((showing: boolean) => showing && showGuide.getGuideState());
    life.after(2000, () => onceInFront(() => AIoTManager.isSmartHomePage(showOnHostsPage)));
    life.listen("nativeShowGuide", () => onceInFront(showGuide.getGuideState));
    life.listen("showAddSecurityGuideView", () =>
      life.after(1000, () => onceInFront(showGuide.showAlarmStep)),
    );
  }
}
