/*
 * Drives the consume card's payment and recharge on a simulated phone: taps and typed text go in,
 * and toasts, shown texts, recorded calls and the card's balance are checked. Two tables first
 * check the rules for amounts and remarks without a screen. `pass` lets time go by, so an answer
 * can be delayed until after a further tap or a closed screen. An answer set with `phone.answer`
 * has to be in place before the step that sends its request.
 */
import { tiles } from "../../../simulator/areas/wallet/openings";
import { enter } from "../../../test/cashiers";
import {
  alertText,
  callsOf,
  openOn,
  pass,
  pressBackKey,
  sentTo,
  shows,
  simulate,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../test/kit";
import { cleanAmount, isNumeric } from "./amount";
import { isStorable } from "./payment/remark";

const SERVICE = "tessel-ecommunity-api/outapi/switchapi/wygl/cardpayment";
const PASSWORD = "147258";

/**
 * Given a phone from earlier in a test, it opens the page anew on that one, so what was paid or
 * left open there still counts. Otherwise the phone is a new one.
 */
async function openCard(keyPage: "ruvuvUdoPay" | "ruvuvUdoRecharge", phone = simulate()) {
  const opened = openOn(phone, { ...tiles[keyPage].launch?.(phone.estate), keyPage });
  await pass(1000);
  return opened;
}

test.each([
  ["0", "0"],
  ["012", "12"],
  ["00", "0"],
  ["1.239", "1.23"],
  [".", "0."],
  [".129", "0.12"],
  ["-1.239", "-1.23"],
  ["12 ", "12"],
])("the amount %p is shown as %p", (typed, shown) => {
  // The payment field cleans only text that passes isNumeric, so each sample has to pass it too.
  expect(isNumeric(typed)).toBe(true);
  expect(cleanAmount(typed)).toBe(shown);
});

// Spaces at the ends and full-width punctuation are accepted; a space between words, a percent
// sign and a hyphen are not.
test.each([
  ["", true],
  [" 午餐（两份）！ ", true],
  ["午餐 两份", false],
  ["50%", false],
  ["a-b", false],
])("the remark %p can be stored: %p", (remark, storable) => {
  expect(isStorable(remark)).toBe(storable);
});

test("a payment shows, charges and reports one sum, and goes out once", async () => {
  const phone = await openCard("ruvuvUdoPay");
  expect(shows("向锦绣花园食堂付款")).toBe(true);
  await tap("付款", "¥");
  for (const [amount, refusal] of [
    ["1000.01", "金额不能超过1000，请重新输入"],
    ["0.00", "金额不能为0，请重新输入"],
  ]) {
    await type("0.00", amount);
    await tap("付款", "¥");
    expect(toasts(phone).at(-1)).toBe(refusal);
  }
  await type("0.00", "12.5");
  // A second point makes the text no number, so the field keeps 12.5, the sum that is charged
  // below.
  await type("0.00", "12.5.");
  expect(toasts(phone).at(-1)).toBe("输入内容不是数值类型");
  await type("备注", " 午餐 ");
  await tap("付款", "¥");
  // Typed on while the password sheet is on its way.
  await type("0.00", "99");
  await pass(500);
  // The sheet shows the sum from the moment of the tap, not the 99 typed since.
  expect(shows("¥12.5")).toBe(true);

  await enter("999999");
  expect(toasts(phone).at(-1)).toBe("密码错误，请重新输入");
  // The slow answer leaves time to delete a digit, type another and cancel, none of which may send
  // a second payment or close the sheet.
  phone.answer(`${SERVICE}/pay`, { delay: 5000 });
  await enter(PASSWORD);
  await tap("删除");
  await enter("8");
  await tap("取消");
  expect(shows("请输入支付密码")).toBe(true);
  await pass(6000);
  // The amount goes out as a number, and the remark with its spaces.
  expect(sentTo(phone, "/pay")).toEqual([expect.objectContaining({ amount: 12.5, remark: " 午餐 " })]);
  // The balance is kept in hundredths of a yuan: 15,100 is the ¥151.00 shown on the result screen.
  expect(phone.estate.consumeCard.balance).toBe(15_100);
  expect(shows("支付成功")).toBe(true);
  expect(shows("zuva一卡通余额¥151.00")).toBe(true);
  // Neither the right nor the wrong password may appear as typed in any recorded call.
  expect(JSON.stringify(phone.calls)).not.toMatch(/147258|999999/);

  // A good code without data has to count as a failure, or the detail screen would stay empty
  // without a way to load again.
  phone.answer(`${SERVICE}/transfer/detail`, { code: "200" });
  await tap("查看详情");
  await pass(1000);
  expect(toasts(phone).at(-1)).toBe("数据异常，请稍后重试");
  // The indicator's end would take the toast along.
  expect(phone.calls.slice(-2).map(({ operation }) => operation)).toEqual(["closeLoading", "logErrorMsg"]);
  await tap("重新加载");
  await pass(100);
  expect(shows("12.50元")).toBe(true);
  expect(shows("收款方")).toBe(true);
});

test.each([
  ["is lost", { lost: true }],
  ["is a success in another service's words", { code: 22000, msg: "操作成功" }],
])("a payment whose answer %s reads neither as paid nor as failed", async (_, answer) => {
  const phone = await openCard("ruvuvUdoPay");
  await type("0.00", "10");
  await tap("付款", "¥");
  await pass(500);
  phone.answer(`${SERVICE}/pay`, answer);
  await enter(PASSWORD);
  // Long enough for the lost answer to be given up; the other answer of the table is there sooner.
  await pass(31_000);
  expect(toasts(phone)).toEqual(["付款结果未知，请在【我的->我的账单】里面查看最后结果"]);
  expect(shows("请输入支付密码")).toBe(false);
  // Nor does a quick tap pay again.
  await tap("付款", "¥");
  await pass(500);
  expect(shows("请输入支付密码")).toBe(false);
  // To pay there again is a question first, also another sum.
  await type("0.00", "12");
  await tap("付款", "¥");
  await tap("继续支付");
  await pass(500);
  await enter(PASSWORD);
  await pass(1000);
  expect(shows("支付成功")).toBe(true);
  // Who has gone on and paid has decided: the next purchase there asks nothing.
  await tap("完成");
  await openCard("ruvuvUdoPay", phone);
  await type("0.00", "10");
  await tap("付款", "¥");
  await pass(500);
  expect([shows(/可能会重复扣款/), shows("请输入支付密码")]).toEqual([false, true]);
});

test("a payment whose answer nobody has seen is asked about", async () => {
  const phone = await openCard("ruvuvUdoPay");
  await type("0.00", "10");
  await tap("付款", "¥");
  await pass(500);
  phone.answer(`${SERVICE}/pay`, { delay: 3000 });
  await enter(PASSWORD);
  // The screen goes away a moment after the password, while the answer still needs three seconds.
  // The payment is made all the same, as the 1000 hundredths below show, so the next visit has to
  // ask.
  phone.view.unmount();
  await pass(4000);
  expect(phone.estate.consumeCard.transfers.at(-1)).toMatchObject({ kind: "payment", amount: 1000 });
  await openCard("ruvuvUdoPay", phone);
  await type("0.00", "10");
  await tap("付款", "¥");
  expect(shows(/可能会重复扣款/)).toBe(true);
});

test("a low balance leads to the recharge, too many wrong passwords to a new one", async () => {
  const phone = await openCard("ruvuvUdoPay");
  await type("0.00", "200");
  await tap("付款", "¥");
  await pass(500);
  // 445 is the code the screen takes for a balance that is too low.
  phone.answer(`${SERVICE}/pay`, { code: "445" });
  await enter(PASSWORD);
  expect(alertText()).toContain("余额不足，付款失败");
  await tap("立即充值");
  await pass(1000);
  expect(shows("锦绣一卡通")).toBe(true);
  // The order is made while the screen slides out.
  phone.answer(`${SERVICE}/recharge`, { delay: 1000 });
  await tap("确认充值");
  // Stops 30 short of the order's answer, so that the back key is pressed just before it comes.
  // The order then exists, but the payment app must not open over a screen that is being left.
  await pass(970);
  await pressBackKey();
  await pass(1000);
  expect(phone.estate.consumeCard.transfers.at(-1)).toMatchObject({ kind: "recharge" });
  expect(callsOf(phone, "NetworkManager.StartNativePay")).toEqual([]);

  await tap("付款", "¥");
  await pass(500);
  // The fifth wrong password uses up the last try, and the offer to reset takes the place of the
  // toast.
  for (let wrong = 0; wrong < 5; wrong++) await enter("999999");
  expect(alertText()).toContain("连错5次，请重置支付密码后进行交易");
  await tap("重置");
  await pass(1000);
  expect(shows("请输入目前的支付密码，完成身份验证")).toBe(true);
  // The one payment sent is the one refused for its balance: wrong passwords are stopped before
  // any charge.
  expect(sentTo(phone, "/pay")).toHaveLength(1);
});

test("a recharge is ordered once; a late success replaces the failure that was shown", async () => {
  const phone = await openCard("ruvuvUdoRecharge");
  await tap("输入");
  await tap("确认充值");
  expect(toasts(phone)).toEqual(["请输入金额"]);
  await tap("50");
  phone.answer(`${SERVICE}/recharge`, { delay: 3000 });
  await tap("确认充值");
  await pass(2500);
  // The first order is still waiting for its answer here, so this second tap must not make
  // another.
  await tap("确认充值");
  await pass(1000);
  expect(sentTo(phone, "/recharge")).toEqual([expect.objectContaining({ amount: 50, payType: 1 })]);

  await tapOnHost(phone, "支付后10秒返回");
  phone.answer(`${SERVICE}/transfer/detail`, { code: "200", data: { status: 1 } });
  await tap("已充值");
  await pass(1000);
  // With status 1 the order isn't settled yet, and as the resident says they paid, the screen
  // calls the result unknown and not failed.
  expect(shows("充值结果未知，")).toBe(true);
  await pass(10_000);
  expect(shows("充值结果未知，")).toBe(false);
  expect(shows("充值成功")).toBe(true);
  expect(shows("zuva一卡通余额¥213.50")).toBe(true);
  await tap("继续充值");
  await pass(1000);
  expect(shows("继续充值")).toBe(false);

  // The server's answer came first: the wallet's, which gave up waiting, changes nothing.
  await tap("100");
  await tap("确认充值");
  await pass(500);
  phone.answer(`${SERVICE}/transfer/detail`, { code: "200", data: { status: 3 } });
  // The resident says no, but status 3 means that the money came, and the server's word wins.
  await tap("未充值");
  await pass(1000);
  await tapOnHost(phone, "取消支付");
  expect(shows("你已在支付宝完成充值操作，充值成功")).toBe(true);
  await tap("完成");
  expect(callsOf(phone, "NetworkManager.closeCurrentPage")).toEqual([["false"]]);
});

test("a wallet that comes back without a word leaves the resident to tell", async () => {
  const phone = await openCard("ruvuvUdoRecharge");
  // The payment app answers with an empty object, which tells neither success nor failure.
  phone.host.modules.NetworkManager.StartNativePay = (_, answer) => answer(null, "{}");
  await tap("确认充值");
  await pass(1000);
  expect(shows("等待充值结果")).toBe(true);
  phone.answer(`${SERVICE}/transfer/detail`, { code: "500", msg: "系统繁忙", times: 1 });
  await tap("已充值");
  await pass(1000);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  // The order is still there to be asked about.
  const [{ orderNo }] = phone.estate.consumeCard.transfers.slice(-1);
  phone.answer(`${SERVICE}/transfer/detail`, { code: "200", data: { status: 3 } });
  await tap("已充值");
  await pass(1000);
  // Both questions have to name the same order: a failed one must not lose its number.
  expect(sentTo(phone, "/transfer/detail")).toEqual(Array(2).fill(expect.objectContaining({ orderNo })));
  expect(shows("充值成功")).toBe(true);
});

test("a recharge that was given up reads as such, and is asked about until its money or the next one has come", async () => {
  const phone = await openCard("ruvuvUdoRecharge");
  // Leaves the payment app unpaid, says so, finishes, and opens the recharge again on the same
  // phone.
  const giveUp = async () => {
    await tapOnHost(phone, "切到其他应用");
    await pass(3000);
    await tap("未充值");
    await pass(1000);
    expect(shows("你未在支付宝完成充值操作，")).toBe(true);
    await tap("完成");
    await openCard("ruvuvUdoRecharge", phone);
  };
  await tap("确认充值");
  await pass(1000);
  await giveUp();
  await tap("100");
  await tap("确认充值");
  // The recharge given up before is still open, so going on has to be confirmed.
  await tap("继续支付");
  await pass(1000);
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  await tap("继续充值");
  await pass(2000);
  // The paid recharge has settled the earlier one, so no question comes up this time.
  await tap("确认充值");
  await pass(1000);
  await giveUp();
  await tap("确认充值");
  await tap("取消", /可能会重复扣款/);
  // What they learn then is that it has come after all.
  phone.answer(`${SERVICE}/transfer/detail`, { data: { status: 3 } });
  await pass(2000);
  await tap("确认充值");
  await tap("继续支付", /上一笔付款已支付成功/);
  await pass(1000);
  expect(shows("等待充值结果")).toBe(true);
});

test("the next recharge, though given up, doesn't settle the one whose page it took the place of", async () => {
  const phone = await openCard("ruvuvUdoRecharge");
  // The first order's state can't be learned, so it stays open while a second is made and
  // cancelled. The question at the end is about the first.
  phone.answer(`${SERVICE}/transfer/detail`, { code: "500", msg: "系统繁忙", times: 1 });
  await tap("确认充值");
  await tap("未充值");
  await pass(2000);
  await tap("确认充值");
  await tap("继续支付");
  await tapOnHost(phone, "取消支付");
  await openCard("ruvuvUdoRecharge", phone);
  await tap("确认充值");
  expect(shows(/可能会重复扣款/)).toBe(true);
});
