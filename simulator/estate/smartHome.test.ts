/*
 * Drives the simulated smart home through the request functions and URL table in `src`, and checks
 * what comes back. Each test starts with `simulate`, then sends requests in an order that matters,
 * because later answers show what earlier ones changed. `outcome` gives a refusal's code as text
 * and otherwise the reply's data, so one kind of check covers both. Where something takes time,
 * `pass` lets it go by before the next look.
 */
import { get, post } from "../../src/common/Requests";
import { ServiceUrlTable } from "../../src/shell/network/ServiceUrlTable";
import { outcome } from "../../test/answers";
import { pass, simulate } from "../../test/kit";
import { gatewaySigns } from "./home/people";

const { DEVICE_URL, GRUOP_URL, SCENE_URL } = ServiceUrlTable;

/**
 * Both constants are the same user, seen in two homes. Requests under `GRUOP_URL` may know this
 * person as `user-1001` instead.
 */
const resident = { userId: "aiot-1001", familyGroup: "group-home" };
const atParents = { userId: "aiot-1001", familyGroup: "group-parents" };

/**
 * `group` sets both the user and the home, so a test can send the same command as somebody else.
 * Without `state` the command reads: code `status` for the lamp is answered with a value.
 */
const command = (deviceId: string, code: string, state?: object, group = resident) =>
  post(DEVICE_URL.searchDevices, {
    userId: group.userId,
    groupId: group.familyGroup,
    controlParam: { deviceId, code, state, timestamp: 0 },
  });

/**
 * Gives undefined when the home's list lacks the device, on which `toMatchObject` fails.
 */
const listed = async (deviceId: string, group = resident) => {
  const { data } = (await post(DEVICE_URL.deviceList, group)) as { data: { deviceId: string }[] };
  return data.find(device => device.deviceId === deviceId);
};

test("A user whom the smart home doesn't know gets a home by creating one", async () => {
  const { estate } = simulate({ scenario: "first-time" });
  // A function, as the same question is asked before and after the home is created: first it is
  // refused with 432, then it finds the group.
  const mapping = () => post(GRUOP_URL.findMapRelation, { origin: "0", userId: "user-1001" });
  expect(outcome(await mapping())).toBe("432");
  expect(outcome(await get(GRUOP_URL.getGroupDetail, { userId: undefined }))).toEqual([]);

  // The group takes its name from `room`, and `identity` goes in as the text "0" but comes back as
  // the number 0.
  const house = { room: "3栋1201", plot: "锦绣花园", addressNum: "room-1", identity: "0" };
  await post(GRUOP_URL.createGroup, { userId: "user-1001", username: "林晓", houseInfo: [house] });

  expect(outcome(await mapping())).toMatchObject({ groupRelation: [{ groupName: "3栋1201", identity: 0 }] });
  // Pushed messages and invitations look for the resident under this id.
  expect(estate.home.users.at(-1)).toMatchObject({ hostUserId: "user-1001", userId: "aiot-1001" });
});

test("Groups, devices and commands are refused to whom they aren't meant for", async () => {
  simulate();
  // The group exists, but this user doesn't belong to it, so naming a valid group must not be
  // enough.
  const stranger = { userId: "aiot-1004", familyGroup: "group-home" };
  expect(outcome(await post(DEVICE_URL.deviceList, stranger))).toBe("403");
  expect(outcome(await command("living-lamp", "OnOff", { status: true }, stranger))).toBe("403");

  // The resident is a member there, without the right to add devices, and the lock is withheld from them.
  expect(outcome(await post(DEVICE_URL.createDevGroup, { ...atParents, groupName: "书房" }))).toBe("403");
  expect(outcome(await post(DEVICE_URL.bindGateway, { ...atParents, deviceSign: gatewaySigns.free }))).toBe(
    "403",
  );
  // A withheld device is still listed, with `auth` 0, while commands to it are refused.
  expect(outcome(await command("parents-lock", "OnOff", { status: true }, atParents))).toBe("403");
  expect(await listed("parents-lock", atParents)).toMatchObject({ auth: 0 });

  const owner = { userId: "aiot-1003", groupId: "group-parents", numberUserId: "aiot-1001" };
  // 0 grants the right here: the room that was refused with 403 above can be created afterwards.
  // `allowAddAutomate` isn't sent and has to stay at 1.
  await post(GRUOP_URL.allotMorePermission, { ...owner, allowAddDevice: 0 });
  expect(
    await get(GRUOP_URL.findMorePermissionInGroup, { userId: "aiot-1001", groupId: "group-parents" }),
  ).toMatchObject({
    data: { allowAddDevice: 0, allowAddAutomate: 1 },
  });
  expect(outcome(await post(DEVICE_URL.createDevGroup, { ...atParents, groupName: "书房" }))).toBeUndefined();
});

