import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import { type Answer, get, post, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../../smartHome/FB";
import type { AddMarker, GroupMember } from "./GroupMember";

const { GRUOP_URL } = ServiceUrlTable;

/** Servers send ids as numbers or as texts. */
const isSame = (one: unknown, other: unknown): boolean => String(one) === String(other);

/** The people of one family group. Each screen has a store of its own. */
export class GroupMemberStore {
  readonly people: Loaded<GroupMember[] | null>;
  /** Members can be removed now. */
  showDelete = false;

  /** `refused` tells the resident that the people didn't arrive. */
  constructor(groupId = "", refused?: (answer: Refused) => void) {
    this.people = new Loaded(() => get(GRUOP_URL.getGroupNumbers, { groupId }), refused);
    makeStore(this, { plain: ["people"] });
  }

  get manager(): Partial<GroupMember> {
    return listFrom(this.people.data).findLast(({ identity }) => isSame(identity, 0)) ?? {};
  }

  /** The user is the leader. */
  get isManeger(): boolean {
    return isSame(this.manager.userId, aiotUserId());
  }

  /** Everyone but the leader. Where the user is the leader, a marker for the next member ends the list. */
  get members(): (GroupMember | AddMarker)[] {
    const others = listFrom(this.people.data).filter(person => person !== this.manager);
    return this.isManeger ? [...others, { tag: -1 }] : others;
  }

  async deleteMember(groupId: string, delUserId: string): Promise<Answer<unknown>> {
    const answer = await post(GRUOP_URL.removeGroupUser, { groupId, userId: aiotUserId(), delUserId });
    if (answer.ok) this.drop(delUserId);
    return answer;
  }

  private drop(userId: string): void {
    this.people.take(listFrom(this.people.data).filter(person => !isSame(person.userId, userId)));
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
