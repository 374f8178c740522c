/*
 * Drives the lock's screens from the home on a simulated phone and gateway, and checks the toasts,
 * the state shown and the requests sent. Request 425 carries the order to open; the tests delay or
 * lose its answer to reach the doubtful cases. Callers let time pass themselves after a press.
 */
import { screen } from "@testing-library/react-native";
import { activateLock } from "../../../../../simulator/areas/gateway/panels/locks";
import { openFromHome } from "../../../../../test/gatewayPanels";
import { callsOf, pass, pressBackKey, tap, toasts } from "../../../../../test/kit";

async function openLock() {
  const opened = await openFromHome("入户门锁");
  const wake = async () => {
    activateLock(opened.phone.host, opened.gateway, opened.device);
    await pass(100);
  };
  // It sleeps again once it has been opened.
  const isOpened = () => opened.gateway.awake[opened.device.uId] === 0;
  return { ...opened, wake, isOpened };
}

/**
 * Adds to the digits that already stand on the keypad, and doesn't wait for the order to be
 * answered.
 */
async function enter(password: string): Promise<void> {
  for (const digit of password) await tap(digit);
  await tap("开锁");
}

test("a woken lock opens with its password, and has to be woken again", async () => {
  const { phone, wake, isOpened } = await openLock();
  await tap("开锁");
  // Another lock has been woken.
  phone.emit("onLockControlState", { uid: 1, state: 1 });
  await pass(100);
  // followLock drops the news of uid 1, so the lock still counts as asleep and no keypad has
  // opened.
  expect([toasts(phone), screen.queryByText("已激活")]).toEqual([["门锁尚未激活"], null]);
  await wake();
  screen.getByText("已激活");
  await tap("开锁");
  await pass(1000);

  // No digit has been typed, so the keypad asks for a password.
  await tap("开锁");
  await enter("1234");
  await pass(1000);
  // The refused digits still stand there, so the next press sends 1234 again. Its answer is lost,
  // and 31 seconds outlast the wait for it.
  phone.answer("DevovuVazaroz.request 425", { lost: true });
  await tap("开锁");
  await pass(31_000);
  expect([isOpened(), toasts(phone).slice(1)]).toEqual([
    false,
    ["请输入开锁密码", "操作失败", "暂未收到回应，请查看门是否已打开"],
  ]);
  // One press for each of the four digits.
  for (const _ of "1234") await tap("退格");
  phone.answer("DevovuVazaroz.request 425", { delay: 2000 });
  await enter("246810");
  await tap("开锁");
  // The answer is still on its way. The count stays at 4, one toast from the main page and three
  // from the keypad, so the second press has added none.
  expect([isOpened(), toasts(phone).length]).toEqual([false, 4]);
  await pass(3000);
  expect([isOpened(), toasts(phone).slice(4)]).toEqual([true, ["开锁成功"]]);
  screen.getByText("未激活");
  const sent = callsOf(phone, "DevovuVazaroz.request").filter(([request]) =>
    JSON.stringify(request).includes("246810"),
  );
  // Two presses, but one order with this password.
  expect(sent).toHaveLength(1);
  expect(JSON.stringify(callsOf(phone, "NetworkManager.logMsg"))).not.toContain("246810");
});

test("the door opens after a look into another app, though the gateway can't be reached anew from there", async () => {
  const { phone, wake, isOpened } = await openLock();
  await pass(10_000);
  await wake();
  await tap("开锁");
  await pass(1000);
  phone.answer("DevovuVazaroz.request 113", { error: { desc: "连接失败" } });
  // 0.2 minutes are 12 seconds, so the lock is still within its minute when the password is
  // entered.
  phone.away(0.2);
  await pass(3000);
  await enter("246810");
  await pass(1000);
  expect([isOpened(), toasts(phone).at(-1)]).toEqual([true, "开锁成功"]);
});

test("who leaves while the door opens hears of it, can't open it twice, and stays where they are", async () => {
  const { phone, wake } = await openLock();
  await wake();
  await tap("开锁");
  await pass(1000);
  phone.answer("DevovuVazaroz.request 425", { delay: 5000 });
  await enter("246810");
  await pressBackKey();
  await pass(1000);
  // The first order is still running and hasn't put the lock to sleep, so the keypad opens a
  // second time.
  await tap("开锁");
  await pass(1000);
  await enter("246810");
  await pass(5000);
  expect(toasts(phone)).toEqual(["开锁中", "开锁成功"]);
  // The first keypad's success closes no other screen: the second stays, with its six digits.
  screen.getByLabelText("已输入6位");
  await pressBackKey();
  await pass(1000);
  // The keypad that was left has still called the main page's sleep.
  screen.getByText("未激活");
});

test("a lock that fell asleep while the phone slept, too, isn't shown as woken", async () => {
  const { phone, device } = await openLock();
  phone.emit("onLockControlState", { uid: device.uId, state: 1 });
  await pass(100);
  screen.getByText("已激活");
  // An hour is far more than the 60 seconds a lock stays awake, and no event has told of its
  // falling asleep.
  phone.away(60);
  await pass(100);
  screen.getByText("未激活");
});

test("a door that has opened while the phone fell asleep isn't told as closed, until its lock is woken again", async () => {
  const { phone, wake, isOpened } = await openLock();
  await wake();
  await tap("开锁");
  await pass(1000);
  // The lock obeys and just its answer is lost, unlike a request that is lost itself.
  phone.answer("DevovuVazaroz.request 425", { lost: "answer" });
  await enter("246810");
  phone.away(60);
  await pass(1000);
  // The lock sleeps again and refuses this order, but its door is still in doubt, so the toast
  // asks for a look once more.
  await tap("开锁");
  await pass(1000);
  const look = "暂未收到回应，请查看门是否已打开";
  expect([isOpened(), toasts(phone)]).toEqual([true, [look, look]]);
  // After the hour this news counts as a fresh waking, which ends the doubt; the wrong password
  // that follows is plainly refused.
  await wake();
  await enter("1");
  await pass(1000);
  expect(toasts(phone).at(-1)).toBe("操作失败");
});

test("the help tells how a brand's lock is woken", async () => {
  await openLock();
  await tap("远程开锁激活帮助");
  await pass(1000);
  expect(screen.queryByText("樱花门锁")).toBeNull();
  await tap("豪力士门锁");
  await pass(1000);
  screen.getByText("远程开锁步骤:");
  screen.getByText(/先按1再按#号键，听到提示音;/);
});
