/*
 * Drives the cashier on a simulated phone, from the choice of a way to pay to what becomes of the
 * order. A helper opens the screen on one unpaid fee and returns that fee, the request body and
 * readers for the orders sent and the record screen. Answers queued on the simulator take the
 * place of its own, so refusals, unclear results and lost replies can be played in turn. The tests
 * then compare orders, toasts, callbacks and the screen that is left.
 */
import { screen } from "@testing-library/react-native";
import { resident } from "../../../../simulator/phone/resident";
import type { Simulator } from "../../../../simulator/Simulator";
import { bankPage, payBy, phoneWithBill } from "../../../../test/cashiers";
import {
  callsOf,
  openOn,
  pass,
  pressBackKey,
  sentTo,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../../test/kit";

/** The cashier with the newest fee that the house owes. */
async function openCashier(prepare?: (phone: Simulator) => void, more: object = {}) {
  const { simulator, fee, paysFor } = phoneWithBill(prepare);
  const { roomCode, xid, unitId } = resident;
  // The body keeps the sum as the ledger counts it, while `amount` is a hundredth of that: a fee
  // of 1250 goes out as 1250 and is shown to the cashier as 12.5.
  const body = { xid, xqId: unitId, roomCode, totalAmount: fee.owed, dueList: [{ dueId: fee.dueId }] };
  const paySuccessCallback = jest.fn();
  // `more` is spread last, so a test can replace a single parameter, such as `amount`, without
  // touching the body.
  const params = { xid, unitId, amount: fee.owed / 100, body, paysFor, paySuccessCallback, ...more };
  const phone = openOn(simulator, { route: "PayCheck", params });
  await pass(1000);
  const orders = () => sentTo(phone, "doPrePay");
  const isRecordOpen = () => screen.queryByText("交易详情") !== null;
  return { phone, fee, body, paySuccessCallback, orders, isRecordOpen };
}

test("WeChat, Alipay, WeChat again: the last order is paid, asked about and shown, and nothing is reported", async () => {
  const { phone, fee, body, paySuccessCallback, orders, isRecordOpen } = await openCashier();
  for (const [way, choice] of [
    ["微信支付", "取消支付"],
    ["支付宝", "取消支付"],
    ["微信支付", "立即支付"],
  ]) {
    // A cancelled payment leaves the cashier open, so the next round starts from the same screen
    // and has to make an order of its own.
    await payBy(way);
    await tapOnHost(phone, choice);
  }
  await pass(1000);
  expect(orders()).toEqual([
    { ...body, payType: 4 },
    { ...body, payType: 1 },
    { ...body, payType: 4 },
  ]);
  // Three orders were made, so index 2 is the one that was paid after two cancellations.
  const { paid, orderNo } = phone.estate.ledger.orders[2];
  expect([paid, fee.owed, isRecordOpen()]).toEqual([true, 0, true]);
  // The record must be asked for by the number of the paid order, not by that of a cancelled one.
  expect(phone.requests.at(-1)?.url).toContain(`orderId=${orderNo}`);
  expect(paySuccessCallback).toHaveBeenCalledTimes(1);
  expect(toasts(phone)).toEqual(["支付已取消", "支付已取消"]);
  expect(callsOf(phone, "NetworkManager.request")).toHaveLength(1);
});

test.each([
  ["unclear", { code: "500", msg: "系统繁忙" }, ["支付结果待确认，请以交易记录为准"], true],
  ["not there yet", { code: "200", data: { payInfo: '{"status":6}' } }, ["待支付"], false],
])("when the server's word on a payment is %s, the resident reads so", async (_, reply, told, leads) => {
  // Queued twice, so that a second question about the same payment gets the same word as the
  // first.
  const { phone, paySuccessCallback, isRecordOpen } = await openCashier(simulator =>
    simulator.answer("queryPayResult", { ...reply, times: 2 }),
  );
  await payBy("微信支付");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect([toasts(phone), isRecordOpen()]).toEqual([told, leads]);
  // Neither answer says that the money has arrived, so the caller must not be told of a payment,
  // even where the record opens.
  expect(paySuccessCallback).not.toHaveBeenCalled();
});

test("建行悦生活 opens the same order again, and after a question a new one from another network", async () => {
  const { phone, orders } = await openCashier();
  await tap("建行悦生活");
  // Both rounds look for the first order's `payInfo`: confirming again reopens that order.
  for (const _ of ["first", "again"]) {
    await tap("确认");
    await pass(1000);
    expect(bankPage()).toContain(phone.estate.ledger.orders[0].payInfo);
    await tap("返回");
    await pass(1000);
  }
  // Another public address makes the next confirmation ask first. Cancelling settles nothing, so
  // confirming once more has to bring the question back.
  phone.estate.lifePay.setPublicIp("203.0.113.99");
  await tap("确认");
  await tap("取消");
  await tap("确认");
  // Counted before the question is answered: with one order made so far this is 1, which is also
  // the index that the new order gets.
  const asked = orders().length;
  await tap("继续支付");
  await pass(1000);
  expect(bankPage()).toContain(phone.estate.ledger.orders[asked].payInfo);
});

test("a transfer is registered with its remark", async () => {
  const { body, orders, isRecordOpen } = await openCashier();
  await tap(/建设银行/);
  await type("请输入付款人、付款账号", "张三 6222");
  await tap("确认");
  await pass(1000);
  expect([orders(), isRecordOpen()]).toEqual([[{ ...body, payType: 3, payRemark: "张三 6222" }], true]);
});

test("with nothing left to pay no way can be chosen, and the order is settled at once", async () => {
  // The amount comes as the text "0.00" and must still count as nothing to pay. The order then
  // carries -1 although Alipay was pressed.
  const { orders, isRecordOpen } = await openCashier(
    simulator =>
      simulator.answer("doPrePay", { code: "200", data: { orderNo: "P0", payInfo: "", isPayed: "1" } }),
    { amount: "0.00" },
  );
  await payBy("支付宝");
  await pass(1000);
  expect([orders(), isRecordOpen()]).toEqual([[expect.objectContaining({ payType: -1 })], true]);
});

test("a refused order says why, and leaving cancels nothing at the server", async () => {
  const { phone, body } = await openCashier(simulator => {
    // Each attempt uses up one answer: a refusal with its reason, a success without an order in
    // it, and silence. The last two have no reason to show and share the general text.
    simulator.answer("doPrePay", { code: "500", msg: "账单已缴清，请刷新后重试", times: 1 });
    simulator.answer("doPrePay", { code: 200, msg: "操作成功", times: 1 });
    simulator.answer("doPrePay", { lost: true, times: 1 });
  });
  await payBy("支付宝");
  await tap("确认");
  await tap("确认");
  await pass(31_000);
  expect(toasts(phone)).toEqual(["账单已缴清，请刷新后重试", "请求失败，请稍后重试", "请求失败，请稍后重试"]);
  // An order adds its way of paying to a copy; the caller's body has to stay as it was for the
  // next attempt.
  expect(body).not.toHaveProperty("payType");
  await pressBackKey();
  await tap("确认", /订单将被取消/);
  await pass(1000);
  expect(screen.queryByText("支付中心")).toBeNull();
  expect(callsOf(phone, "NetworkManager.request")).toHaveLength(1);
});
