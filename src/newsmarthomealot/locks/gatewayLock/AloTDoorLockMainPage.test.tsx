/*
 * Drives the lock's screens from the home page, on a simulated phone with a simulated lock. One
 * case goes from a sleeping lock through a wrong password to an open door, the other leaves the
 * keypad while an opening is still under way. Toasts and sent commands are what both are judged
 * by.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { lockOf } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { callsOf, pass, pressBackKey, tap, toasts } from "../../../../test/kit";
import { newCommands, openPanelFromHome } from "../../../../test/panels";

async function openLock() {
  const phone = await openPanelFromHome("lock");
  const lock = lockOf(phone.estate, "lock");
  if (!lock) throw new Error("There is no lock");
  return { phone, lock };
}

async function enter(password: string): Promise<void> {
  for (const digit of password) await tap(digit);
  await tap("开锁");
}

test("a lock that somebody has woken opens with its password, and the resident is back at home", async () => {
  const { phone, lock } = await openLock();
  await tap("开锁");
  expect(toasts(phone)).toEqual(["门锁尚未激活"]);
  lock.wake();
  // Long enough for the screen's poll to notice that the lock is awake; until then the button only
  // shows a toast.
  await pass(1100);
  expect(screen.getByText("已激活")).toBeTruthy();
  await tap("开锁");
  await pass(500);

  await tap("退格");
  await tap("开锁");
  await enter("654321");
  expect(phone.host.loading).toBe("open");
  await pass(10_000);
  // A wrong password stays on the keypad, so its six digits have to be erased before the next one
  // is typed.
  expect(screen.getByLabelText("已输入6位")).toBeTruthy();
  for (let digit = 0; digit < 6; digit += 1) await tap("退格");
  // Called for its effect: it takes away the commands so far, so that the count below covers the
  // second password alone.
  newCommands(phone);
  await enter("123456");
  await pass(6200);
  expect(toasts(phone)).toContain("开锁成功");
  // The keypad is still there for a moment, and must not open the door again.
  await tap("开锁");
  await pass(10_000);
  expect(newCommands(phone)).toHaveLength(1);
  expect(toasts(phone).slice(1)).toEqual([
    "请输入开锁密码",
    "密码不正确，或门锁未响应, 请重新尝试",
    "开锁成功",
  ]);
  expect(screen.getByText("我的设备")).toBeTruthy();
  expect(phone.host.loading).toBe("none");
  const log = JSON.stringify(callsOf(phone, "NetworkManager.logMsg"));
  expect(log).toContain("DoorOnOff");
  expect(log).not.toMatch(/123456|654321/);
});

test("who leaves the keypad while the door opens still hears of it, and stays where they are", async () => {
  const { phone, lock } = await openLock();
  lock.wake();
  await pass(1100);
  await tap("开锁");
  await pass(500);
  await enter("12345678901");
  expect(toasts(phone)).toEqual(["至多只能输入10位数字"]);
  lock.nextVerdict = "opened";
  await pressBackKey();
  await pass(500);
  newCommands(phone);
  await tap("开锁");
  await pass(500);
  await enter("1");
  // `isOpening` goes by the device's id, not by the screen, so a keypad opened anew also answers
  // 开锁中 and sends no command while the first opening lasts.
  expect([newCommands(phone), toasts(phone).at(-1)]).toEqual([[], "开锁中"]);
  await pressBackKey();
  await pass(500);
  await tap("远程开锁激活帮助");
  await pass(10_000);
  fireEvent.press(screen.getByText("樱花门锁"));
  await pass(1000);
  expect(screen.getByText("樱花门锁唤醒步骤")).toBeTruthy();
  expect(screen.getByText(/输入8#完成门锁的唤醒/)).toBeTruthy();
  expect(toasts(phone).slice(2)).toEqual(["密码不正确，或门锁未响应, 请重新尝试"]);
});
