/*
 * Tests adding, renaming and deleting a lock's users through the screens, with a simulated lock
 * behind them, and then watchForNewUser by itself. openUsers walks from the home to the list; the
 * tests tap, let time pass, and compare the screen with what the lock holds and with the requests
 * and toasts of the phone. Answers prepared with phone.answer wait for the next matching request,
 * so they must be set before the step that asks.
 */
import { act, screen } from "@testing-library/react-native";
import { wifiLock } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { callsOf, open, pass, pressBackKey, sentTo, tap, toasts, type } from "../../../../test/kit";
import { ScreenLife } from "../../../common/ScreenLife";
import { events } from "../../../host/events";
import { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";
import { ADMIN_FAILED } from "../lock/runLockSession";
import { watchForNewUser } from "./watchForNewUser";

/** All the way from the home, with the lock awake. */
async function openUsers(prepare?: Parameters<typeof open>[0]["prepare"]) {
  // Handed to open, so that a test can prepare answers before the list asks its first question.
  const phone = open({ keyPage: "smartHome", prepare });
  await pass(1000);
  await tap("后门智能锁");
  await pass(1000);
  const lock = wifiLock(phone.estate);
  lock.wake();
  await tap("门锁合法用户");
  await pass(1000);
  return { phone, lock };
}

async function enter(password: string): Promise<void> {
  // The password is spread into its digits, since the pad is tapped key by key, and the confirm
  // key ends it.
  for (const key of [...password, "确定"]) await tap(key);
}

test("a new fingerprint is taken, and named", async () => {
  const { phone, lock } = await openUsers();
  await tap("添加用户");
  // Confirms without any digit. The dialog has to stay open for the password that follows, and the
  // toast expected at the end comes from here.
  await tap("确定");
  await enter("888888");
  // Confirms again while the command is under way. The lock must still get a single addUser.
  await tap("确定");
  await pass(6500);
  expect(screen.getByText("录入中...")).toBeTruthy();
  expect(phone.host.loading).toBe("none");
  await pass(5500);
  expect(screen.getByText("录入成功")).toBeTruthy();
  await pass(2500);
  expect(screen.queryByText("录入成功")).toBeNull();
  await type("输入用户名称", "奶奶");
  // The half second keeps the first save under way when back is pressed a second time, so a
  // repeated save would show in the count of requests.
  phone.answer("updateUserById", { delay: 500 });
  await pressBackKey();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("奶奶")).toBeTruthy();
  expect(lock.users.map(({ userName }) => userName)).toEqual(["林晓", "陈默", "奶奶"]);
  expect(sentTo(phone, "addUser")).toHaveLength(1);
  expect(sentTo(phone, "updateUserById")).toHaveLength(1);
  expect(toasts(phone)).toEqual(["密码不能为空"]);
  // The password must not turn up in the log messages.
  expect(JSON.stringify(callsOf(phone, "NetworkManager.logMsg"))).not.toContain("888888");
});

test("a finger that gets the number of somebody deleted meanwhile is named", async () => {
  const { phone, lock } = await openUsers();
  await tap("添加用户");
  await enter("888888");
  await pass(6500);
  // This list comes after those that don't hold the deleted user any more.
  phone.answer("user/list", { data: [...lock.users], delay: 3000 });
  await pass(1000);
  // Takes 陈默 off the lock, so the next finger gets number 2, which was known when the enrolment
  // began. The delayed list still holds 陈默 under that number and must not pass for the new finger.
  lock.users.pop();
  await pass(3000);
  expect(screen.getByText("录入中...")).toBeTruthy();
  await pass(4500);
  await type("输入用户名称", "奶奶");
  await pressBackKey();
  await pass(1000);
  expect(lock.users).toEqual([
    { userId: "1", userName: "林晓" },
    { userId: "2", userName: "奶奶" },
  ]);
});

test("a list without anybody makes nobody the new finger", async () => {
  const { phone, lock } = await openUsers();
  await tap("添加用户");
  // Answers the read before the enrolment. The two users on the screen then have to stand in as
  // the known ones.
  phone.answer("user/list", { data: null });
  await enter("888888");
  await pass(7500);
  expect(screen.getByText("录入中...")).toBeTruthy();
  // An empty answer in the middle of the watch must not turn 林晓 and 陈默 into new users when the
  // next list holds them again.
  phone.answer("user/list", { data: [] });
  await pass(3000);
  expect(screen.getByText("录入中...")).toBeTruthy();
  await pass(4000);
  await type("输入用户名称", "奶奶");
  await pressBackKey();
  await pass(1000);
  expect(lock.users.map(({ userName }) => userName)).toEqual(["林晓", "陈默", "奶奶"]);
});

