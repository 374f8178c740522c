import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import type { ReplyCallback } from "../../../../common/callbacks";
import { LatestQuestion } from "../../../../common/LatestQuestion";
import { LocalStore, stored } from "../../../../common/LocalStore";
import type { Answer, ServerReply } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { AIoTManager } from "../../../../host/AIoTManager";
import { events, HomeChange } from "../../../../host/events";
import { NativePushManager } from "../../../../host/NativePushManager";
import { isAndroid } from "../../../../phone/device";
import { clearFB, FB, whileLoggedIn } from "../FB";
import type { FamilyGroupRecord, InviteRecord, NoticeCount } from "../records";
import { requestWifiSetting } from "../start/requestWifiSetting";
import { FamilyGroupModel, type UserMapping } from "./FamilyGroupModel";

/** Not allowed until a reply says so. Owners may always add. */
const NOT_ALLOWED = 1;

const NO_NOTICES: NoticeCount = { count: 0, msgAlarmCount: 0 };

/**
 * The user's family groups and the current one. Several stores live at once (the home's, the pushed-message overlay's,
 * the group management's); they share the login record and nothing else.
 */
export class FamilyGroupStore {
  smartHomeGroupList: FamilyGroupRecord[] = [];
  /** Also the login record's `currentHomeGroup`: one record, so a change through either shows in both. */
  currentHomeGroup: FamilyGroupRecord | undefined = undefined;
  isOwner = false;
  /** 1 while the user's smart home is frozen. */
  isForbid = 0;
  isNetworkWell = true;
  /** What a member may do in the current group: 0 allowed, 1 not. */
  allowAddDevice = NOT_ALLOWED;
  allowAddAutomate = NOT_ALLOWED;
  noticeNumberData: NoticeCount = NO_NOTICES;
  inViteList: InviteRecord[] = [];
  isHaveInvite = false;
  isInviteSuccess = false;
  isCreatSuccess = false;
  /** A name was chosen for a new home; a certified house isn't there to give one. */
  isDonext = false;
  isShowGuideView = false;
  redOne = true;

