/*
 * Answers for users, groups, invitations and rights by reading and changing the one smart home in
 * the state. Handlers that act for an owner look the group up through groupOfOwner before they
 * change it, and the rights handlers do so through memberFor. An invitation starts with
 * inviteUser, is read through the notice requests and ends with isAgreeJoinGroup. Users have two
 * ids: the host's, with which findMapRelation and createGroup begin, and the smart home's own,
 * which the replies hand back for later requests.
 */
import {
  answerInvitation,
  dissolve,
  groupRecord,
  invite,
  joinedGroups,
  newGroup,
  newUser,
  peopleOf,
  removeFromGroup,
  searchUsers,
} from "../../../estate/home/families";
import { COMMUNITY } from "../../../estate/home/people";
import { groupOfOwner, type Member, membership, placeIn, userOf } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";

/** Users, family groups, their members and what these may do. */
export const permissionManagement: Service = (app, state) => {
  const { post, get } = answering(app, "/tessel-permission-management/app");
  const home = () => state().home;

  post("/findMapRelation", ({ userId }) => {
    // The id sent here is the host's; the reply gives the smart home's own userId in its place.
    const user = home().users.find(({ hostUserId }) => hostUserId === userId);
    if (!user) throw new Refusal("432", "用户不存在");
    return {
      userId: user.userId,
      groupRelation: joinedGroups(home(), user.userId),
      isForbid: user.frozen ? 1 : 0,
    };
  });

  // Asked for nobody, as an app does for a user without a home, it finds none.
  get("/getGroupDetail", ({ userId }) => joinedGroups(home(), userId));

  // A home for each certified house, the chosen one first; without a house one of the given name.
  post("/createGroup", ({ userId, username, mobile, icon, houseInfo = [], familyGroupName }) => {
    const known = home().users.find(({ hostUserId }) => hostUserId === userId);
    // A user who is already known is kept, so asking again adds homes but no second user.
    const user = known ?? newUser(home(), { hostUserId: userId, username, mobile, icon });
    const houses: { room: string; plot: string; addressNum: string }[] = houseInfo;
    // A villa is known by its community alone.
    const nameOf = ({ room, plot }: (typeof houses)[number]) => room || plot;
    // The name is compared in the same form in which the group will be named, so a villa, which
    // has no room, is matched by its plot.
    const isChosen = (house: (typeof houses)[number]) => Number(nameOf(house) === familyGroupName);
    // The sort works on a copy and leaves the request as it was. With houses A and B and B chosen,
    // comparing them gives 1 - 0 = 1, which puts B first; the others keep their order, since the
    // sort is stable.
    for (const house of [...houses].sort((a, b) => isChosen(b) - isChosen(a))) {
      const { room, plot, addressNum } = house;
      // The addressNum is stored with the community in front, so a later search by addressNum has
      // to use this longer form.
      newGroup(home(), user, nameOf(house), {
        plot,
        room,
        addressNum: COMMUNITY + addressNum,
        communityId: COMMUNITY,
      });
    }
    if (houses.length === 0) newGroup(home(), user, familyGroupName);
    return { userId: user.userId, groupRelation: joinedGroups(home(), user.userId) };
  });

  post("/createGroupSample", ({ userId, familyGroupName }) => {
    const user = userOf(home(), userId);
    // This reply holds the record of the new group alone, where createGroup lists all the groups
    // of the user.
    return { userId, groupRelation: groupRecord(newGroup(home(), user, familyGroupName), userId) };
  });

  post("/updateFamilyGroupName", ({ userId, groupId, groupName }) => {
    // A name of nothing but spaces is refused, but an accepted name is stored as sent, with any
    // spaces around it.
    if (!groupName?.trim()) throw new Refusal("400", "请输入家庭组名称");
    groupOfOwner(home(), userId, groupId).groupName = groupName;
  });

  post("/delGroup", ({ userId, groupId }) => {
    dissolve(home(), groupOfOwner(home(), userId, groupId));
  });

  post("/quitGroup", ({ userId, groupId }) => {
    const { group, member } = membership(home(), userId, groupId);
    // Identity 0 marks the owner. A group can't be left without one, so an owner ends it through
    // delGroup instead.
    if (member.identity === 0) throw new Refusal("403", "主人不能退出家庭组");
    removeFromGroup(home(), group, userId);
  });

  get("/getGroupNumbers", ({ groupId }) => peopleOf(home(), groupId));

  get("/searchUser", ({ param }) => searchUsers(home(), param));

  post("/inviteUser", ({ userId, groupId, inviteeUserId }) => {
    // Looking the group up as the owner's comes first, so the later refusals tell about its people
    // only after that.
    const { members, invited } = groupOfOwner(home(), userId, groupId);
    const known = (member: Member) => member.userId === inviteeUserId;
    if (invited.some(known)) throw new Refusal("431", "您已邀请过该用户");
    if (members.some(known)) throw new Refusal("409", "该用户已在家庭组中");
    invite(home(), userOf(home(), inviteeUserId).userId, groupId);
  });

  post("/removeGroupUser", ({ userId, groupId, delUserId }) => {
    const group = groupOfOwner(home(), userId, groupId);
    // The owner can't be removed even by their own request, which keeps the first member in place
    // for the code that reads it as the owner.
    if (placeIn(home(), delUserId, groupId).member.identity === 0)
      throw new Refusal("403", "不能移出家庭组的主人");
    removeFromGroup(home(), group, delUserId);
  });

  get("/getInviteNoticeByInviteId", ({ inviteId }) => {
    // The notice's state is renamed to open because state already names the estate's state here. A
    // notice counts as open while this is 0, so an answered one is refused like an unknown one.
    const notice = home().notices.find(({ messageId, state: open }) => messageId === inviteId && open === 0);
    if (!notice) throw new Refusal("404", "邀请已失效");
    return invitation(notice.groupId);
  });

  post("/getInviteNotice", ({ userId }) =>
    home()
      .notices.filter(notice => notice.userId === userId && notice.state === 0)
      .map(({ groupId }) => invitation(groupId)),
  );

  post("/isAgreeJoinGroup", ({ userId, groupId, isAgree }) => {
    // 0 means yes. Number lets the text "0" count as well, and a missing value becomes NaN and so
    // declines.
    answerInvitation(home(), groupId, userId, Number(isAgree) === 0);
  });

  post("/updateAppUser", ({ userId, username, icon }) => {
    Object.assign(userOf(home(), userId), { username, icon });
  });

  get("/findMorePermissionInGroup", ({ userId, groupId }) => {
    const { allowAddDevice, allowAddAutomate } = membership(home(), userId, groupId).member;
    return { allowAddDevice, allowAddAutomate };
  });

  post("/allotMorePermission", ({ userId, groupId, numberUserId, allowAddDevice, allowAddAutomate }) => {
    const member = memberFor(userId, groupId, numberUserId);
    // A right that the request leaves out stays as it was, while a 0 is a real value and is
    // stored.
    member.allowAddDevice = allowAddDevice ?? member.allowAddDevice;
    member.allowAddAutomate = allowAddAutomate ?? member.allowAddAutomate;
  });

  post("/allotDevicePermission", ({ userId, groupId, numberUserId, devicePermissions }) => {
    const permissions: { deviceId: string; allowUse: number }[] = devicePermissions;
    const member = memberFor(userId, groupId, numberUserId);
    // Only the devices named in the request change; what was withheld before stays withheld.
    for (const { deviceId, allowUse } of permissions) withhold(member, deviceId, allowUse === 1);
  });

  post("/allotAutomatePermission", ({ userId, groupId, numberUserId, automatePermissions }) => {
    const permissions: { automateId: string; allowUse: number }[] = automatePermissions;
    const member = memberFor(userId, groupId, numberUserId);
    // Automations go into the same withheld list as devices, told apart by nothing but their ids.
    for (const { automateId, allowUse } of permissions) withhold(member, automateId, allowUse === 1);
  });

  post("/reportLocation", ({ userId, ...position }) => {
    // Everything in the request besides userId becomes the position, and replaces the earlier one
    // whole.
    userOf(home(), userId).position = position;
  });

  post("/addSatisfaction", ({ userId, grade }) => {
    home().ratings.push({ userId: userOf(home(), userId).userId, grade });
  });

  /** A member whose rights the owner changes; `allowUse` is 0 for what they may use, 1 for what they may not. */
  const memberFor = (owner: string, groupId: string, userId: string): Member => {
    // The result is not used; the lookup stands here so that the group is sought as the owner's
    // before the member is handed out for changes.
    groupOfOwner(home(), owner, groupId);
    return placeIn(home(), userId, groupId).member;
  };

  const invitation = (groupId?: string) => {
    // The notice holds just a group id, so the group is looked up afresh and may be gone by now.
    const group = home().groups.find(known => known.groupId === groupId);
    if (!group) throw new Refusal("404", "家庭组已解散");
    const owner = userOf(home(), group.members[0].userId);
    const { groupName, plot, room } = group;
    // Null keeps the icon field in the JSON reply, where undefined would drop it.
    return { groupId, groupName, username: owner.username, icon: owner.icon ?? null, plot, room };
  };
};

/**
 * Taking the id out before adding it keeps it in the list once at most. From ["a", "b"],
 * withholding "a" gives ["b", "a"], and allowing it gives ["b"].
 */
function withhold(member: Member, id: string, withheld: boolean): void {
  member.withheld = member.withheld.filter(other => other !== id);
  if (withheld) member.withheld.push(id);
}
