/*
 * Drives the pay password screens on a simulated phone, from the first key to what the simulated
 * wallet holds in the end. A test opens a screen by the host's `keyPage` or by a route, and queues
 * special replies with `phone.answer` before the step that sends the request. Simulated time moves
 * on with `pass`, so countdowns, delayed answers and transitions are reached by waiting the right
 * number of milliseconds. What is checked is what a resident would see, the toasts, and the calls
 * that reached the host.
 */
import type { Simulator } from "../../../simulator/Simulator";
import { enter } from "../../../test/cashiers";
import { callsOf, open, pass, pressBackKey, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import { _checkPwdFormat } from "./passwordFormat";

const SET = "tessel-app-api/main/control/setUserPayPassword";
const CHECK = "tessel-app-api/main/control/checkPayPassword";
const SEND = "tessel-app-api/app/sms/getPhoneVerifyCode";

const listsAsked = (phone: Simulator) => sentTo(phone, "/getCardList").length;

// A password fails only if all five steps between its digits are the same 0, 1 or -1. In 567890
// the last step is 0 - 9 = -9, which breaks the run; 321098 has a 9 in the middle of its -1 steps,
// and 111112 ends with a 1 after four zeros.
test.each([
  ["000000", false],
  ["012345", false],
  ["987654", false],
  ["567890", true],
  ["321098", true],
  ["111112", true],
  ["246802", true],
])("%s as a new password: %s", (password, accepted) => {
  expect(_checkPwdFormat(password)).toBe(accepted);
});

test("a first password is typed twice, and leaves the script only encrypted", async () => {
  const prepare = (phone: Simulator) => phone.answer("isPayPasswordExist", { code: "500", msg: "服务繁忙" });
  // Without `hasPayPwd` the screen has to ask the wallet first. The 500 makes that question fail,
  // so the error view stands there until the tap below asks again.
  const phone = open({ keyPage: "setPayPwd", scenario: "first-time", prepare });
  await pass(100);
  await tap(/网络异常/);
  await enter("123456");
  expect(toasts(phone)).toEqual(["服务繁忙", "密码不能为连续或者重复数字"]);
  await enter("135790");
  expect(shows("请再次输入支付密码")).toBe(true);
  // One digit off in the repeat. For a first password a wrong repeat isn't checked for its format,
  // so the toast is about the difference, and both entries start over.
  await enter("135791");
  expect(toasts(phone)).toContain("两次密码不一致");
  expect(shows("请输入新密码")).toBe(true);

  // A refusal leaves the repeat to be done, unless it is the password that was refused.
  phone.answer(SET, { code: "500", msg: "系统繁忙" });
  // The replies are used up in order: the first sending gets the 500, the next one the 488.
  phone.answer(SET, { code: "488", msg: "密码过于简单" });
  await enter("135790");
  await enter("135790");
  // A host may take a toast away along with its indicator.
  expect(phone.calls.slice(-2).map(({ operation }) => operation)).toEqual(["closeLoading", "logErrorMsg"]);
  // The password to be repeated is kept after the 500, so a single entry sends it again.
  expect(shows("请再次输入支付密码")).toBe(true);
  await enter("135790");
  expect(shows("请输入新密码")).toBe(true);

  await enter("135790");
  await enter("135790");
  expect(phone.estate.wallet.password).toBe("135790");
  // The last three toasts are one for each sending: refused, refused, saved.
  expect(toasts(phone).slice(-3)).toEqual(["系统繁忙", "密码过于简单", "密码设置成功"]);
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["setPayPwd"]]);
  // 135790 is the password that was sent three times, so neither the requests nor the log may show
  // it in the clear.
  expect(JSON.stringify(callsOf(phone, "NetworkManager.request"))).not.toContain("135790");
  expect(JSON.stringify(callsOf(phone, "NetworkManager.logMsg"))).not.toContain("135790");
});

// Neither a missing value nor 0 counts as more than 0, so both make the screen ask the wallet. It
// has a password here, and the current one is asked for.
test.each([
  ["that says nothing of a password", {}],
  ["that knows of none", { hasPayPwd: 0 }],
])("a host %s gets no password replaced without the old one", async (_, params) => {
  open({ keyPage: "setPayPwd", params });
  await pass(100);
  expect(shows("请输入目前的支付密码，完成身份验证")).toBe(true);
});

test("a new password needs the one there is", async () => {
  // A host that says there is a password is believed without asking the wallet, so the first
  // question is for the current one.
  const phone = open({ keyPage: "setPayPwd", scenario: "numbered", params: { hasPayPwd: 1 } });
  await pass(100);
  await enter("147250");
  expect(toasts(phone)).toEqual(["支付密码错误"]);
  // A check that gets no answer says nothing about the password. It has to be told as a network
  // failure, not as a wrong password, and the question stays.
  phone.answer(CHECK, { lost: true });
  await enter("147258");
  await pass(31_000);
  expect(toasts(phone)).toEqual(["支付密码错误", "网络异常，请检查后重试！"]);
  expect(shows("通过手机短信，完成身份验证")).toBe(true);

  await enter("147258");
  expect(shows("通过手机短信，完成身份验证")).toBe(false);
  // The old password again as the new one. The screen doesn't compare the two: its format passes,
  // and only the saving is refused, after which a new password is asked for from the start.
  await enter("147258");
  await enter("147258");
  expect(toasts(phone).at(-1)).toBe("新密码不能与原密码相同");
  await enter("258036");
  await enter("258036");
  expect(phone.estate.wallet.password).toBe("258036");
});

