/*
 * Covers the Wi-Fi lock's store, the encoding of its passwords and the sessions that wait for a
 * command's outcome. `meetLock` supplies an awake simulated lock and a store for it, which polls
 * only once `startTimer` is called. Answers are queued on the phone, time is moved on with `pass`,
 * and the end of a session or the recorded requests are then compared.
 */
import { lockOf } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { deviceOn, pass, simulate, toasts } from "../../../../test/kit";
import { newCommands } from "../../../../test/panels";
import { ScreenLife } from "../../../common/ScreenLife";
import { settings } from "../../../shell/network/Settings";
import { FB } from "../../../smartHome/FB";
import { AIoTWifiLockVM } from "./AIoTWifiLockVM";
import { LockCommands, runLockSession } from "./runLockSession";
import { XorUtil } from "./XorUtil";

function meetLock() {
  const phone = simulate();
  const [currentHomeGroup] = phone.estate.home.groups;
  Object.assign(FB(), { aiotUserId: "aiot-1001", currentHomeGroup });
  const lock = lockOf(phone.estate, "wifi-lock");
  lock?.wake();
  const vm = new AIoTWifiLockVM({ device: deviceOn(phone, "wifi-lock") });
  return { phone, lock, vm };
}

test("a password travels unreadable, never twice the same, and comes back whole", () => {
  const sent = XorUtil.encode("123456");
  expect(sent).not.toContain("123456");
  expect(XorUtil.encode("123456")).not.toBe(sent);
  expect(XorUtil.decode(sent)).toBe("123456");
  // Picks a digit that surely differs from the first one. A single changed digit makes the
  // authentication fail, and `decode` then gives an empty string instead of a wrong password.
  const changed = sent.startsWith("0") ? "1" : "0";
  expect(XorUtil.decode(changed + sent.slice(1))).toBe("");
});

test("a password is read as other programs write it: a nonce, then AES-128-GCM's text and tag", () => {
  // Encoding never gives the same text twice, so the format can only be pinned down by decoding a
  // fixed text, under the key it was made with.
  const key = jest.replaceProperty(settings, "APP_LOCK_KEY", "0f1e2d3c4b5a69788796a5b4c3d2e1f0");
  const text = "000102030405060708090a0bd391c5f79d995088fe9098471a20334ae4703da05fc8";
  expect(XorUtil.decode(text)).toBe("123456");
  key.restore();
});

test("a lock is kept awake four times, and again after it has slept", async () => {
  const { phone, lock, vm } = meetLock();
  vm.startTimer();
  await pass(50_500);
  const kept = ["ResetSleepTimer", { SessionID: settings.APP_LOCK_SESSION }];
  // The poll's answers 0, 10, 20 and 30 each send one command. Answer 40 would be due as well, but
  // `resetCount` has reached four by then.
  expect(newCommands(phone)).toEqual([kept, kept, kept, kept]);
  expect(vm.isControl).toBe(true);
  await pass(20_000);
  expect([vm.isControl, vm.sleepTimerNumberString, vm.batteryText]).toEqual([false, "0s", ""]);
  // Its screen counts anew once the lock sleeps.
  vm.resetCount = 0;
  lock?.wake();
  await pass(10_000);
  // Ten answers in a row contain just one whose number is a multiple of ten, hence one command.
  expect(newCommands(phone)).toHaveLength(1);
  vm.clearTimer();
  phone.requests.splice(0);
  await pass(5000);
  expect(phone.requests).toEqual([]);
});