  readonly smartHomeGruopModel = new FamilyGroupModel();
  private readonly lists = new LatestQuestion();
  private readonly rights = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "lists" | "rights">(
      this,
      {
        smartHomeGroupList: observableShallow,
        currentHomeGroup: observableRef,
        inViteList: observableRef,
        smartHomeGruopModel: false,
        lists: false,
        rights: false,
      },
      { autoBind: true },
    );
  }

  /** The user has a home. */
  get isCreatSmartHomeFamily(): boolean {
    return this.smartHomeGroupList.length > 0;
  }

  /** The groups as a list that is another one after each change, as list widgets need it. */
  get dataSource(): FamilyGroupRecord[] {
    return this.smartHomeGroupList.slice();
  }

  /** Loads the groups and settles the current one: the user's last choice, or else the first. */
  getAllHomeGroupList(callback: ReplyCallback<FamilyGroupRecord[]>, userId: string): Promise<void> {
    LocalStore.inquireData<boolean>("redone", value => this.takeRedDot(stored(value)));
    const settle = whileLoggedIn<Parameters<typeof callback>>((error, reply) => {
      this.isNetworkWell = reply !== null;
      if (reply) this.takeGroups(listFrom(reply.data));
      if (reply && this.isCreatSmartHomeFamily) {
        // Until a home is there, the name that was chosen for it is kept.
        this.isDonext = false;
        LocalStore.saveData("isFirst", false);
      }
      const choose = whileLoggedIn((id: string | null | Error) => {
        this.settleGroup(stored(id));
        callback(error, reply);
      });
      LocalStore.inquireData<string>("currentHomeGroupId", choose);
    });
    return this.smartHomeGruopModel.getAllHomeGroupList(userId, settle);
  }

  /** Loads the groups and leaves the current one alone. */
  async getFamilyGroupList(userId: string): Promise<void> {
    const isLatest = this.lists.ask();
    await this.smartHomeGruopModel.getAllHomeGroupList(userId, (_, reply) => {
      if (!isLatest()) return;
      this.isNetworkWell = reply !== null;
      if (reply) this.smartHomeGroupList = listFrom(reply.data);
    });
  }

  setCurrentGroup(group: FamilyGroupRecord): void {
    if (group.groupId !== this.currentHomeGroup?.groupId) {
      // The rights belong to the group shown before.
      this.allowAddDevice = NOT_ALLOWED;
      this.allowAddAutomate = NOT_ALLOWED;
    }
    this.currentHomeGroup = group;
    FB().currentHomeGroup = group;
    this.isOwner = group.identity === 0;
  }

  /** The new home has its name, or is to get another one. */
  nameHome(named: boolean): void {
    this.isDonext = named;
  }

  /** Creates the user's first groups; answers whether that worked. */
  creatHomeGroups(body: object, callback: (created: boolean) => void): Promise<void> {
    const settle = whileLoggedIn<Parameters<ReplyCallback<UserMapping>>>((_, reply) => {
      if (reply?.data) {
        FB().aiotUserId = reply.data.userId;
        this.takeGroups(listFrom(reply.data.groupRelation));
        if (this.isCreatSmartHomeFamily) events.emit("updateMain", HomeChange.families);
      }
      if (this.isCreatSmartHomeFamily) this.isOwner = true;
      callback(reply !== null);
    });
    return this.smartHomeGruopModel.creatHomeGroups(body, settle);
  }

  /** Finds the smart home's user for the host's, and with it the id that nearly every request needs. */
  inquireUserId(userId: string, callback: ReplyCallback<UserMapping>): Promise<void> {
    const settle = whileLoggedIn<Parameters<typeof callback>>((error, reply) => {
      this.isNetworkWell = reply !== null;
      if (reply) this.takeMapping(reply);
      callback(error, reply);
    });
    return this.smartHomeGruopModel.inquireUserId(userId, settle);
  }

  inquireIsForbid(userId: string): Promise<void> {
    return this.smartHomeGruopModel.inquireUserId(userId, (_, reply) => {
      if (reply?.data) this.isForbid = Number(reply.data.isForbid ?? 0);
    });
  }

  getInviteNoticeByInviteId(inviteId: string, callback: ReplyCallback<InviteRecord>): Promise<void> {
    return this.smartHomeGruopModel.getInviteNoticeByInviteId(inviteId, callback);
  }

  /** The invitations that reached the user in the current group; without one nothing is asked. */
  async inquireInviteNotice(userId: string, callback: ReplyCallback<InviteRecord[]>): Promise<void> {
    const groupId = this.currentHomeGroup?.groupId;
    if (!groupId) return;
    const settle = whileLoggedIn<Parameters<typeof callback>>((error, reply) => {
      if (reply) {
        this.inViteList = listFrom(reply.data);
        this.isHaveInvite = this.inViteList.length > 0;
      }
      callback(error, reply);
    });
    await this.smartHomeGruopModel.inquireInviteNotice(userId, groupId, settle);
  }

  inquireNoticeNumber(userId: string): Promise<void> {
    const settle = whileLoggedIn<Parameters<ReplyCallback<NoticeCount>>>((_, reply) => {
      // A count of 0 clears the unread mark; only a reply without one changes nothing.
      if (reply?.data && reply.data.count !== undefined && reply.data.count !== null)
        this.noticeNumberData = reply.data;
    });
    return this.smartHomeGruopModel.inquireNoticeNumber(userId, settle);
  }

  inviteUser(userId: string, groupId: string, isAgree: number | string, callback: ReplyCallback<unknown>) {
    return this.smartHomeGruopModel.inviteUser(userId, groupId, isAgree, callback);
  }

  /** A member leaves the group, its owner dissolves it. */
  deleteGroup({ groupId, identity }: FamilyGroupRecord, userId: string): Promise<Answer<unknown>> {
    const { smartHomeGruopModel: model } = this;
    return Number(identity) === 1 ? model.quitGroup(userId, groupId) : model.deleteGroup(userId, groupId);
  }

  /** Nothing waits for this one. */
  updateUserInfo(body: object): Promise<void> {
    return this.smartHomeGruopModel.updateUserInfo(body, () => {});
  }

  /** What the user may do in a group. A reply for a group that is no longer current changes nothing. */
  async findMorePermissionInGroup(userId: string, groupId: string): Promise<void> {
    const isLatest = this.rights.ask();
    await this.smartHomeGruopModel.findMorePermissionInGroup(userId, groupId, (_, reply) => {
      if (!reply?.data || !isLatest() || groupId !== this.currentHomeGroup?.groupId) return;
      this.allowAddAutomate = Number(reply.data.allowAddAutomate ?? NOT_ALLOWED);
      this.allowAddDevice = Number(reply.data.allowAddDevice ?? NOT_ALLOWED);
    });
  }

  clearAll(): void {
    this.takeGroups([]);
    this.isOwner = false;
    this.isCreatSuccess = false;
    this.isHaveInvite = false;
    this.isInviteSuccess = false;
    this.redOne = true;
    this.inViteList = [];
    this.noticeNumberData = NO_NOTICES;
    this.isDonext = false;
    clearFB();
  }

  private takeRedDot(red: boolean | null): void {
    if (red !== null) this.redOne = red;
  }

  private settleGroup(chosenId: string | null): void {
    const groups = this.smartHomeGroupList;
    const group = groups.find(({ groupId }) => groupId === chosenId) ?? groups[0];
    if (group) this.setCurrentGroup(group);
  }

  /** Takes a list of groups; without any there is no current one. */
  private takeGroups(groups: FamilyGroupRecord[]): void {
    this.smartHomeGroupList = groups;
    if (groups.length === 0) this.currentHomeGroup = undefined;
  }

  private takeMapping({ data }: ServerReply<UserMapping>): void {
    // Nobody whom the smart home doesn't know can be frozen there.
    this.isForbid = Number(data?.isForbid ?? 0);
    if (!data?.groupRelation) {
      this.takeGroups([]);
      return;
    }
    const groups = listFrom(data.groupRelation);
    if (groups.length > 0) this.smartHomeGroupList = groups;
    FB().aiotUserId = data.userId;
    this.tagPushes(data.userId);
  }

  /** Has pushed messages for this user reach this phone. */
  private tagPushes(userId: string): void {
    if (isAndroid()) {
      AIoTManager.setJpushTag(userId);
      return;
    }
    NativePushManager.setJPushTagsWithAiotUserId(userId);
    requestWifiSetting();
  }
}