test("a text message stands in for a forgotten password", async () => {
  const phone = open({ keyPage: "setPayPwd", params: { hasPayPwd: 1 } });
  await pass(100);
  // Two digits are left in the form on purpose. It has to be cleared when the check by phone has
  // passed, or they would mix with the new password.
  await enter("14");
  await tap("通过手机短信，完成身份验证");
  await pass(1000);
  // A refused sending starts no countdown, so the button takes the second tap at once.
  phone.answer(SEND, { code: "500", msg: "发送过于频繁" });
  await tap("获取验证码");
  expect(toasts(phone)).toEqual(["发送过于频繁"]);
  await tap("获取验证码");
  await pass(100);
  const { phone: tel, sms } = phone.estate.wallet;
  expect(shows(new RegExp(`${tel.slice(0, 3)}\\*{4}${tel.slice(-4)}`))).toBe(true);
  // With the 100 ms above, 59 ticks have gone by and 60 - 59 = 1 second is left. This countdown
  // thus runs for 60 seconds, not for the button's default of 90.
  await pass(59_000);
  expect(shows("重新获取(1s)")).toBe(true);
  await pass(1000);
  expect(shows("获取验证码")).toBe(true);

  const code = sms?.code ?? "";
  // One digit short, which gets a different message from a code that is complete but wrong.
  await type("请输入验证码", code.slice(1));
  await tap("确定");
  expect(toasts(phone).at(-1)).toBe("请输入正确的验证码");
  // The last digit goes up by one, and 9 becomes 0, so the length stays right while the code is
  // wrong.
  await type(
    "请输入验证码",
    code.replace(/\d$/, last => String((Number(last) + 1) % 10)),
  );
  await tap("确定");
  await pass(1000);
  expect([toasts(phone).at(-1), shows("请输入新密码")]).toEqual(["验证码错误或已失效", false]);
  await type("请输入验证码", code);
  await tap("确定");
  await pass(1000);
  expect(shows("请输入新密码")).toBe(true);
  await enter("258036");
  await enter("258036");
  expect(phone.estate.wallet.password).toBe("258036");
});

test("the next code can be had in time also where the phone has slept meanwhile", async () => {
  const phone = open({ route: "CheckIdByPhone" });
  await pass(1000);
  await tap("获取验证码");
  await pass(5000);
  // The seconds left are worked out from a fixed end time, not by counting ticks. The first tick
  // after the absence therefore finds 0.
  phone.away(1);
  await pass(1000);
  expect(shows("获取验证码")).toBe(true);
});

// The opener passes `checkPayPassword`, so after saving the screen is replaced by the one for
// adding a card, and no success toast is shown.
test("who has set a password to add a card goes on to the card", async () => {
  const phone = open({ keyPage: "bankCardList", scenario: "first-time" });
  await pass(1000);
  await tap("添加银行卡");
  await pass(100);
  await tap("去设置");
  await pass(1000);
  await enter("258036");
  await enter("258036");
  await pass(1000);
  expect(toasts(phone)).toEqual([]);
  expect(shows("业务开通")).toBe(true);
});

// The first answer comes while the screen is sliding out.
test.each([500, 3000])(
  "who leaves before the password is saved, %i ms later, learns that it holds, and so does the opener",
  async delay => {
    const phone = open({ keyPage: "bankCardList", scenario: "first-time" });
    await pass(1000);
    await tap("添加银行卡");
    await tap("去设置");
    await pass(1000);
    phone.answer(SET, { delay });
    await enter("258036");
    await enter("258036");
    await pass(380);
    // Counted before back is pressed, so that only the list loaded because of the closing makes
    // the difference below.
    const listsBefore = listsAsked(phone);
    await pressBackKey();
    await pass(4000);
    // The toast left out for those who go on to a card is shown here, since this resident has left
    // and would not learn of it otherwise.
    expect(toasts(phone)).toEqual(["密码设置成功"]);
    expect(shows("业务开通")).toBe(false);
    // The opener is told only when the saving has ended. Exactly one more list shows that it
    // neither looks too early nor twice.
    expect(listsAsked(phone) - listsBefore).toBe(1);
  },
);

test("the host is asked once to close a function, also when back was pressed before the answer", async () => {
  const phone = open({ keyPage: "setPayPwd", scenario: "first-time" });
  await pass(1000);
  phone.answer(SET, { delay: 500 });
  await enter("258036");
  await enter("258036");
  await pressBackKey();
  await pass(1000);
  expect(toasts(phone)).toEqual(["密码设置成功"]);
  // The one call comes from the back key. The answer that follows must not close the screen a
  // second time.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["setPayPwd"]]);
});

test("who goes back during the check by phone is led nowhere", async () => {
  const phone = open({ route: "CheckIdByPhone", params: { payCheckForget: true } });
  await pass(1000);
  await tap("获取验证码");
  await pass(100);
  await type("请输入验证码", phone.estate.wallet.sms?.code ?? "");
  phone.answer("checkVerifyCode", { delay: 500 });
  await tap("确定");
  // The answer comes while the screen is sliding out.
  await pass(480);
  await pressBackKey();
  await pass(1500);
  expect(shows("重置支付密码")).toBe(false);
});

// With `payCheckForget` the password screen skips the current password and closes two screens
// after saving, itself and the check by phone beneath.
test("a password that was forgotten while paying is replaced, and both screens close", async () => {
  const phone = open({ route: "CheckIdByPhone", params: { payCheckForget: true } });
  await pass(1000);
  await tap("获取验证码");
  await pass(100);
  await type("请输入验证码", phone.estate.wallet.sms?.code ?? "");
  await tap("确定");
  await pass(1000);
  expect(shows("重置支付密码")).toBe(true);
  await enter("258036");
  await enter("258036");
  await pass(1000);
  expect(phone.estate.wallet.password).toBe("258036");
  expect(shows("确定")).toBe(false);
});