// The number is how many answers a session asks for before it gives up, and the last column is the
// code that means success.
test.each([
  ["changePassword", 17, "8"],
  ["addUser", 17, "5"],
  ["deleteUser", 16, "2"],
  ["createTempPassword", 17, "4"],
  ["invalidateTempPasswords", 17, "3"],
] as const)("%s is waited for until answer %i", async (name, answers, success) => {
  const { phone, vm } = meetLock();
  const run = async (replies: { data?: unknown; times: number }[]) => {
    for (const reply of replies) phone.answer("getControlResult", reply);
    const sent = { sessionId: "7", tempPW: "a" };
    // The command itself counts as sent already, so the phone is asked for nothing but the
    // outcome.
    const sending = Promise.resolve({ ok: true, data: sent, reply: {} } as const);
    const ended: unknown[] = [];
    runLockSession(new ScreenLife(), vm, LockCommands[name], sending).then(({ end }) => ended.push(end));
    await pass(25_000);
    return ended;
  };
  const undecided = (times: number) => ({ data: {}, times });
  // For 17 answers that is 16 undecided ones and success on the very last, which still counts. It
  // comes as a number, 8 rather than "8", and must be recognised all the same. With 17 undecided
  // answers the session is lost.
  expect(await run([undecided(answers - 1), { data: Number(success), times: 1 }])).toEqual(["done"]);
  expect(await run([undecided(answers)])).toEqual(["lost"]);
  expect(await run([undecided(1), { data: "6", times: 1 }])).toEqual(["failed"]);
});

test("an unreadable answer ends the change of a password, and not the deletion of a user", async () => {
  const { phone, vm } = meetLock();
  const ends = async (command: "changePassword" | "deleteUser") => {
    phone.answer("getControlResult", { text: "Bad gateway" });
    phone.answer("getControlResult", { data: LockCommands[command].success });
    const sending = Promise.resolve({ ok: true, data: { sessionId: "7" }, reply: {} } as const);
    const running = runLockSession(new ScreenLife(), vm, LockCommands[command], sending);
    await pass(6000);
    return (await running).end;
  };
  expect([await ends("changePassword"), await ends("deleteUser")]).toEqual(["lost", "done"]);
});

test("a session ends with its screen, or when it is stopped", async () => {
  const { phone, vm } = meetLock();
  const life = new ScreenLife();
  const ended: unknown[] = [];
  let stop = () => {};
  const begin = () =>
    runLockSession(life, vm, LockCommands.addUser, vm.requestAddUserCheckPwd("888888"), asking => {
      stop = asking;
    }).then(({ end }) => ended.push(end));
  phone.answer("getControlResult", { data: {}, times: 100 });
  begin();
  await pass(5000);
  stop();
  begin();
  await pass(5000);
  // The second session is still waiting, so only the stopped one has reported its end.
  expect(ended).toEqual(["stopped"]);
  life.end();
  phone.requests.splice(0);
  await pass(10_000);
  // The end of the screen's life ends the second session silently: its promise reports nothing,
  // and no more answers are asked for.
  expect([ended, phone.requests]).toEqual([["stopped"], []]);
});

test("users that can't be read stay as they were; a temporary password is there in plain", async () => {
  const { phone, vm } = meetLock();
  const read = vm.requestUserList();
  await pass(100);
  expect((await read).ok).toBe(true);
  expect(vm.formattedData).toMatchObject([{ rowIndex: 0 }, { rowIndex: 1 }]);
  phone.answer("user/list", { code: "500" });
  const again = vm.requestUserList();
  await pass(100);
  expect((await again).ok).toBe(false);
  // The refused reading leaves the two users of the first one in place.
  expect(vm.dataSource).toHaveLength(2);

  const creating = vm.requestTempPassCode("888888");
  await pass(100);
  expect((await creating).ok).toBe(true);
  expect(vm.tempPassCode).toMatch(/^\d{6}$/);
  // Without a device or a session id nothing is sent, so these calls settle without `pass`, each
  // after one toast.
  const nameless = new AIoTWifiLockVM();
  await nameless.requestUserList();
  await nameless.requestGetControlResult("");
  expect(toasts(phone)).toEqual(["找不到设备Id，请联系管理员", "找不到会话Id，请联系管理员"]);
});
