/*
 * Plays scanned payments through on a simulated phone, from the merchant's order to the record or
 * back to the host. Most tests let `checkout` bring a fixed sum to the payment screen, while those
 * about the amount and the empty wallet open the order themselves. Answers and delays are set on
 * the simulator and time moves with `pass`, so that late and lost replies come at a known moment.
 * Two tables check the amount text and the coupon arithmetic without a screen.
 */
import { screen } from "@testing-library/react-native";
import { merchantOrder } from "../../../simulator/areas/wallet/openings";
import type { Simulator } from "../../../simulator/Simulator";
import { enter } from "../../../test/cashiers";
import { callsOf, open, pass, pressBackKey, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import { typedAmount } from "./amountText";
import { chargedWith } from "./ScanPayCoupon";

const PAY = "tessel-app-api/app/payment/payScanQrCode";
const COUPONS = "tessel-app-api/app/payment/checkUnionpayCouponInfo";
const CARDS = "tessel-app-api/app/bindCard/getCardList";
/**
 * Also the toast for a refusal with code 500 that brings no text of its own.
 */
const UNKNOWN = "付款结果未知，请在【我的->我的账单】里面查看最后结果";

/** The checkout of an order that fixes its sum. */
async function checkout(fen: number, prepare?: (simulator: Simulator) => void) {
  // With the sum fixed in fen, the amount screen needs only a tap on its button.
  const phone = open({ ...merchantOrder(fen), phone: { os: "android" }, prepare });
  await pass(1500);
  await tap("确定");
  await pass(1500);
  return phone;
}

// "1.2.3" loses its second point and becomes "1.23"; "-1a2." keeps its last point, since decimals
// may follow.
test.each([
  ["05", "5"],
  ["00", "0"],
  ["1.234", "1.23"],
  ["1.2.3", "1.23"],
  [".", "0."],
  [".5", "0.5"],
  ["-1a2.", "12."],
])("%s is typed as %s", (typed, amount) => expect(typedAmount(typed)).toBe(amount));

// Rule 1 takes 500 off 1999. Rule 2 with 9500 charges 95%, 1899.05, which becomes 1899. Rule 4, a
// share above 100% and an empty value leave the full price.
test.each([
  [1999, 1, "500", 1499],
  [1999, "2", 9500, 1899],
  [1999, 3, 2500, 0],
  [1999, 4, 500, 1999],
  [1999, 2, 12_000, 1999],
  [1999, 2, "", 1999],
])("of %i fen, rule %s with %s leaves %i", (amount, ticketRuleTp, ticketValue, charged) =>
  expect(chargedWith({ ticketId: "1", ticketRuleTp, ticketValue }, amount)).toBe(charged),
);

test("what is shown is charged once, however slow the answer, and opens its record", async () => {
  const phone = await checkout(1999);
  expect(shows("14.99元")).toBe(true);
  await tap("满10元立减5元");
  await tap("云闪付95折");
  expect(shows("18.99元")).toBe(true);
  // Long enough to try the button and the back key while the payment is under way; neither may
  // send again or leave.
  phone.answer(PAY, { delay: 5000 });
  await tap("付款", "转账金额");
  await enter("147258");
  await tap("付款", "转账金额");
  await pressBackKey();
  expect(shows("请输入支付密码")).toBe(false);
  await pass(6000);
  await pass(500);
  expect(sentTo(phone, PAY)).toHaveLength(1);
  const { payments } = phone.estate.cardPayments;
  // The price stays 1999 and is split into 1899 charged and 100 from the coupon.
  expect(payments).toMatchObject([{ amount: 1999, ticketAt: 100, transAt: 1899 }]);
  for (const text of ["￥18.99", "-1.00元", payments[0].transSeq]) expect(shows(text)).toBe(true);
  // The password must not show up in plain digits in what the phone was asked to do.
  expect(JSON.stringify(phone.calls)).not.toContain("147258");
  await pressBackKey();
  // One step back from the record ends in the host, not at the checkout.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["scanpay"]]);
});

test("another card pays with its own coupons only", async () => {
  const phone = await checkout(1999);
  // With 3000 ms the coupons of the first card chosen arrive after the second has been chosen.
  phone.answer(COUPONS, { delay: 3000 });
  await tap("更换");
  await tap(/招商银行/);
  expect(shows("满10元立减5元")).toBe(false);
  // Outlasts the 100 ms after a choice, so the password sheet is open for the back key to close.
  await pass(200);
  // The earlier card's answer comes while the next card is to pay.
  await pressBackKey();
  await tap("更换");
  await tap(/工商银行/);
  await pass(4000);
  expect(shows("优惠说明")).toBe(false);
  expect(shows("付款金额 19.99元")).toBe(true);
  await enter("147258");
  await pass(1000);
  expect(phone.estate.cardPayments.payments).toMatchObject([{ transAt: 1999, ticketAt: 0 }]);
});

test.each([
  ["lost", { lost: true }],
  ["without a payment", { code: "200", msg: "" }],
  ["without a code", { code: "", msg: "" }],
])("an answer that is %s tells neither of success nor of failure", async (_, answer) => {
  const phone = await checkout(800);
  phone.answer(PAY, answer);
  await tap("付款", "转账金额");
  await enter("147258");
  await pass(40_000);
  expect(toasts(phone)).toEqual([UNKNOWN]);
  // Who pays the same merchant the same sum again is asked first.
  await tap("付款", "转账金额");
  await tap("继续支付");
  // One digit short, so nothing is sent; the event then closes the sheet.
  await enter("14725");
  phone.host.emit("unionPayCodeLogOut");
  await pass(100);
  await tap("更换");
  await tap(/招商银行/);
  await pass(200);
  await tap("继续支付");
  // The five digits from before are gone when the sheet opens again.
  expect(screen.getByLabelText("已输入 0 位")).toBeTruthy();
  expect(sentTo(phone, PAY)).toHaveLength(1);
});

test.each([
  ["支付密码错误", undefined],
  [UNKNOWN, { code: "500", msg: "" }],
])("a refusal ends in the host: %s", async (told, answer) => {
  const phone = await checkout(800);
  if (answer) phone.answer(PAY, answer);
  await tap("付款", "转账金额");
  await enter("111111");
  await pass(1000);
  expect(toasts(phone)).toEqual([told]);
  // No back key was pressed: the refusal itself leads out.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["scanpay"]]);
});

test("coupons and cards that couldn't be loaded are asked for again", async () => {
  // The set answer serves one request, so the retry gets the usual coupons.
  const phone = await checkout(1999, simulator =>
    simulator.answer(COUPONS, { code: "500", msg: "系统繁忙" }),
  );
  await tap("优惠信息加载失败，点击重试");
  expect(shows("14.99元")).toBe(true);
  await tap("更换");
  await tap("+ 添加银行卡");
  await pass(1000);
  phone.answer(CARDS, { code: "500", msg: "系统繁忙" });
  await pressBackKey();
  await pass(1500);
  // After the failed reload no card is left to pay with.
  expect(shows("更换")).toBe(false);
  await tap("付款", "转账金额");
  await pass(500);
  // The tap brought the cards back, but paying needs another one.
  expect(shows("请输入支付密码")).toBe(false);
  expect(shows("更换") && shows("14.99元")).toBe(true);
});

test("who goes back while the cards are loaded is led nowhere", async () => {
  const phone = await checkout(1999);
  await tap("更换");
  await tap("+ 添加银行卡");
  await pass(1000);
  phone.answer(CARDS, { code: "500", msg: "系统繁忙" });
  await pressBackKey();
  await pass(1500);
  // An empty list would normally lead to binding a card.
  phone.answer(CARDS, { code: "200", data: [], delay: 500 });
  await tap("付款", "转账金额");
  // The answer comes while the screen is sliding out.
  await pass(480);
  await pressBackKey();
  await pass(1500);
  expect(shows("业务开通")).toBe(false);
});

test("the amount is asked for, and a wallet that doesn't answer is asked again", async () => {
  const phone = open({
    ...merchantOrder(),
    prepare: simulator => simulator.answer(CARDS, { code: "500", msg: "系统繁忙" }),
  });
  await pass(1500);
  await tap(/点击屏幕重试/);
  await pass(500);
  await tap("确定");
  await type("转账金额", "0.00");
  await tap("确定");
  // The first toast stems from the failed load at opening, the others from the two refused
  // amounts.
  expect(toasts(phone)).toEqual(["系统繁忙", "请输入付款金额", "付款金额需要大于0元"]);
  await type("转账金额", ".29");
  await tap("确定");
  await pass(1500);
  expect(shows(/0\.29元/)).toBe(true);
});

test("an empty wallet first needs a password, then a card", async () => {
  open({ ...merchantOrder(), scenario: "first-time" });
  await pass(1500);
  await tap("添加银行卡");
  expect(shows("请先设置支付密码后，再绑定银行卡。")).toBe(true);
  await tap("去设置");
  await pass(1000);
  expect(shows("请设置6位数字支付密码")).toBe(true);
});

test("a wallet that doesn't say whether it has a password is never given a first one", async () => {
  // Null is not a no: the dialog that leads to a first password must stay away.
  const data = { isPayPasswordExist: null, isCardExist: 0 };
  open({
    ...merchantOrder(),
    prepare: simulator => simulator.answer("isPayPasswordExist", { code: "200", data }),
  });
  await pass(1500);
  await tap("添加银行卡");
  await pass(1000);
  expect(shows("去设置")).toBe(false);
});
