/*
 * Plays the life of an invitation against a simulated estate: the owner's requests go through
 * `get` and `post`, while the invited person's answer is given by calling `answerInvitation` on
 * the estate's home. Each test starts with its own `simulate()`, and its steps build on one
 * another, so their order matters.
 */
import { get, post } from "../../../src/common/Requests";
import { ServiceUrlTable } from "../../../src/shell/network/ServiceUrlTable";
import { codeOf } from "../../../test/answers";
import { simulate } from "../../../test/kit";
import { answerInvitation } from "./families";

const { DEVICE_URL, GRUOP_URL } = ServiceUrlTable;

const group = { userId: "aiot-1001", groupId: "group-home" };
const neighbour = "aiot-1004";

const people = async () => {
  const answer = await get(GRUOP_URL.getGroupNumbers, { groupId: group.groupId });
  return (
    answer.ok && answer.data.map(({ userId, state }: { userId: string; state: number }) => [userId, state])
  );
};
const inviteNeighbour = () => codeOf(post(GRUOP_URL.inviteUser, { ...group, inviteeUserId: neighbour }));

test("an invited person is listed, gets their rights, and keeps them when they join", async () => {
  const { estate } = simulate();
  expect(await get(GRUOP_URL.searchUser, { param: "13912345678" })).toMatchObject({
    data: [{ userId: neighbour, username: "周敏", mobile: "13912345678" }],
  });
  // The second request meets the invitation that the first has left, hence 431.
  expect([await inviteNeighbour(), await inviteNeighbour()]).toEqual(["200", "431"]);
  const before = await people();
  expect(before).toEqual([
    ["aiot-1001", 1],
    ["aiot-1002", 1],
    ["aiot-1003", 0],
    [neighbour, 0],
  ]);

  // 1 withholds, 0 allows.
  const devicePermissions = [
    { deviceId: "lock", allowUse: 1 },
    { deviceId: "bell", allowUse: 0 },
  ];
  // The rights are set while the neighbour is only invited; joining moves that same entry to the
  // members.
  await post(GRUOP_URL.allotMorePermission, { ...group, numberUserId: neighbour, allowAddDevice: 0 });
  await post(DEVICE_URL.allotDevicePermission, { ...group, numberUserId: neighbour, devicePermissions });
  const lamp = { deviceId: "living-lamp", code: "OnOff", state: { status: false } };
  const command = () =>
    codeOf(post(GRUOP_URL.deviceupdate, { ...group, userId: neighbour, controlParam: lamp }));
  // An invitation alone moves no device: commands look for the user among the members.
  expect(await command()).toBe("403");

  answerInvitation(estate.home, group.groupId, neighbour, true);
  expect(await people()).toContainEqual([neighbour, 1]);
  expect(await command()).toBe("200");
  // `auth` runs the other way from `allowUse`: the withheld lock has 0, the bell 1.
  const listed = await post(DEVICE_URL.deviceList, { userId: neighbour, familyGroup: group.groupId });
  expect(listed).toMatchObject({
    data: expect.arrayContaining([
      expect.objectContaining({ deviceId: "lock", auth: 0 }),
      expect.objectContaining({ deviceId: "bell", auth: 1 }),
    ]),
  });
  // New notices go to the front, so the owner's is at 0.
  expect(estate.home.notices[0]).toMatchObject({ userId: group.userId, detail: "周敏已加入组3栋1201" });
});

test("who is removed before they have answered can't join any more", async () => {
  const { estate } = simulate();
  const remove = (delUserId: string) => codeOf(post(GRUOP_URL.removeGroupUser, { ...group, delUserId }));
  expect([await remove("aiot-1003"), await remove("aiot-1002"), await remove("aiot-1001")]).toEqual([
    "200",
    "200",
    "403",
  ]);
  expect(await people()).toEqual([["aiot-1001", 1]]);
  // Removal has withdrawn the open notice, without which no answer counts.
  expect(() => answerInvitation(estate.home, group.groupId, "aiot-1003", true)).toThrow("邀请已失效");
});
