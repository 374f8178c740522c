import { makeAutoObservable, observableRef } from "mobx";
import type { DataCallback, DoneCallback, ReplyCallback } from "../../../common/callbacks";
import { LatestQuestion } from "../../../common/LatestQuestion";
import { listFrom } from "../../../common/replies";
import { aiotUserId } from "../../home/base/FB";
import { type AddMarker, type GroupMember, isAddMarker } from "./GroupMember";
import { GroupMemberModel } from "./GroupMemberModel";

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

  readonly model = new GroupMemberModel();
  private readonly lists = new LatestQuestion();

  constructor() {
    makeAutoObservable<this, "lists">(
      this,
      { members: observableRef, manager: observableRef, model: false, lists: false },
      { autoBind: true },
    );
  }

  getAllMember(groupId: string, callback?: DataCallback<GroupMember[]>): Promise<void> {
    const isLatest = this.lists.ask();
    return this.model.getAllMember(groupId, (error, list) => {
      if (isLatest()) {
        this.hasFailed = !list;
        if (list) this.take(listFrom(list));
      }
      callback?.(error, list);
    });
  }

  private take(people: GroupMember[]): void {
    this.isLoaded = true;
    this.manager = people.findLast(({ identity }) => isSame(identity, 0)) ?? this.manager;
    this.isManeger = isSame(this.manager.userId, aiotUserId());
    const others = people.filter(person => person !== this.manager);
    this.members = this.isManeger ? [...others, { tag: -1 }] : others;
  }

  deleteMember(groupId: string, delUserId: string, callback: DoneCallback): Promise<void> {
    return this.model.deleteMember(groupId, delUserId, (error, result) => {
      if (result) this.drop(delUserId);
      callback(error, result);
    });
  }

  private drop(userId: string): void {
    this.members = this.members.filter(entry => isAddMarker(entry) || !isSame(entry.userId, userId));
    // Nobody is left to be removed.
    if (this.members.length === 1) this.showDelete = false;
  }

  quitFamilyGroup(groupId: string, callback: DoneCallback): Promise<void> {
    return this.model.quitFamilyGroup(groupId, callback);
  }

  addMember(groupId: string, inviteeUserId: string, callback: ReplyCallback<unknown>): Promise<void> {
    return this.model.addMember(groupId, inviteeUserId, callback);
  }

  searchMember(text: string, callback: DataCallback<GroupMember[]>): Promise<void> {
    return this.model.searchMember(text, (error, list) => callback(error, error ? null : listFrom(list)));
  }

  toggleDelete(): void {
    this.showDelete = !this.showDelete;
  }
}