test("the first finger after somebody else has deleted all users is named", async () => {
  const { lock } = await openUsers();
  // Empties the simulated lock behind the screen's back, while the list still shows both users.
  lock.users.splice(0);
  await tap("添加用户");
  await enter("888888");
  await pass(16_000);
  await type("输入用户名称", "奶奶");
  await pressBackKey();
  await pass(1000);
  expect(lock.users.map(({ userName }) => userName)).toEqual(["奶奶"]);
});

test("who puts a finger on the lock after the enrolment was cancelled is listed once the lock sleeps", async () => {
  const { lock } = await openUsers();
  await tap("添加用户");
  await enter("888888");
  await pass(6500);
  expect(screen.getByText("录入中...")).toBeTruthy();
  // Ends the watch, not the enrolment: the lock is still awake and takes the finger, hence the
  // three users expected on it below.
  await tap("关闭");
  await pass(6000);
  expect(lock.users).toHaveLength(3);
  // With the watch ended, it is falling asleep that makes the screen read the users again.
  lock.sleep();
  await pass(1500);
  expect(screen.getByText("用户3")).toBeTruthy();
});

test("a user whom nobody has named isn't called anything", async () => {
  // A null name has to come out as empty brackets, not as the word null. The answer is repeated so
  // that further reads get it, too.
  const nameless = { data: [{ userId: "1", userName: null }], times: 9 };
  await openUsers(phone => phone.answer("user/list", nameless));
  await tap("管理");
  await tap("删除");
  screen.getByText(/^确定删除【】吗/);
});

test("a user is deleted once the lock says so", async () => {
  const { phone, lock } = await openUsers();
  const askToDelete = async () => {
    await tap("管理陈默");
    await tap("删除");
    expect(screen.getByText(/确定删除【陈默】吗/)).toBeTruthy();
    await tap("确定");
  };
  // Called off while the users are asked for anew, it doesn't reach the lock.
  phone.answer("user/list", { delay: 3000 });
  await askToDelete();
  await enter("888888");
  await tap("关闭");
  await pass(4000);
  expect(sentTo(phone, "deleteUserById")).toEqual([]);

  await askToDelete();
  await enter("111111");
  await pass(6000);
  expect(toasts(phone)).toEqual([ADMIN_FAILED]);
  // The six digits are still in the dialog after the refusal, so tapping confirm below sends them
  // again.
  expect(screen.getByLabelText("已输入6位")).toBeTruthy();

  // Whoever closes the dialog while the lock is asked hears nothing more.
  lock.nextResult = { ending: "endless", atPoll: 1 };
  await tap("确定");
  await pass(5000);
  expect(phone.host.loading).toBe("open");
  await tap("关闭");
  await pass(20_000);
  // The one toast is the refusal from before. The session that was closed adds none, and its
  // loading sign is gone.
  expect([phone.host.loading, toasts(phone).length]).toEqual(["none", 1]);

  lock.wake();
  await askToDelete();
  await enter("888888");
  // Closed before the lock is asked, the command goes on. Meanwhile the lock takes no other.
  await tap("关闭");
  await tap("添加用户");
  expect(screen.queryByText("请输入管理员密码")).toBeNull();
  await pass(6000);
  expect(toasts(phone)).toEqual([ADMIN_FAILED, "已成功删除【陈默】的指纹"]);
  expect(screen.queryByText("陈默")).toBeNull();
  expect(lock.users.map(({ userName }) => userName)).toEqual(["林晓"]);
});

test("nobody is deleted or renamed under a name that the lock doesn't know them by any more", async () => {
  const { phone, lock } = await openUsers();
  const askToDelete = async (name: string) => {
    await tap(`管理${name}`);
    await tap("删除");
    await tap("确定");
    await enter("888888");
    await pass(6000);
  };
  // Renames number 2 on the lock while its row still reads 陈默.
  lock.users[1].userName = "小陈";
  await askToDelete("陈默");
  expect(screen.getByText("小陈")).toBeTruthy();
  await tap("管理林晓");
  // The fingerprint is replaced between opening the menu and confirming the name, so 妈妈 would land
  // on a stranger who now holds that number.
  phone.partner("replaces a fingerprint", "林晓");
  await tap("编辑");
  await type("最大输入长度为10", "妈妈");
  await tap("确 定");
  await pass(1000);
  expect(lock.users.map(({ userName }) => userName)).toEqual(["小陈", "用户1"]);
  // Removes 用户1 altogether. The id isn't found any more, which calls for the other message.
  lock.users.pop();
  await askToDelete("用户1");
  expect(screen.queryByText("用户1")).toBeNull();
  expect(toasts(phone)).toEqual([
    "【陈默】已变更为【小陈】，请确认后重试",
    "【林晓】已变更为【用户1】，请确认后重试",
    "门锁上已没有【用户1】，请查看最新的用户列表",
  ]);
});

