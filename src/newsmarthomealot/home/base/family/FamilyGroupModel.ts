import { answerReply, type ReplyCallback } from "../../../../common/callbacks";
import { type Answer, get, post, type SuccessRule, text200 } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import type { FamilyGroupRecord, InviteRecord, NoticeCount } from "../records";

const { GRUOP_URL } = ServiceUrlTable;

/** What the user mapping and the creation of groups answer. */
export interface UserMapping {
  userId: string;
  groupRelation?: FamilyGroupRecord[];
  isForbid?: number;
}

interface Permissions {
  allowAddDevice: number;
  allowAddAutomate: number;
}

/** "432" is how the mapping answers for a user whom the smart home doesn't know yet. */
const knownOrNew: SuccessRule = reply => text200(reply) || String(reply.code) === "432";

/** The requests about family groups, their members and the user, one operation each. */
export class FamilyGroupModel {
  getAllHomeGroupList(userId: string, callback: ReplyCallback<FamilyGroupRecord[]>): Promise<void> {
    return answerReply(get(GRUOP_URL.getGroupDetail, { userId }), callback);
  }

  /** The home controller builds the body. */
  creatHomeGroups(body: object, callback: ReplyCallback<UserMapping>): Promise<void> {
    return answerReply(post(GRUOP_URL.createGroup, body), callback);
  }

  /** Finds the smart home's user for a user of the host. */
  inquireUserId(userId: string, callback: ReplyCallback<UserMapping>): Promise<void> {
    return answerReply(post(GRUOP_URL.findMapRelation, { origin: "0", userId }, knownOrNew), callback);
  }

  getInviteNoticeByInviteId(inviteId: string, callback: ReplyCallback<InviteRecord>): Promise<void> {
    return answerReply(get(GRUOP_URL.getInviteNoticeByInviteId, { inviteId }), callback);
  }

  inquireNoticeNumber(userId: string, callback: ReplyCallback<NoticeCount>): Promise<void> {
    return answerReply(post(GRUOP_URL.getInquireNoticeNumber, { userId }), callback);
  }

  inquireInviteNotice(
    userId: string,
    groupId: string,
    callback: ReplyCallback<InviteRecord[]>,
  ): Promise<void> {
    return answerReply(post(GRUOP_URL.getInviteNotice, { groupId, userId }), callback);
  }

  /** `isAgree` 0 accepts, 1 refuses. */
  inviteUser(userId: string, groupId: string, isAgree: number | string, callback: ReplyCallback<unknown>) {
    return answerReply(post(GRUOP_URL.isAgreeJoinGroup, { groupId, userId, isAgree }), callback);
  }

  deleteGroup(userId: string, groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.delGroup, { groupId, userId });
  }

  quitGroup(userId: string, groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.quitGroup, { groupId, userId });
  }

  /** It has worked where the reply tells the user's groups. */
  creatGroup(userId: string, name: string): Promise<Answer<UserMapping>> {
    const hasGroups: SuccessRule = reply => text200(reply) && Boolean(reply.data?.groupRelation);
    return post(GRUOP_URL.createGroupSample, { familyGroupName: name, userId }, hasGroups);
  }

  updateFamilyGroupName(userId: string, name: string, groupId: string): Promise<Answer<unknown>> {
    return post(GRUOP_URL.updateFamilyGroupName, { groupName: name, userId, groupId });
  }

  updateUserInfo(body: object, callback: ReplyCallback<unknown>): Promise<void> {
    return answerReply(post(GRUOP_URL.updateUserInfo, body), callback);
  }

  findMorePermissionInGroup(
    userId: string,
    groupId: string,
    callback: ReplyCallback<Permissions>,
  ): Promise<void> {
    return answerReply(get(GRUOP_URL.findMorePermissionInGroup, { userId, groupId }), callback);
  }
}
