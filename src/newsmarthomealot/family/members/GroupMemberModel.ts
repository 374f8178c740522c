/*
 * Sends the requests about a group's people and passes each one, with the caller's callback, to a
 * helper that answers it. No list is kept here, so a caller has to fetch the members again to see
 * a change. Changes also carry the user's own id, which is read anew at each call.
 */
import {
  answerData,
  answerDone,
  answerReply,
  type DataCallback,
  type DoneCallback,
  type ReplyCallback,
} from "../../../common/callbacks";
import { get, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { aiotUserId } from "../../home/base/FB";
import type { GroupMember } from "./GroupMember";

const { GRUOP_URL } = ServiceUrlTable;

/** The requests about the people of a family group. */
export class GroupMemberModel {
  getAllMember(groupId: string, callback: DataCallback<GroupMember[]>): Promise<void> {
    return answerData(get(GRUOP_URL.getGroupNumbers, { groupId }), callback);
  }

  /**
   * Two people are named in the request: `userId` is the user who removes, `delUserId` the member
   * who is removed.
   */
  deleteMember(groupId: string, delUserId: string, callback: DoneCallback): Promise<void> {
    return answerDone(
      post(GRUOP_URL.removeGroupUser, { groupId, userId: aiotUserId(), delUserId }),
      callback,
    );
  }

  quitFamilyGroup(groupId: string, callback: DoneCallback): Promise<void> {
    return answerDone(post(GRUOP_URL.quitGroup, { groupId, userId: aiotUserId() }), callback);
  }

  addMember(groupId: string, inviteeUserId: string, callback: ReplyCallback<unknown>): Promise<void> {
    return answerReply(
      post(GRUOP_URL.inviteUser, { groupId, userId: aiotUserId(), inviteeUserId }),
      callback,
    );
  }

  /** By account or name. */
  searchMember(text: string, callback: DataCallback<GroupMember[]>): Promise<void> {
    return answerData(get(GRUOP_URL.searchUser, { param: text }), callback);
  }
}
