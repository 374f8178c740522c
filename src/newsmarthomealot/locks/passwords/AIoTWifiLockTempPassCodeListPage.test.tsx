/*
 * Plays the temporary passwords of a Wi-Fi lock through the screens: creating, copying and ending
 * them, with the simulated lock's own list as the measure of what really happened. The cases
 * differ in what the resident gets to know: a clear outcome, none at all, or a lost answer to the
 * command. Each command runs through `enter`, which types the administrator's password and waits
 * for the session's first questions.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { wifiLock } from "../../../../simulator/areas/newsmarthomealot/locks/lockOf";
import { open, pass, pressBackKey, tap, toasts } from "../../../../test/kit";
import { openPanelFromHome } from "../../../../test/panels";

/**
 * Written out instead of imported, so that a changed wording shows up here.
 */
const failed = "管理员密码不正确，或设备已休眠。\n请重新尝试！";

async function enter(password: string): Promise<void> {
  for (const key of [...password, "确定"]) await tap(key);
  // A session pauses 3 seconds and asks for the first time a second later, so a lock that decides
  // promptly has been heard by now.
  await pass(7000);
}

test("a visitor's password is created for three days, copied, and ends with all others", async () => {
  const phone = await openPanelFromHome("wifi-lock");
  const lock = wifiLock(phone.estate);
  lock.wake();
  await pass(1100);
  await tap("临时密码");
  await pass(500);
  await tap("生成临时密码");
  await pass(500);
  // The choice is stored on the tap, so it is still marked after leaving with the back key and
  // opening the screen again.
  await tap("不限次数（3天有效）");
  await pressBackKey();
  await pass(500);
  await tap("生成临时密码");
  await pass(500);
  expect(screen.getByRole("radio", { checked: true })).toHaveTextContent("不限次数（3天有效）");
  await tap("开始");
  // Longer than the 300 ms that the screen waits after closing before it calls back.
  await pass(500);
  await enter("000000");
  expect([toasts(phone), lock.temporaryPasswords]).toEqual([[failed], []]);

  await tap("生成临时密码");
  await pass(500);
  await tap("开始");
  await pass(500);
  await enter("888888");
  const [{ password, validity }] = lock.temporaryPasswords;
  // 1 is `TempPasswordValidity.threeDays`.
  expect(validity).toBe(1);
  expect(screen.getByText("密码有效期为3天")).toBeTruthy();
  fireEvent(screen.getByText(password), "longPress");
  expect(phone.clipboard).toBe(password);
  expect(toasts(phone).at(-1)).toBe("通行码已复制到剪贴板");
  await tap("关闭");

  lock.wake();
  await tap("失效所有临时密码");
  await enter("888888");
  expect(lock.temporaryPasswords).toEqual([]);
  await tap("知道了");
  expect(screen.queryByText("知道了")).toBeNull();
});

test("a password that the lock never confirmed is shown, and one that nobody has seen can be cancelled", async () => {
  const params = { deviceId: "wifi-lock" };
  const phone = open({ route: "AIoTWifiLockTempPassCodeListPage", params, phone: { os: "ios" } });
  const lock = wifiLock(phone.estate);
  const create = async () => {
    lock.wake();
    await tap("生成临时密码");
    await pass(500);
    await tap("开始");
    await pass(500);
    await enter("888888");
    // Undecided sessions last 3 + 17 = 20 seconds; together with the 7 in `enter` this covers
    // them.
    await pass(30_000);
  };
  // 17 is the number of answers that creating a password waits for, so the session ends without an
  // outcome although the lock has carried out the command.
  phone.answer("getControlResult", { data: {}, times: 17 });
  await create();
  expect(screen.getByText(/可能已生效/)).toBeTruthy();
  expect(screen.getByText(lock.temporaryPasswords[0].password)).toBeTruthy();
  await tap("关闭");

  // Only the answer gets lost: the lock still creates the password, hence two of them below.
  phone.answer("TempPassword", { lost: "answer" });
  await create();
  expect(lock.temporaryPasswords).toHaveLength(2);
  lock.wake();
  await tap("全部失效");
  await pass(500);
  phone.answer("getControlResult", { data: {}, times: 17 });
  await enter("888888");
  await pass(30_000);
  // The lock has dropped them all, but nobody confirmed it, so the text may only say that they
  // might still be valid.
  expect(toasts(phone)).toEqual(["暂未收到回应，临时密码可能仍有效，请重试"]);
  expect(lock.temporaryPasswords).toEqual([]);
});

test("a visitor at the door gets a password for once, and a lock without an id none", async () => {
  const route = "AIoTWifiLockTempPassCodeListPage";
  // The two dialogs follow one another at once, which an iPhone doesn't take.
  const phone = open({ route, params: { deviceId: "wifi-lock", isPush: true }, phone: { os: "ios" } });
  const lock = wifiLock(phone.estate);
  lock.wake();
  await pass(600);
  await tap("立即生成");
  // No screen for the validity comes between here, and the password is the one for a single use:
  // `validity` 0.
  await pass(100);
  await enter("888888");
  const [{ password, validity }] = lock.temporaryPasswords;
  expect(validity).toBe(0);
  expect(screen.getByText(password)).toBeTruthy();
  expect(screen.getByText("密码有效期为1天")).toBeTruthy();
  phone.view.unmount();

  const nameless = open({ route, params: { isPush: true } });
  await pass(600);
  expect(screen.queryByText("立即生成")).toBeNull();
  await tap("失效所有临时密码");
  await tap("1");
  expect(screen.queryByText("确定")).toBeNull();
  // Without a `deviceId` nothing goes out to the service, not even after the tap on ending all
  // passwords.
  expect(nameless.requests).toEqual([]);
});
