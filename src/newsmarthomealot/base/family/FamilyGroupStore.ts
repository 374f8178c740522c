import { LocalStore, stored } from "../../../common/LocalStore";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, get, post, type SuccessRule, text200 } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { AIoTManager } from "../../../host/AIoTManager";
import { events, HomeChange } from "../../../host/events";
import { NativePushManager } from "../../../host/NativePushManager";
import { isAndroid } from "../../../phone/device";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { clearFB, FB, whileLoggedIn } from "../../../smartHome/FB";
import type { FamilyGroupRecord, InviteRecord, NoticeCount } from "../../../smartHome/records";
import { requestWifiSetting } from "../start/requestWifiSetting";

const { GRUOP_URL } = ServiceUrlTable;

/** What the user mapping and the creation of groups answer. */
interface UserMapping {
  userId: string;
  groupRelation?: FamilyGroupRecord[];
  isForbid?: number;
}

interface Rights {
  allowAddDevice?: number;
  allowAddAutomate?: number;
}

type GroupsAnswer = Answer<FamilyGroupRecord[] | null>;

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
  /** The two above have arrived. */
  hasRights = false;
  noticeNumberData: NoticeCount = NO_NOTICES;
  inViteList: InviteRecord[] = [];
  isHaveInvite = false;
  isInviteSuccess = false;
  isCreatSuccess = false;
  /** A name was chosen for a new home; a certified house isn't there to give one. */
  isDonext = false;
  isShowGuideView = false;
  redOne = true;

  private readonly mappings = new NewestAnswer();
  private readonly groups = new NewestAnswer();
  private readonly invitations = new NewestAnswer();
  private readonly notices = new NewestAnswer();
  private readonly rights = new NewestAnswer();

  constructor() {
    makeStore(this, {
      plain: ["mappings", "groups", "invitations", "notices", "rights"],
      ref: ["currentHomeGroup", "inViteList"],
      shallow: ["smartHomeGroupList"],
    });
  }

  /** The user has a home. */
  get isCreatSmartHomeFamily(): boolean {
    return this.smartHomeGroupList.length > 0;
  }

  /**
   * Loads the groups and settles the current one. Answers if they came, perhaps for a later question. `onLost` runs when
   * another one has taken its place, because it is gone for the user.
   */
  async getAllHomeGroupList(userId: string, onLost: () => void): Promise<boolean> {
    LocalStore.inquireData<boolean>("redone", value => this.takeRedDot(stored(value)));
    const counts = this.groups.ask();
    const answer = await whileLoggedIn(queryGroups(userId));
    const isNews = counts(answer.ok);
    if (isNews) this.takeOwnGroups(answer);
    this.settleGroup(await whileLoggedIn(lastChoice()), onLost);
    return answer.ok || !isNews;
  }

  /** Somebody else may have changed the groups. Answers if newer ones came; otherwise the known ones stay. */
  async lookAgain(userId: string): Promise<boolean> {
    const counts = this.groups.ask();
    const answer = await whileLoggedIn(queryGroups(userId));
    const groups = answer.ok ? listFrom(answer.data) : [];
    const isNews = groups.length > 0 && counts(true);
    if (isNews) this.takeGroups(groups);
    return isNews;
  }

  private takeOwnGroups(answer: GroupsAnswer): void {
    this.isNetworkWell = answer.ok;
    if (!answer.ok) return;
    this.takeGroups(listFrom(answer.data));
    if (!this.isCreatSmartHomeFamily) return;
    // Until a home is there, the name that was chosen for it is kept.
    this.isDonext = false;
    LocalStore.saveData("isFirst", false);
  }

  setCurrentGroup(group: FamilyGroupRecord): void {
    if (group.groupId !== this.currentHomeGroup?.groupId) {
      // The rights belong to the group shown before.
      this.allowAddDevice = NOT_ALLOWED;
      this.allowAddAutomate = NOT_ALLOWED;
      this.hasRights = false;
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
  async creatHomeGroups(body: object): Promise<boolean> {
    const answer = await whileLoggedIn(post<UserMapping | null>(GRUOP_URL.createGroup, body));
    if (answer.ok && answer.data) this.takeFirstGroups(answer.data);
    return answer.ok;
  }

  private takeFirstGroups({ userId, groupRelation }: UserMapping): void {
    FB().aiotUserId = userId;
    this.takeGroups(listFrom(groupRelation));
    if (!this.isCreatSmartHomeFamily) return;
    this.isOwner = true;
    events.emit("updateMain", HomeChange.families);
  }

  /**
   * Finds the smart home's user for the host's, and with it the id that nearly every request needs. Answers whether a
   * reply came, perhaps to a later question.
   */
  async inquireUserId(userId: string): Promise<boolean> {
    const counts = this.mappings.ask();
    const answer = await whileLoggedIn(queryMapping(userId));
    const isNews = counts(answer.ok);
    if (isNews) this.takeMapping(answer);
    return answer.ok || !isNews;
  }

  async inquireIsForbid(userId: string): Promise<void> {
    const answer = await queryMapping(userId);
    if (answer.ok && answer.data) this.takeForbid(answer.data);
  }

  private takeForbid(mapping?: UserMapping | null): void {
    this.isForbid = Number(mapping?.isForbid ?? 0);
  }

  /** The invitations that reached the user in the current group; without one nothing is asked. Answers if newer ones came. */
  async inquireInviteNotice(userId: string): Promise<boolean> {
    const groupId = this.currentHomeGroup?.groupId;
    if (!groupId) return false;
    const counts = this.invitations.ask();
    const request = post<InviteRecord[] | null>(GRUOP_URL.getInviteNotice, { groupId, userId });
    const answer = await whileLoggedIn(request);
    if (!answer.ok || !counts(true)) return false;
    this.takeInvitations(listFrom(answer.data));
    return true;
  }

  /** The user has answered one, or wants none now. A list that is still on its way doesn't know. */
  closeInvitations(): void {
    this.invitations.outdate();
    this.isHaveInvite = false;
  }

  private takeInvitations(invitations: InviteRecord[]): void {
    this.inViteList = invitations;
    this.isHaveInvite = invitations.length > 0;
  }

  async inquireNoticeNumber(userId: string): Promise<void> {
    const counts = this.notices.ask();
    const request = post<NoticeCount | null>(GRUOP_URL.getInquireNoticeNumber, { userId });
    const answer = await whileLoggedIn(request);
    if (answer.ok && answer.data && counts(true)) this.takeNotices(answer.data);
  }

  /** A count of 0 clears the unread mark; only a reply without one changes nothing. */
  private takeNotices(notices: NoticeCount): void {
    if (notices.count !== undefined && notices.count !== null) this.noticeNumberData = notices;
  }

  /** A member leaves the group, its owner dissolves it. */
  deleteGroup({ groupId, identity }: FamilyGroupRecord, userId: string): Promise<Answer<unknown>> {
    return post(Number(identity) === 1 ? GRUOP_URL.quitGroup : GRUOP_URL.delGroup, { groupId, userId });
  }

  /** It has worked where the reply tells the user's groups. */
  creatGroup(name: string, userId: string): Promise<Answer<UserMapping>> {
    const hasGroups: SuccessRule = reply => text200(reply) && Boolean(reply.data?.groupRelation);
    return post(GRUOP_URL.createGroupSample, { familyGroupName: name, userId }, hasGroups);
  }

  updateFamilyGroupName(groupName: string, userId: string, groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.updateFamilyGroupName, { groupName, userId, groupId });
  }

  /** What the user may do in a group. A reply for a group that is no longer current changes nothing. */
  async findMorePermissionInGroup(userId: string, groupId: string): Promise<void> {
    const counts = this.rights.ask();
    const answer = await get<Rights | null>(GRUOP_URL.findMorePermissionInGroup, { userId, groupId });
    if (answer.ok && answer.data && groupId === this.currentHomeGroup?.groupId && counts(true))
      this.takeRights(answer.data);
  }

  private takeRights({ allowAddAutomate, allowAddDevice }: Rights): void {
    this.allowAddAutomate = Number(allowAddAutomate ?? NOT_ALLOWED);
    this.allowAddDevice = Number(allowAddDevice ?? NOT_ALLOWED);
    this.hasRights = true;
  }

  clearAll(): void {
    this.rights.outdate();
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

  private groupOf(id?: string | null): FamilyGroupRecord | undefined {
    return this.smartHomeGroupList.find(({ groupId }) => String(groupId) === String(id));
  }

  /** The one that is shown stays for as long as the user belongs to it. Then comes their last choice, or else the first. */
  private settleGroup(chosenId: string | null, onLost: () => void): void {
    const before = FB().currentHomeGroup;
    const shown = this.groupOf(before?.groupId);
    const group = shown ?? this.groupOf(chosenId) ?? this.smartHomeGroupList[0];
    if (group) this.setCurrentGroup(group);
    else FB().currentHomeGroup = undefined;
    if (before && !shown) onLost();
  }

  /** Takes a list of groups; without any there is no current one. */
  private takeGroups(groups: FamilyGroupRecord[]): void {
    this.smartHomeGroupList = groups;
    if (groups.length === 0) this.currentHomeGroup = undefined;
  }

  private takeMapping(answer: Answer<UserMapping | null>): void {
    if (!answer.ok) {
      this.isNetworkWell = false;
      return;
    }
    const { data } = answer;
    // Nobody whom the smart home doesn't know can be frozen there.
    this.takeForbid(data);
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

/** The user has left a group, or deleted it, by themselves. */
export function noteLeft(groupId: string): void {
  const { currentHomeGroup } = FB();
  if (currentHomeGroup?.groupId === groupId) currentHomeGroup.isLeft = true;
}

export const queryGroups = (userId: string): Promise<GroupsAnswer> =>
  get(GRUOP_URL.getGroupDetail, { userId });

/** "432" is how the mapping answers for a user whom the smart home doesn't know yet. */
const knownOrNew: SuccessRule = reply => text200(reply) || String(reply.code) === "432";

const queryMapping = (userId: string): Promise<Answer<UserMapping | null>> =>
  post(GRUOP_URL.findMapRelation, { origin: "0", userId }, knownOrNew);

/** The id of the group to which the user turned last. */
const lastChoice = (): Promise<string | null> =>
  new Promise(answer => LocalStore.inquireData<string>("currentHomeGroupId", id => answer(stored(id))));
