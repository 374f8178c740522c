/*
 * Drives the lock's screen through a simulated phone and lock: the tests hold the ring, type
 * passwords, push alarms and let time pass, then compare toasts, sent commands and the keychain.
 * The helpers below share one course: openLock wakes the lock and clears the requests so far, hold
 * presses the ring long enough to fill it, and enter answers the password question. What the tests
 * guard most is order in time: a verdict that comes late, a screen left halfway, a lock that falls
 * asleep under the finger.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { wifiLock } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { callsOf, open, pass, pressBackKey, tap, toasts, type } from "../../../../test/kit";
import { newCommands, openPanelFromHome } from "../../../../test/panels";
import { secrets } from "../../../phone/secrets";
import { FB } from "../../../smartHome/FB";
import { openDoorResultMsgs as texts } from "../lock/openDoorResultMsgs";

/**
 * The name that rememberedPassword builds from the device id and the resident's id, here
 * `wifi-lock` and `aiot-1001`. It has to change along with that template.
 */
const KEY = "kWifiLockPwd_wifi-lock_aiot-1001";

async function openLock() {
  const phone = await openPanelFromHome("wifi-lock");
  const lock = wifiLock(phone.estate);
  lock.wake();
  await pass(1100);
  // Empties the list in place, so that what opening the panel has sent isn't taken for the test's
  // own doing.
  phone.requests.splice(0);
  // Counts the unlock commands since the last count, not since the start: the first test reads 2
  // and later 1.
  const opened = () => newCommands(phone).filter(([code]) => code === "RemoteUnlock").length;
  return { phone, lock, opened };
}

/** Holds the ring for a time. */
async function hold(milliseconds = 1000): Promise<void> {
  // Either label will do, as some tests hold the ring while the door is already opening.
  const ring = screen.getByText(/长按开锁|开锁中/);
  fireEvent(ring, "pressIn");
  // The ring needs 56 steps of 16 ms, about 896 ms, so the usual 1000 fills it.
  await pass(milliseconds);
  fireEvent(ring, "pressOut");
  await pass(10);
}

/**
 * An empty password taps nothing but the confirming key.
 */
async function enter(password: string): Promise<void> {
  for (const key of [...password, "确定"]) await tap(key);
}

test("a held ring opens the door; the password that did is asked for once, and kept in the phone's keychain", async () => {
  const { phone, lock, opened } = await openLock();
  // Just too short: 53 steps of 1.5 make 79.5 percent, below the 83.3 that count as full, so no
  // question may appear.
  await hold(850);
  await pass(2000);
  expect(screen.queryByText("请输入门锁密码")).toBeNull();
  await hold();
  await enter("");
  await enter("654321");
  await pass(10_000);
  expect(screen.getByText("请输入门锁密码")).toBeTruthy();
  // A wrong password leaves the question open with its six digits, which have to go before the
  // next try.
  for (let digit = 0; digit < 6; digit += 1) await tap("删除");
  await enter("123456");
  expect(screen.getByText("开锁中")).toBeTruthy();
  expect(phone.host.loading).toBe("open");
  await pass(10_000);
  expect(toasts(phone)).toEqual(["请输入开锁密码", texts.wrongPassword, texts.opened]);
  expect(screen.queryByText("请输入门锁密码")).toBeNull();
  // Three confirmations but two commands: the empty one is turned down before anything is sent.
  expect([await secrets.read(KEY), opened()]).toEqual(["123456", 2]);

  // The poll goes on beneath an opening, and doesn't free the ring.
  lock.wake();
  await hold();
  await pass(2000);
  await hold();
  await pass(8000);
  expect([opened(), toasts(phone).at(-1)]).toEqual([1, texts.opened]);
  expect(JSON.stringify([phone.storage, callsOf(phone, "NetworkManager.logMsg")])).not.toMatch(
    /123456|654321/,
  );

  // The lock's password changes behind the phone's back, so the remembered one fails and must be
  // gone afterwards.
  lock.openPassword = "111111";
  lock.wake();
  await hold();
  await pass(10_000);
  expect([toasts(phone).at(-1), await secrets.read(KEY)]).toEqual([texts.wrongPassword, null]);
});

test("no indicator that ends late takes the verdict along, however slow the keychain is", async () => {
  const { phone } = await openLock();
  // The keychain takes ten seconds to store the password, longer than the opening itself. If the
  // page waited for it, the indicator would close after the toast and the order checked below
  // would turn round.
  jest.spyOn(secrets, "keep").mockReturnValueOnce(new Promise(done => setTimeout(done, 10_000)));
  await hold();
  await enter("123456");
  await pass(20_000);
  const shown = phone.calls.filter(({ operation }) => /Loading|logErrorMsg/.test(operation));
  expect(shown.slice(-2)).toMatchObject([
    { operation: "closeLoading" },
    { operation: "logErrorMsg", args: [{ desc: texts.opened }] },
  ]);
});

test("a verdict that comes after its screen has closed is told, and its password stays with its resident", async () => {
  const { phone } = await openLock();
  await hold();
  await enter("123456");
  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
  // Somebody else is logged in before the verdict arrives. The password must still land under the
  // name made for `aiot-1001` when the opening began.
  FB().aiotUserId = "aiot-1002";
  await pass(10_000);
  expect([toasts(phone), await secrets.read(KEY)]).toEqual([[texts.opened], "123456"]);
});