test("A device has one shadow for commands, lists, panels and scenes", async () => {
  simulate();
  await command("living-lamp", "OnOff", { status: false });
  expect(await listed("living-lamp")).toMatchObject({
    deviceStatusReturns: expect.arrayContaining([{ statusName: "status", statusValue: "false" }]),
  });
  // The lamp was switched off by a command, so the value 1 read below can only come from the
  // scene.
  await post(SCENE_URL.controlScene, { ...resident, automaticId: "scene-back" });
  expect(outcome(await command("living-lamp", "status"))).toEqual({ value: 1 });
  expect(outcome(await command("bedside-socket", "OnOff", { status: true }))).toBe("02004");

  // State 1 sets the curtain moving and 2 stops it after two seconds. The five seconds that follow
  // would carry it on if the stop had failed. `closeTo(50, -1)` accepts a difference below 5, so a
  // position between 45 and 55.
  await command("living-curtain", "OnOffStop", { status: 1 });
  await pass(2000);
  await command("living-curtain", "OnOffStop", { status: 2 });
  await pass(5000);
  expect(outcome(await post(DEVICE_URL.acquireDeviceState, { deviceIds: ["living-curtain"] }))).toMatchObject(
    {
      deviceStates: [{ state: { status: true, position: expect.closeTo(50, -1) } }],
    },
  );
});

test("A gateway's sign tells whether it is free, the user's own or somebody else's", async () => {
  simulate();
  const bind = async (deviceSign: string) => post(DEVICE_URL.bindGateway, { ...resident, deviceSign });
  expect(outcome(await bind(gatewaySigns.own))).toBe("04023");
  // Looks at the whole reply, because this refusal carries data besides its code, which `outcome`
  // would drop.
  expect(await bind(gatewaySigns.neighbour)).toMatchObject({
    reply: { code: "04006", data: { userPhone: "13912345678" } },
  });
  // The order counts: the first binding makes the free gateway the user's own, so the same sign
  // then gets the code of `gatewaySigns.own`.
  expect(outcome(await bind(gatewaySigns.free))).toMatchObject({ deviceType: "G001" });
  expect(outcome(await bind(gatewaySigns.free))).toBe("04023");
});

test("A gateway finds what is in pairing mode, and keeps what is behind it while it is offline", async () => {
  simulate();
  const poll = async (requestNumber: number) =>
    outcome(await post(DEVICE_URL.getNewDevices, { ...resident, requestNumber, requestInterval: 10 }));
  await command("gateway", "ScanDevice", { status: true });
  // A new device isn't there at the first poll, only at the second, so a caller has to keep
  // asking.
  expect(await poll(1)).toEqual({ obtainNewDeviceOverviews: [] });
  expect(await poll(2)).toMatchObject({ obtainNewDeviceOverviews: [{ deviceType: "C001" }] });

  expect(outcome(await command("balcony-gateway", "ScanDevice", { status: true }))).toBe("02004");
  expect(outcome(await post(DEVICE_URL.deviceDelete, { ...resident, deviceId: "balcony-socket" }))).toBe(
    "02005",
  );
});