test("a list that was asked for before a change undoes neither a new name nor a deletion", async () => {
  const { phone, lock } = await openUsers();
  const askForOldList = (delay: number) => {
    // Copies each user, so that the prepared answer keeps the present names when the lock's own
    // change later.
    phone.answer("user/list", { data: lock.users.map(user => ({ ...user })), delay });
    // Leaving the app and coming straight back makes the screen ask, which uses up the prepared
    // answer.
    phone.away(0);
  };
  await tap("管理林晓");
  await tap("编辑");
  await type("最大输入长度为10", "妈妈");
  phone.answer("updateUserById", { delay: 1000 });
  await tap("确 定");
  // The new name is answered after one second, this list after two, with 林晓 still in it. The row
  // must go on reading 妈妈.
  askForOldList(2000);
  await pass(3000);
  screen.getByText("妈妈");

  await tap("管理陈默");
  await tap("删除");
  await tap("确定");
  await enter("888888");
  // The same for a deletion: this list still has 陈默 and takes 7 seconds, to arrive when the row is
  // already gone.
  askForOldList(7000);
  await pass(8000);
  expect(toasts(phone)).toEqual(["编辑成功", "已成功删除【陈默】的指纹"]);
  expect(screen.queryByText("陈默")).toBeNull();
});

test("users show as soon as they have been read, whatever becomes of the first question; an earlier visit's don't", async () => {
  const { phone, lock } = await openUsers();
  await tap("返回");
  // Loses the second visit's first question. 陈默, known from the first visit, must not show on the
  // strength of that.
  phone.answer("user/list", { lost: true });
  await tap("门锁合法用户");
  await pass(1000);
  expect(screen.queryByText("陈默")).toBeNull();
  // Falling asleep sets off another read, whose answer shows the users while the first question is
  // still open.
  lock.sleep();
  await pass(1500);
  screen.getByText("陈默");
  // Time for the lost question to run out. Its failure must neither take the list away nor be
  // told.
  await pass(30_000);
  screen.getByText("陈默");
  expect(toasts(phone)).toEqual([]);
});

test("who comes back to a sleeping lock's users sees who can open it now", async () => {
  const { phone, lock } = await openUsers();
  lock.sleep();
  await pass(1500);
  // The lock is asleep already, so no change of its state will ask for the list. Coming back to
  // the app has to do it.
  phone.partner("replaces a fingerprint", "陈默");
  phone.away(8 * 60);
  await pass(1000);
  expect(screen.queryByText("陈默")).toBeNull();
});

test("a user whose deletion nobody answered is gone from the list, too", async () => {
  const { phone, lock } = await openUsers();
  // Just the answer is lost: the lock does delete 陈默, as its single remaining user shows below.
  phone.answer("deleteUserById", { lost: "answer" });
  await tap("管理陈默");
  await tap("删除");
  await tap("确定");
  await enter("888888");
  // Waking the lock each second keeps it from falling asleep, so the list can't owe its new state
  // to the read that sleep sets off. It must come from the one after the lost answer.
  for (let second = 0; second < 31; second += 1) {
    lock.wake();
    await pass(1000);
  }
  expect(lock.users).toHaveLength(1);
  expect(screen.queryByText("陈默")).toBeNull();
  expect(toasts(phone)).toEqual(["暂未收到回应，【陈默】的指纹可能已删除"]);
});

test("an enrolment that nobody answered doesn't read as a wrong password", async () => {
  const { phone } = await openUsers();
  phone.answer("addUser", { lost: "answer" });
  await tap("添加用户");
  await enter("888888");
  await pass(32_000);
  expect(toasts(phone)).toEqual(["暂未收到回应，请重试"]);
});

test("a visitor's request isn't covered by the question for the password that adds a user", async () => {
  const { phone } = await openUsers();
  await tap("添加用户");
  expect(screen.getByText("请输入管理员密码")).toBeTruthy();
  phone.push("lockAlarm", true);
  await pass(1000);
  expect(screen.getByText("立即生成")).toBeTruthy();
  // Hidden elements count, too: the dialog must be gone, not merely lie beneath the other screen.
  expect(screen.queryByText("请输入管理员密码", { includeHiddenElements: true })).toBeNull();
});