test("a lock that is opening takes no second command, though its screen was left and opened again", async () => {
  const { phone, lock, opened } = await openLock();
  // With a password in the keychain, a full ring sends its command at once and no question gets in
  // between.
  await secrets.keep(KEY, "123456");
  lock.nextVerdict = "undecided";
  await hold();
  // Both rounds fall within the same undecided opening. Each brings a new page and a new ring,
  // which must show the opening that an earlier page began and ignore the hold.
  for (const wait of [1000, 20_000]) {
    await pressBackKey();
    await pass(500);
    await tap("后门智能锁");
    lock.wake();
    await pass(wait);
    expect(screen.getByText("开锁中")).toBeTruthy();
    await hold();
  }
  await pass(30_000);
  // One command and one toast, however many pages have come and gone meanwhile.
  expect([opened(), toasts(phone)]).toEqual([1, [texts.noAnswer]]);
  lock.wake();
  await pass(1100);
  await hold();
  await pass(8000);
  expect([opened(), toasts(phone).at(-1)]).toEqual([1, texts.opened]);
});

test("a visitor's request isn't covered by the question for the password that opens the door", async () => {
  const { phone } = await openLock();
  await hold();
  expect(screen.getByText("请输入门锁密码")).toBeTruthy();
  phone.push("lockAlarm", true);
  await pass(1000);
  expect(screen.getByText("立即生成")).toBeTruthy();
  // Hidden elements are included, so a question that merely lies beneath the visitor's screen
  // would fail the test too.
  expect(screen.queryByText("请输入门锁密码", { includeHiddenElements: true })).toBeNull();
});

test("a lock that falls asleep lets go of the finger, and of what only an awake lock does", async () => {
  const { phone, lock } = await openLock();
  expect(screen.getByText(/^节能休眠倒计时：\d/)).toBeTruthy();
  const ring = screen.getByRole("button", { name: "长按开锁" });
  expect(ring).not.toHaveStyle({ opacity: 0.4 });
  // The finger never lifts here: it is the lock's sleep that has to stop the ring, before it is
  // full.
  fireEvent(screen.getByText("长按开锁"), "pressIn");
  await pass(300);
  lock.sleep();
  await pass(3000);
  expect(screen.getByText("门锁休眠中，请触摸门锁键盘唤醒")).toBeTruthy();
  expect(ring).toHaveStyle({ opacity: 0.4 });
  expect(screen.queryByText(/电量/)).toBeNull();
  // Both tiles are disabled while the lock sleeps, so these taps must open nothing. The records
  // below stay within reach.
  await tap("临时密码");
  await tap("修改密码");
  await pass(500);
  expect(screen.queryByText("请输入门锁密码")).toBeNull();
  expect(screen.queryByPlaceholderText("请输入原密码")).toBeNull();
  await tap("开锁记录");
  await pass(500);
  expect(screen.getByText("清空记录")).toBeTruthy();
  expect(toasts(phone)).toEqual([]);
});

test("the administrator's password changes once the lock says so", async () => {
  const { phone, lock } = await openLock();
  await tap("修改密码");
  const change = async (from: string, to = "222222") => {
    for (const [field, text] of Object.entries({ 原密码: from, 新密码: to, 重复的新密码: to }))
      await type(field, text);
    await tap("确定");
    await pass(600);
    // A second tap while the first change is under way: it must add neither a command nor a toast.
    await tap("确定");
    expect(phone.host.loading).toBe("open");
    await pass(7000);
  };
  await change("000000");
  expect([toasts(phone), lock.adminPassword]).toEqual([
    ["管理员密码不正确，或设备已休眠。\n请重新尝试！"],
    "888888",
  ]);
  await change("888888");
  expect([toasts(phone)[1], lock.adminPassword]).toEqual(["修改管理员密码成功", "222222"]);
  expect(screen.queryByLabelText("原密码")).toBeNull();

  // Nobody hears whether it has: the old one doesn't count as wrong, nor as still in force.
  lock.wake();
  await pass(1100);
  await tap("修改密码");
  // The simulated lock takes the new password, but its answer gets lost on the way.
  phone.answer("remoteModifyPW", { lost: "answer" });
  await change("222222", "333333");
  await pass(30_000);
  expect([toasts(phone)[2], lock.adminPassword]).toEqual(["暂未收到回应，新密码可能已生效", "333333"]);

  lock.wake();
  // The dialog wasn't opened again: it stays up after anything but a confirmed change.
  for (const [field, text] of Object.entries({ 原密码: "333333", 新密码: "1", 重复的新密码: "1" }))
    await type(field, text);
  await tap("确定");
  // Another screen covers this one during the change, and the toast has to come all the same.
  phone.push("alarmElsewhere", true);
  await pass(7000);
  expect([toasts(phone)[3], lock.adminPassword]).toEqual(["修改管理员密码成功", "1"]);
});

test("a demonstration lock shows everything and sends nothing", async () => {
  // Without a deviceId the page is a demonstration: any password closes the dialogs, and no
  // request may leave the phone.
  const phone = open({
    route: "AIoTWifiLockDetailPage",
    params: { device: { deviceName: "智能门锁", deviceType: "C013" } },
  });
  await pass(1000);
  await hold();
  await enter("1");
  await tap("修改密码");
  for (const [field, text] of Object.entries({ 原密码: "1", 新密码: "2", 重复的新密码: "2" }))
    await type(field, text);
  await tap("确定");
  expect(screen.queryByText("确定")).toBeNull();
  expect([phone.requests, toasts(phone)]).toEqual([[], []]);
});
