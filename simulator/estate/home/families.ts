import type { FamilyGroupRecord } from "../../../src/newsmarthomealot/home/base/records";
import { Refusal } from "../service";
import { memberOf, ownerOf } from "./people";
import { type Group, nextNumber, type SmartHome, type SmartHomeUser, userOf } from "./SmartHome";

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
    rooms: [],
    devices: [],
    scenes: [],
  };
  home.groups.push(group);
  return group;
}

/** The neighbour invites a user into their group; answers the invitation's id. */
export function invite(home: SmartHome, userId: string, groupId = "group-neighbour"): string {
  const messageId = `invite-${nextNumber(home)}`;
  home.notices.unshift({
    messageId,
    userId,
    groupId,
    detail: "周敏邀请您加入家庭组",
    templateFlag: "MsgFamily_001",
    readStatus: 0,
    state: 0,
  });
  return messageId;
}

export function answerInvitation(home: SmartHome, groupId: string, userId: string, agreed: boolean): void {
  const group = home.groups.find(known => known.groupId === groupId);
  const open = home.notices.filter(
    notice => notice.userId === userId && notice.groupId === groupId && notice.state === 0,
  );
  if (!group || open.length === 0) throw new Refusal("404", "邀请已失效");
  for (const notice of open) Object.assign(notice, { state: agreed ? 1 : 2, readStatus: 1 });
  const joined = group.members.some(member => member.userId === userId);
  if (agreed && !joined) group.members.push(memberOf(userOf(home, userId)));
}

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

/** A device raises an alarm, of which all who may use it are told. */
export function raiseAlarm(home: SmartHome, groupId: string, deviceId: string): void {
  const group = home.groups.find(known => known.groupId === groupId);
  const device = group?.devices.find(known => known.deviceId === deviceId);
  for (const { userId, withheld } of group?.members ?? []) {
    if (!device || withheld.includes(deviceId)) continue;
    home.notices.unshift({
      messageId: `alarm-${nextNumber(home)}`,
      userId,
      detail: `${device.deviceName}发出报警，请及时处理`,
      templateFlag: "MsgAlarm_001",
      readStatus: 0,
      groupId,
    });
  }
}