test("a new name shows once the server has it", async () => {
  const { phone, lock } = await openUsers();
  const rename = async (name: string) => {
    await tap("管理林晓");
    await tap("编辑");
    await type("最大输入长度为10", name);
    await tap("确 定");
    await pass(300);
  };
  phone.answer("updateUserById", { code: "500" });
  await rename("妈妈");
  expect(screen.getByText("林晓")).toBeTruthy();
  await rename(" 妈妈");
  // getByText trims by default; this normalizer leaves the text alone, so the leading space is
  // really checked.
  expect(screen.getByText(" 妈妈", { normalizer: text => text })).toBeTruthy();
  expect(lock.users[0].userName).toBe(" 妈妈");
  expect(toasts(phone)).toEqual([ADMIN_FAILED, "编辑成功"]);
});

test("users that can't be read are no empty list, and nobody is added to them", async () => {
  // Two refusals: one for the list's first read, one for the read before adding. The retry further
  // down then gets an ordinary answer.
  const { phone } = await openUsers(phone => phone.answer("user/list", { code: "500", times: 2 }));
  expect(screen.queryByText("当前没有任何用户")).toBeNull();
  await tap("添加用户");
  await enter("888888");
  await pass(500);
  // The enrolment stops at the failed read. Without knowing who is there, it couldn't tell who is
  // new.
  expect(sentTo(phone, "addUser")).toEqual([]);
  await tap("关闭");
  await tap("加载失败，点击重试");
  await pass(300);
  expect(screen.getByText("陈默")).toBeTruthy();
  // News that the lock was deleted leads from its users back to the home.
  act(() => events.emit("kNotify_deleteWifiDoorLock"));
  await pass(1000);
  expect(screen.getByText("我的设备")).toBeTruthy();
  expect(phone.host.loading).toBe("none");
});

test.each([
  ["nobody", undefined, ["添加用户出错，请重新尝试", "用户Id不能为空"]],
  ["somebody whose name was emptied", { userId: "3", userName: "用户3" }, ["新用户名不能为空"]],
])("%s isn't named", async (_, currentUser, told) => {
  const phone = open({
    route: "AIoTWifiLockAddUserSuccessPage",
    params: { deviceId: "wifi-lock", currentUser },
  });
  await type("输入用户名称", "奶奶");
  // Typing and then emptying the field leaves an empty string, which must not fall back to 用户3.
  // For nobody, the first toast comes from opening the screen and the second from this attempt to
  // save.
  await type("输入用户名称", "");
  await tap("完成");
  expect(toasts(phone)).toEqual(told);
  expect(phone.requests).toEqual([]);
});

/**
 * Ids come as numbers and as strings. The cases below expect 1 and "1" to be the same user.
 */
const user = (userId: string | number) => ({ userId, userName: `用户${userId}` });
const known = [user(1), user("2")];

// The number says which question is the first to get the changed list. A user who appears at
// question 47 is still found; at 48 it is too late. Where 3 and 4 appear together, 4 is expected,
// at row 2 of the answer.
test.each<[string, number, { userId: string | number }[], object, typeof known?]>([
  [
    "somebody new at the last question",
    47,
    [user("1"), user(2), user(3)],
    { end: "found", user: { userId: 3 } },
  ],
  [
    "two at once",
    2,
    [user(3), user(1), user(4), user(2)],
    { end: "found", user: { userId: 4, rowIndex: 2 } },
  ],
  ["one of them twice", 1, [...known, user(2)], { end: "nobody" }],
  ["all of them, since nobody was known", 1, known, { end: "nobody" }, []],
  ["somebody new too late", 48, [...known, user(3)], { end: "late" }],
])("who is new on a lock: %s", async (_, question, then, expected, before = known) => {
  const lockVM = new AIoTWifiLockVM({ deviceId: "lock" });
  let asked = 0;
  jest.spyOn(lockVM, "requestUserList").mockImplementation(async () => {
    asked += 1;
    // Every second question fails unless it is the one under test, so a failed read must neither
    // end the watch nor pass for an empty list.
    if (asked % 2 === 0 && asked !== question) return { ok: false, desc: "" };
    return { ok: true, data: asked < question ? known : (then as typeof known), reply: {} };
  });
  const watch = watchForNewUser(new ScreenLife(), lockVM, before, () => {});
  await pass(50_000);
  expect(await watch).toMatchObject(expected);
  // The watch stops asking once it has its result: after 2 questions when the change comes at the
  // second, and after 47 when it would come at the 48th.
  expect(asked).toBe(Math.min(question, 47));
});
