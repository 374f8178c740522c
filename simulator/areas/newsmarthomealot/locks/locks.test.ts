/*
 * Tests the door locks through the app's own requests, while the test plays whoever stands at the
 * door by calling `wake`, `sleep` and `goOffline` on the lock itself. `command` sends, `stateOf`
 * asks for the state and `resultsOf` polls an administrator's session. Time moves by `pass`, so
 * the expected values follow from how long a lock stays awake, decides or waits for a finger.
 */
import { get, post } from "../../../../src/common/Requests";
import { XorUtil } from "../../../../src/newsmarthomealot/locks/lock/XorUtil";
import { ServiceUrlTable } from "../../../../src/shell/network/ServiceUrlTable";
import { settings } from "../../../../src/shell/network/Settings";
import { pass, simulate } from "../../../../test/kit";
import type { Verdict } from "./DoorLock";
import { lockOf, wifiLock } from "./lockOf";

const { DEVICE_URL, GRUOP_URL } = ServiceUrlTable;

const deviceId = "wifi-lock";
/**
 * The administrator's password, encoded as the app sends it.
 */
const doorPW = XorUtil.encode("888888");

const command = (id: string, code: string, state: object) =>
  post(GRUOP_URL.deviceupdate, {
    userId: "aiot-1001",
    groupId: "group-home",
    controlParam: { deviceId: id, code, state },
  });

async function stateOf(id: string, timestamp?: number) {
  const answer = await post<{ timestamp?: number; deviceStates: { state: object }[] }>(
    DEVICE_URL.acquireDeviceState,
    { deviceIds: [id], timestamp },
  );
  if (!answer.ok) throw new Error(answer.desc);
  // Puts the reply's timestamp beside the lock's values, so that one expectation can check both.
  return { timestamp: answer.data.timestamp, ...answer.data.deviceStates[0].state };
}

/** Sends an administrator's command and asks for its result, `polls` times. */
async function resultsOf(sent: ReturnType<typeof post>, polls = 2): Promise<unknown[]> {
  const answer = await sent;
  // A refused command has no session to ask about; its code is then the only entry.
  if (!answer.ok) return [answer.reply?.code];
  const { sessionId } = answer.data as { sessionId: string };
  const results: unknown[] = [];
  while (results.length < polls) {
    const result = await get(DEVICE_URL.wifiLockGetControlResult, { sessionId });
    // A poll that fails counts as false, so the loop still ends after `polls` rounds.
    results.push(result.ok && result.data);
  }
  return results;
}

test("a Wi-Fi lock sleeps half a minute after it was last kept awake", async () => {
  const { estate } = simulate();
  // Nobody has touched the keypad yet: the lock is online but asleep.
  expect(await stateOf(deviceId)).toMatchObject({ online: true, isAllowControl: 0, SleepTime: 0 });
  wifiLock(estate).wake();
  await pass(20_000);
  // 30 s from the touch less the 20 s that passed.
  expect(await stateOf(deviceId)).toMatchObject({ isAllowControl: 1, SleepTime: 10_000 });
  // Neither a session of this lock nor the app's own, so it is refused and the time awake stays as
  // it was.
  expect(await command(deviceId, "ResetSleepTimer", { SessionID: "000000" })).toMatchObject({ ok: false });
  await command(deviceId, "ResetSleepTimer", { SessionID: settings.APP_LOCK_SESSION });
  await pass(29_000);
  // The 30 s began anew with the second command, and 29 s of them are gone.
  expect(await stateOf(deviceId)).toMatchObject({ isAllowControl: 1, SleepTime: 1000 });
  await pass(1000);
  expect(await stateOf(deviceId)).toMatchObject({ isAllowControl: 0, SleepTime: 0 });
});

// The question carries timestamp 7. Status 1 means opened and 2 a wrong password; "undecided"
// leaves the status out.
test.each<[verdict: Verdict, password: string, told: object]>([
  ["own", "123456", { status: 1, timestamp: 7 }],
  ["own", "654321", { status: 2, timestamp: 7 }],
  ["opened", "654321", { status: 1, timestamp: 7 }],
  ["wrongPassword", "123456", { status: 2, timestamp: 7 }],
  ["undecided", "123456", { status: undefined, timestamp: 7 }],
  ["noTimestamp", "123456", { timestamp: undefined }],
  ["otherTimestamp", "123456", { timestamp: 8 }],
])("both kinds of lock decide some seconds after the command: %s, %s", async (verdict, password, told) => {
  const { estate } = simulate();
  // The two kinds differ in the command's code, in the name of the status and in whether the
  // password travels encoded.
  for (const [id, code, status, sent] of [
    [deviceId, "RemoteUnlock", "isDoorOpen", XorUtil.encode(password)],
    ["lock", "DoorOnOff", "door_status", password],
  ]) {
    const lock = lockOf(estate, id);
    // A lock asleep would drop the command and never come to a verdict.
    lock?.wake();
    // What it said of an earlier opening is no verdict on this one.
    if (lock) Object.assign(lock, { nextVerdict: verdict }).device.state[status] = 1;
    await command(id, code, { doorPW: sent });
    await pass(5000);
    // The verdict takes 5.5 s, so after 5 s there is none, and the 1 set above must be gone too.
    expect(await stateOf(id, 7)).not.toHaveProperty(status);
    await pass(1000);
    const state: Record<string, unknown> = await stateOf(id, 7);
    expect({ status: state[status], timestamp: state.timestamp }).toMatchObject(told);
  }
});

