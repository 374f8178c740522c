import type { FamilyGroupRecord } from "../../../src/smartHome/records";
import { Refusal } from "../service";
import { memberOf, ownerOf } from "./people";
import {
  type Group,
  type Member,
  type Notice,
  nextNumber,
  type SmartHome,
  type SmartHomeUser,
  userOf,
} from "./SmartHome";

/** A person's two ids share their number. */
export function newUser(home: SmartHome, fields: Omit<SmartHomeUser, "userId">): SmartHomeUser {
  const user = { userId: fields.hostUserId.replace("user", "aiot"), ...fields };
  home.users.push(user);
  return user;
}

/** A group of the user's own, with nothing in it yet. */
export function newGroup(
  home: SmartHome,
  user: SmartHomeUser,
  groupName: string | undefined,
  house: Partial<Group> = {},
): Group {
  if (!groupName?.trim()) throw new Refusal("400", "请输入家庭组名称");
  const group: Group = {
    groupId: `group-new-${nextNumber(home)}`,
    groupName,
    ...house,
    members: [ownerOf(user)],
    invited: [],
    rooms: [],
    devices: [],
    scenes: [],
  };
  home.groups.push(group);
  return group;
}

const isOpen = ({ state }: Notice): boolean => state === 0;

/** Asks a user to join a group, the neighbour's unless told otherwise; answers the invitation's id. */
export function invite(home: SmartHome, userId: string, groupId = "group-neighbour"): string {
  const group = home.groups.find(known => known.groupId === groupId);
  if (!group) throw new Refusal("404", "家庭组不存在");
  if (![...group.members, ...group.invited].some(known => known.userId === userId))
    group.invited.push(memberOf({ userId }));
  const messageId = `invite-${nextNumber(home)}`;
  home.notices.unshift({
    messageId,
    userId,
    groupId,
    detail: `${ownerNameOf(home, group)}邀请您加入家庭组`,
    templateFlag: "MsgFamily_001",
    readStatus: 0,
    state: 0,
  });
  return messageId;
}

const ownerNameOf = (home: SmartHome, { members }: Group): string => userOf(home, members[0].userId).username;

/** Whoever agrees joins the group, and its owner is told. */
export function answerInvitation(home: SmartHome, groupId: string, userId: string, agreed: boolean): void {
  const group = home.groups.find(known => known.groupId === groupId);
  const open = home.notices.filter(
    notice => notice.userId === userId && notice.groupId === groupId && isOpen(notice),
  );
  if (!group || open.length === 0) throw new Refusal("404", "邀请已失效");
  for (const notice of open) Object.assign(notice, { state: agreed ? 1 : 2, readStatus: 1 });
  const member = group.invited.find(known => known.userId === userId);
  group.invited = group.invited.filter(other => other !== member);
  if (!agreed || !member) return;
  group.members.push(member);
  home.notices.unshift({
    messageId: `joined-${nextNumber(home)}`,
    userId: group.members[0].userId,
    detail: `${userOf(home, userId).username}已加入组${group.groupName}`,
    templateFlag: "MsgFamily_002",
    readStatus: 0,
  });
}

/** Takes a user out of a group, whether they have joined or not. */
export function removeFromGroup(home: SmartHome, group: Group, userId: string): void {
  const stays = (member: Member) => member.userId !== userId;
  group.members = group.members.filter(stays);
  group.invited = group.invited.filter(stays);
  withdrawInvitations(home, notice => notice.groupId === group.groupId && notice.userId === userId);
}

export function dissolve(home: SmartHome, group: Group): void {
  home.groups = home.groups.filter(other => other !== group);
  withdrawInvitations(home, ({ groupId }) => groupId === group.groupId);
}

function withdrawInvitations(home: SmartHome, concerned: (notice: Notice) => boolean): void {
  home.notices = home.notices.filter(notice => !(isOpen(notice) && concerned(notice)));
}

/** Everyone in a group: `state` is 1 for those who have joined, 0 for those who were only invited. */
export function peopleOf(home: SmartHome, groupId: string) {
  const group = home.groups.find(known => known.groupId === groupId);
  if (!group) throw new Refusal("404", "家庭组不存在");
  const person = (state: 0 | 1) => (member: Member) => {
    const { username, icon = null } = userOf(home, member.userId);
    return { userId: member.userId, username, icon, identity: member.identity, state };
  };
  return [...group.members.map(person(1)), ...group.invited.map(person(0))];
}

/** Finds users by their account, which is a phone number, or by a part of their name. */
export const searchUsers = (home: SmartHome, text: string) =>
  home.users
    .filter(({ mobile, username }) => text !== "" && (mobile === text || username.includes(text)))
    .map(({ userId, username, mobile, icon = null }) => ({ userId, username, mobile, icon }));

/** A group as the user sees it. */
export function groupRecord(group: Group, userId: string): FamilyGroupRecord {
  const { groupId, groupName, addressNum, communityId, members } = group;
  const identity = members.find(member => member.userId === userId)?.identity ?? 1;
  return { groupId, groupName, identity, addressNum, communityId, numbers: members.length };
}

export const joinedGroups = (home: SmartHome, userId: string): FamilyGroupRecord[] =>
  home.groups
    .filter(({ members }) => members.some(member => member.userId === userId))
    .map(group => groupRecord(group, userId));
