import { LatestQuestion } from "../../../common/LatestQuestion";
import { makeStore } from "../../../common/makeStore";
import { type Answer, get, post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import { type AddMarker, type GroupMember, isAddMarker } from "./GroupMember";

const { GRUOP_URL } = ServiceUrlTable;

/** Servers send ids as numbers or as texts. */
const isSame = (one: unknown, other: unknown): boolean => String(one) === String(other);

/** The people of one family group. Each screen has a store of its own. */
export class GroupMemberStore {
  /** Everyone but the leader. Where the user is the leader, a marker for the next member ends the list. */
  members: (GroupMember | AddMarker)[] = [];
  manager: Partial<GroupMember> = {};
  /** The user is the leader. */
  isManeger = false;
  /** Members can be removed now. */
  showDelete = false;
  /** The list has arrived once. */
  isLoaded = false;
  /** It didn't arrive when it was last asked for. */
  hasFailed = false;

  private readonly lists = new LatestQuestion();

  constructor() {
    makeStore(this, { plain: ["lists"], ref: ["members", "manager"] });
  }

  async getAllMember(groupId: string): Promise<Answer<GroupMember[] | null>> {
    const isLatest = this.lists.ask();
    const answer = await get<GroupMember[] | null>(GRUOP_URL.getGroupNumbers, { groupId });
    if (isLatest()) this.take(answer.ok ? answer.data : null);
    return answer;
  }

  private take(people: GroupMember[] | null): void {
    this.hasFailed = !people;
    if (!people) return;
    const members = listFrom(people);
    this.isLoaded = true;
    this.manager = members.findLast(({ identity }) => isSame(identity, 0)) ?? this.manager;
    this.isManeger = isSame(this.manager.userId, aiotUserId());
    const others = members.filter(person => person !== this.manager);
    this.members = this.isManeger ? [...others, { tag: -1 }] : others;
  }

  async deleteMember(groupId: string, delUserId: string): Promise<Answer<unknown>> {
    const answer = await post(GRUOP_URL.removeGroupUser, { groupId, userId: aiotUserId(), delUserId });
    if (answer.ok) this.drop(delUserId);
    return answer;
  }

  private drop(userId: string): void {
    this.members = this.members.filter(entry => isAddMarker(entry) || !isSame(entry.userId, userId));
    // Nobody is left to be removed.
    if (this.members.length === 1) this.showDelete = false;
  }

  quitFamilyGroup(groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.quitGroup, { groupId, userId: aiotUserId() });
  }

  addMember(groupId: string, inviteeUserId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.inviteUser, { groupId, userId: aiotUserId(), inviteeUserId });
  }

  /** By account or name. */
  searchMember(text: string): Promise<Answer<GroupMember[] | null>> {
    return get(GRUOP_URL.searchUser, { param: text });
  }

  toggleDelete(): void {
    this.showDelete = !this.showDelete;
  }
}