test("a lock that sleeps takes no command, and one that is offline can't be reached", async () => {
  const { estate } = simulate();
  const lock = wifiLock(estate);
  await command(deviceId, "RemoteUnlock", { doorPW: XorUtil.encode("123456") });
  lock.wake();
  await pass(6000);
  // Waking the lock afterwards doesn't bring back a command that it slept through.
  expect(await stateOf(deviceId)).not.toHaveProperty("isDoorOpen");
  lock.sleep();
  expect(await resultsOf(post(DEVICE_URL.wifiLockAddUser, { doorPW, deviceId }))).toEqual(["02004"]);
  lock.goOffline();
  expect(await stateOf(deviceId)).toMatchObject({ online: false, isAllowControl: 0 });
  expect(await command(deviceId, "RemoteUnlock", {})).toMatchObject({ ok: false });
});

test("the lock checks the administrator's password, and does nothing for another", async () => {
  const { estate } = simulate();
  const lock = wifiLock(estate);
  const wrong = { deviceId, doorPW: XorUtil.encode("111111") };
  const change = (origiPW: string, newPW: string) =>
    get(DEVICE_URL.wifiLockRemoteModifyPwW, {
      origiPW: XorUtil.encode(origiPW),
      newPW: XorUtil.encode(newPW),
      deviceId,
    });
  const remove = { deviceId, deleteUserID: "2" };
  lock.wake();
  // By default the result is there at the second poll: "0" while at work, then "6" for a wrong
  // password.
  expect(await resultsOf(post(DEVICE_URL.wifiLockDeleteUserById, { ...remove, ...wrong }))).toEqual([
    "0",
    "6",
  ]);
  expect(lock.users).toHaveLength(2);
  expect(await resultsOf(post(DEVICE_URL.wifiLockDeleteUserById, { ...remove, doorPW }))).toEqual(["0", "2"]);
  expect(lock.users).toMatchObject([{ userName: "林晓" }]);

  const create = { doorPW, deviceId, PWValidity: 1 };
  // The promise is kept, so `resultsOf` and the `await` below read the same answer and only one
  // password is made.
  const created = post<{ tempPW: string }>(DEVICE_URL.wifiLockGetTempPassword, create);
  expect(await resultsOf(created)).toEqual(["0", "4"]);
  const answer = await created;
  const password = answer.ok && XorUtil.decode(answer.data.tempPW);
  // What the app decodes is the very password that the lock has stored.
  expect(lock.temporaryPasswords).toEqual([{ password, validity: 1 }]);
  expect(await resultsOf(get(DEVICE_URL.wifiLockInvalidTempPassword, { doorPW, deviceId }))).toEqual([
    "0",
    "3",
  ]);
  expect(lock.temporaryPasswords).toEqual([]);

  // Another user's password can't become the administrator's.
  expect(await resultsOf(change("888888", "123456"))).toEqual(["0", "9"]);
  expect(await resultsOf(change("888888", "777777"))).toEqual(["0", "8"]);
  lock.nextResult = { ending: "own", atPoll: 3 };
  // With `atPoll` 3 two polls are in vain. Then comes "6", because "888888" stopped being the
  // administrator's password one command earlier.
  expect(await resultsOf(change("888888", "666666"), 3)).toEqual(["0", "0", "6"]);
  expect(lock.adminPassword).toBe("777777");
});

test("a new user joins once the lock awaits their finger and was kept awake for it", async () => {
  const { estate } = simulate();
  const lock = wifiLock(estate);
  lock.wake();
  const sent = post<{ sessionId: string }>(DEVICE_URL.wifiLockAddUser, { doorPW, deviceId });
  const answer = await sent;
  const SessionID = answer.ok && answer.data.sessionId;
  const users = async () => {
    // Longer than the 6 s a finger takes, and short enough that the lock stays awake until then.
    await pass(7000);
    const list = await get<object[]>(DEVICE_URL.wifiLockUserList, { deviceId });
    return list.ok && list.data.length;
  };
  await command(deviceId, "ResetSleepTimer", { SessionID });
  // The session hasn't been polled yet, so the lock doesn't wait for a finger and the command only
  // keeps it awake.
  expect(await users()).toBe(2);
  // The second poll brings "5", and from here on the session's command can start the wait for the
  // finger.
  expect(await resultsOf(sent)).toEqual(["0", "5"]);
  await command(deviceId, "ResetSleepTimer", { SessionID });
  expect(await users()).toBe(3);
  await command(deviceId, "ResetSleepTimer", { SessionID });
  // A session brings one user, however often its command is repeated.
  expect(await users()).toBe(3);
});