test("Moving, renaming and deleting rooms and devices shows in every list", async () => {
  simulate();
  const rooms = async () => outcome(await post(DEVICE_URL.queryDevGroups, resident));
  const move = { groupId: "", deviceIds: ["lock"], offGroupId: "" };
  await post(DEVICE_URL.deviceSetGroup, { ...resident, ...move, groupName: "玄关" });
  await post(DEVICE_URL.deviceUpdateName, { ...resident, deviceId: "lock", deviceName: "前门" });
  expect(await listed("lock")).toMatchObject({ groupName: "玄关", deviceName: "前门" });
  // The move named the room only by `groupName`. Its id, needed for deleting it, comes from the
  // list, where the new room stands last.
  const hall = ((await rooms()) as { groupId: string; groupName: string }[]).at(-1);
  expect(hall?.groupName).toBe("玄关");

  await post(DEVICE_URL.deleteDevGroup, { ...resident, groupId: hall?.groupId });
  expect(await listed("lock")).not.toHaveProperty("groupName");
});

test("A Wi-Fi device can be bound some time after it has joined the home's Wi-Fi", async () => {
  const { host } = simulate();
  const bind = async () =>
    outcome(await post(DEVICE_URL.bindGateway, { ...resident, deviceSign: "WIFI-ROBOT-5E6F" }));
  // Has to come first: `connectWifiWithName` answers with an error unless the phone is in a
  // device's hotspot.
  host.joinWifi("Varnu-SmartLife-5E6F");
  // The callback is ignored, since it gets the device's sign even after a wrong password. Only
  // binding shows whether the device has joined.
  const connect = (password: string) =>
    host.modules.AIoTWifIManager.connectWifiWithName("JinXiu-1201", password, () => {});

  connect("wrong");
  // Longer than the 1500 ms that the host's module waits before the device tries the password.
  await pass(2000);
  // Three tries, as many as succeed below, so that the refusals here are due to the password and
  // not to asking too few times. The awaits in the array run one after another.
  expect([await bind(), await bind(), await bind()]).toEqual(["432", "432", "432"]);
  connect("12345678");
  await pass(2000);
  expect([await bind(), await bind(), await bind()]).toEqual([
    "432",
    "432",
    expect.objectContaining({ deviceType: "F004" }),
  ]);
});

test("The robot cleans, maps each point once, returns and charges", async () => {
  simulate();
  const state = async () => {
    const [robot] = outcome(await post(DEVICE_URL.thirdAcquireDeviceState, { deviceIds: ["robot"] })) as {
      state: Record<string, number>;
      timestamp: Record<string, number>;
    }[];
    return robot;
  };
  await command("robot", "Mode", { switchMode: 2 });
  // The moment at which the robot's `state` last changed, from which the map is read.
  const { state: since } = (await state()).timestamp;
  const points = async (startTime: number, endTime: number) => {
    const window = {
      deviceId: "robot",
      statusName: "mapData",
      pageNumber: 0,
      pageSize: 50,
      startTime,
      endTime,
    };
    const { content } = outcome(await post(DEVICE_URL.queryDeviceStatusRecord, window)) as {
      content: { statusValue: string }[];
    };
    // Each record holds its points after a colon, parted by semicolons: "a:1,2;3,4" gives "1,2"
    // and "3,4".
    return content.flatMap(({ statusValue }) => statusValue.split(":")[1].split(";"));
  };
  await pass(5 * 60_000);
  const now = Date.now();
  // Two windows that meet at one instant: a point told in both, or in neither, would spoil the
  // count of 600, which is two points for each of the 300 seconds.
  const windows = [...(await points(since, since + 3100)), ...(await points(since + 3100, now))];
  expect(windows).toHaveLength(600);
  // The part before the first comma tells points apart, so 600 different ones mean that none came
  // twice.
  expect(new Set(windows.map(point => point.split(",")[0])).size).toBe(600);

  // Counted from the command, the checks fall at 20:10, 20:40 and 40:40 minutes, and expect states
  // 3, 6 and 8. The battery rises from 80 to 100 between the last two.
  await pass(15 * 60_000 + 10_000);
  expect((await state()).state).toMatchObject({ state: 3 });
  await pass(30_000);
  expect((await state()).state).toMatchObject({ state: 6, battery: 80 });
  await pass(20 * 60_000);
  expect((await state()).state).toMatchObject({ state: 8, battery: 100 });
});
