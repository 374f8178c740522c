/*
 * Plays a resident at the cashier against a simulated phone, server and wallet, and checks what
 * they read, which orders go out and how often a wallet opens. Tests either go through
 * openCashier, which opens the route directly for an unpaid fee, or start at the hub and walk down
 * through the bills. Time is simulated too: delayed answers, and money that arrives a minute late,
 * are reached by passing that long. Some tests open the same phone a second time, to see what is
 * still known of an earlier payment.
 */
import { screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { phoneWithBill } from "../../../../test/cashiers";
import {
  callsOf,
  open,
  openOn,
  pass,
  pressBackKey,
  sentTo,
  shows,
  tap,
  tapOnHost,
  tapSlowly,
  toasts,
} from "../../../../test/kit";
import { events } from "../../../host/events";

/**
 * It goes into the page's parameters and into the order's body alike, so a test can compare a
 * whole request with the body it passed in.
 */
const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" };

/** The cashier, with an order for the newest fee that the house owes. */
async function openCashier(more: object = {}, prepare?: (phone: Simulator) => void) {
  // The simulator is prepared before the page opens, so that answers set there also reach the
  // requests made while opening.
  const { simulator, fee, paysFor } = phoneWithBill(prepare);
  const { owed, dueId } = fee;
  const body = { ...house, totalAmount: owed, dueList: [{ dueId }] };
  // The server counts in hundredths of what the page shows: 1250 owed makes an amount of 12.5.
  // Whatever a test passes in `more` comes last and replaces these values.
  const params = { ...house, amount: owed / 100, body, paysFor, popValue: 1, ...more };
  const opening = { route: "PaymentCenterPage", params } as const;
  const phone = openOn(simulator, opening);
  await pass(1000);
  return { phone, opening, fee, body };
}

// Two orders are expected from four taps: one for the payment given up, one for the three taps
// after it.
test("a payment given up can be made again, once however often it is tapped, and ends in its record", async () => {
  const { phone, fee, body } = await openCashier();
  expect(screen.getByText(String(fee.owed / 100))).toBeTruthy();
  await tap("确定");
  await tapOnHost(phone, "取消支付");
  expect(toasts(phone)).toEqual(["支付已取消"]);
  // The slow answer keeps the order on its way while the second tap falls. The third tap comes
  // after the five seconds, when the order is there.
  phone.answer("doPrePay", { delay: 5000 });
  await tap("确定");
  await tap("确定");
  await pass(5000);
  await tap("确定");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  // 4 is what 微信支付 sends in the service test below; here nobody has chosen, so the first way
  // offered is taken.
  expect(sentTo(phone, "doPrePay")).toEqual(Array(2).fill({ ...body, payType: 4 }));
  // The page adds payType to a copy. The parameters must stay as they came, because the same body
  // serves the next try.
  expect(body).not.toHaveProperty("payType");
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(2);
  expect(fee.owed).toBe(0);
  expect(screen.getByText("缴费详情")).toBeTruthy();
});

// Both outcomes are told in a toast, but only the unclear one also opens the record, where the
// resident can follow it up.
test.each([
  ["unclear", { code: "500", msg: "系统繁忙" }, ["支付结果待确认，请以交易记录为准"], true],
  ["not there yet", { code: "200", data: { payInfo: '{"status":6}' }, times: 2 }, ["待支付"], false],
])("when the server's word on a payment is %s, the resident reads so", async (_, reply, told, leads) => {
  const { phone } = await openCashier({}, simulator => simulator.answer("queryPayResult", reply));
  await tap("确定");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect(toasts(phone)).toEqual(told);
  expect(screen.queryByText("缴费详情") !== null).toBe(leads);
});

// The answer takes five seconds and the resident leaves before that, so the outcome meets a closed
// page.
test("a payment that ends after the cashier was left opens nothing, and the hub hears of it", async () => {
  const { phone, fee } = await openCashier({}, simulator =>
    simulator.answer("queryPayResult", { delay: 5000 }),
  );
  const heard = jest.fn();
  const stop = events.listen("payResult", heard);
  await tap("确定");
  await tapOnHost(phone, "立即支付");
  await pressBackKey();
  await tap("确认");
  // Whatever was heard up to the leaving is forgotten, so that the check counts just what the late
  // answer sends.
  heard.mockClear();
  await pass(6000);
  stop();
  // One call with the single argument true: the closed page tells the hub once, although it opens
  // no record.
  expect([fee.owed, heard.mock.calls]).toEqual([0, [[true]]]);
  expect(screen.queryByText("缴费详情")).toBeNull();
});

// The question comes before an order is requested: giving it up leaves the count of orders at one,
// and going on makes it two.
test("who has paid, and whose money the server hasn't got yet, is asked before paying in another way", async () => {
  const { phone } = await openCashier();
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  expect(toasts(phone)).toEqual(["待支付"]);
  await tap("支付宝");
  await tap("确定");
  await tap("取消");
  expect(sentTo(phone, "doPrePay")).toHaveLength(1);
  await tap("确定");
  await tap("继续支付");
  expect(sentTo(phone, "doPrePay")).toHaveLength(2);
});

// Three tries: the first is still open, the second is cancelled, the third goes by another wallet.
// The cancelling must not wipe out the open first one, or the third would start without a
// question.
test("a second try that was given up settles nothing about the first", async () => {
  const { phone } = await openCashier();
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  // Trying again in the same way opens the wallet without a question; the switch to 支付宝 below is
  // what brings it up.
  await tap("确定");
  await tapOnHost(phone, "取消支付");
  await tap("支付宝");
  await tap("确定");
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(2);
  await tap("继续支付");
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(3);
});

// Unmounting while the wallet is open leaves the try without any outcome. The page opened
// afterwards must still know of it, so this memory can't live in the page's state.
test("whoever pays once more after the phone has ended the app in the middle of a payment is asked first", async () => {
  const first = await openCashier();
  await tap("确定");
  first.phone.view.unmount();
  openOn(first.phone, first.opening);
  await pass(1000);
  await tap("确定");
  expect(sentTo(first.phone, "doPrePay")).toHaveLength(1);
  await tap("继续支付");
  expect(sentTo(first.phone, "doPrePay")).toHaveLength(2);
});

// After a minute the money is there. The tap therefore has to ask the server first, and leads to
// the record with the wallet still opened just once.
test("money that has arrived since the last try is found before the wallet is opened again", async () => {
  const { phone } = await openCashier();
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  await pass(60_000);
  await tap("确定");
  await pass(1000);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
  expect(screen.getByText("缴费详情")).toBeTruthy();
});

test("no wallet opens any more for who has left while the server was asked about the last try", async () => {
  const { phone } = await openCashier();
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  // The delay is set after the first try, so it holds up the question that the next tap puts to
  // the server. The page is left within those five seconds, and the answer must then start
  // nothing.
  phone.answer("queryPayResult", { delay: 5000 });
  await tap("确定");
  await pressBackKey();
  await tap("确认");
  await pass(6000);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
});

// The wallet takes the money but reports nothing back, so there is no wallet result to start from.
// The page has to ask on its own, and finds the record within six seconds.
test("money of which the wallet said nothing is found at the server when the resident comes back", async () => {
  const { phone, fee } = await openCashier();
  await tap("确定");
  await tapOnHost(phone, "支付后切到其他应用");
  await pass(6000);
  expect(fee.owed).toBe(0);
  expect(screen.getByText("缴费详情")).toBeTruthy();
});

test("a payment that nobody could confirm is asked about also in the next cashier for the same fee", async () => {
  // Nine empty answers keep the outcome open through all the asking of the first cashier.
  const first = await openCashier({}, phone => phone.answer("queryPayResult", { data: null, times: 9 }));
  await tap("确定");
  await tapOnHost(first.phone, "支付后1分钟到账");
  await pass(40_000);
  first.phone.view.unmount();
  // This moves the clock without running timers. A try 23 hours old must still bring up the
  // question.
  jest.setSystemTime(Date.now() + 23 * 60 * 60 * 1000);
  openOn(first.phone, first.opening);
  await pass(1000);
  await tap("确定");
  expect(sentTo(first.phone, "doPrePay")).toHaveLength(1);
  await tap("继续支付");
  expect(sentTo(first.phone, "doPrePay")).toHaveLength(2);
});

// An entityId sends the order to doServPrePay instead of doPrePay, and the amount may be a string
// here. Two ways are tried in turn, so each has an order of its own before the first way is chosen
// again.
test("a service is paid by its own order, and who leaves before that is asked first", async () => {
  const popCallback = jest.fn();
  const service = { ...house, entityId: 12, rewardAmount: 5.5 };
  const { phone } = await openCashier({ amount: "5.5", body: service, popCallback });
  await tap("支付宝");
  await tap("确定");
  await tapOnHost(phone, "取消支付");
  await tap("微信支付");
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  // Alipay has its order already, and would pay a second time all the same.
  await tap("支付宝");
  await tap("确定");
  await tap("取消", /可能会重复扣款/);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(2);
  // The third try adds no request: the list holds one order for each way, in the order in which
  // they were tried.
  expect(sentTo(phone, "doServPrePay")).toEqual([
    { ...service, payType: 1 },
    { ...service, payType: 4 },
  ]);
  // Taking back the leaving keeps the cashier open, so popCallback must not have run yet. It runs
  // once, after the confirmed leaving.
  await pressBackKey();
  await tap("取消");
  expect(popCallback).not.toHaveBeenCalled();
  await pressBackKey();
  await tap("确认");
  await pass(1000);
  expect(popCallback).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("支付中心")).toBeNull();
});

// The order comes back with isPayed "1", which lets the page skip the wallet and go straight to
// the record.
test("bills wholly covered by coupons are settled without a wallet", async () => {
  const { phone } = await openCashier({ amount: 0 }, simulator =>
    simulator.answer("doPrePay", { data: { orderNo: "P0", payInfo: "wallet:P0", isPayed: "1" } }),
  );
  await tap("确定");
  await pass(1000);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toEqual([]);
  expect(screen.getByText("缴费详情")).toBeTruthy();
});

// With 支付宝 the same late money leads to the record at once, whereas 微信支付 stays at the cashier with
// 待支付. The record then has to say that the result is open.
test("what the server hasn't settled yet is to be confirmed, whatever comes of asking, until its record is there", async () => {
  const { phone } = await openCashier();
  await tap("支付宝");
  await tap("确定");
  await tapOnHost(phone, "支付后1分钟到账");
  await pass(1000);
  // One refresh fails. It must show no toast and leave the same text in place, since that text is
  // tapped again below.
  phone.answer("rechis/detail", { code: "500", msg: "系统繁忙", times: 1 });
  await tap("支付结果待确认，点击屏幕刷新");
  await pass(60_000);
  expect(toasts(phone)).toEqual([]);
  await tap("支付结果待确认，点击屏幕刷新");
  expect(screen.getByText("收款方")).toBeTruthy();
});

// The failing answer is good for one request, so the ways to pay are there by the second tap,
// which gets as far as the missing WeChat.
test("nobody pays without the agreement or WeChat, nor before the ways to pay are known", async () => {
  const { phone } = await openCashier({}, simulator => {
    simulator.answer("unit/bankdetail", { code: "500", msg: "系统繁忙", times: 1 });
    simulator.host.handset.hasWechat = false;
  });
  await tap("确定");
  await pass(200);
  await tap("确定");
  // This takes the agreement back. The next toast is about the agreement although WeChat is still
  // missing, so the agreement is checked first.
  await tap("同意服务协议");
  await tap("确定");
  expect(toasts(phone)).toEqual(["系统繁忙", "您还未安装微信或微信版本过低!", "请勾选免责声明"]);
  expect(sentTo(phone, "doPrePay")).toEqual([]);
});

// An empty answer is a success that offers nothing, so the choice stays undefined and the tap ends
// in a toast without an order.
test("an estate that accepts no way to pay says so", async () => {
  const { phone } = await openCashier({}, simulator => simulator.answer("unit/bankdetail", { data: {} }));
  await tap("确定");
  expect(toasts(phone)).toEqual(["暂无可用的支付方式"]);
});

test("bills that the partner pays meanwhile are paid once, and gone from all that lies beneath", async () => {
  const phone = open({ keyPage: "kfunction_manager_property_payment" });
  await pass(1000);
  // The same button leads on from the hub and from the bills, so it is tapped once on each.
  for (const _ of ["to the bills", "to the cashier"]) {
    await tap("下一步");
    await pass(1000);
  }
  await tap("确定");
  await tapOnHost(phone, "取消支付");
  // The bills are paid between two tries, when the cashier still holds the old amount. The second
  // tap must notice it before a wallet opens.
  phone.partner("pays the house's bills");
  await tap("确定");
  expect(toasts(phone)).toEqual(["支付已取消", "账单已缴清，请刷新后重试"]);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
  // Both screens beneath are checked on the way back: the bills are empty first, then the hub.
  await pressBackKey();
  await tap("确认", /订单将被取消/);
  await pass(1000);
  expect(screen.getByText("暂无数据")).toBeTruthy();
  await tap("返回");
  await pass(1000);
  expect(screen.getByText("暂无待缴账单~")).toBeTruthy();
});

test("who leaves the cashier finds their choice again, but for what the partner has paid and used up meanwhile", async () => {
  const phone = open({ keyPage: "kfunction_manager_property_payment" });
  await pass(1000);
  // The newest month comes first in the list. Tapping it leaves it out of the payment, and the
  // rest of the test relies on that.
  const [newest] = screen.getAllByLabelText(/^选择\d+年\d+月账单$/);
  await tap(newest.props.accessibilityLabel);
  await tapSlowly("下一步");
  await tap("物业管理费抵用券");
  const leave = async () => {
    await pressBackKey();
    await tap("确认", /订单将被取消/);
    await pass(1000);
  };

  // Over a bad connection nobody is held up, and nothing is lost.
  await tapSlowly("下一步");
  // Both lost answers concern the reload after leaving. The old choice, with the coupon's 10 yuan
  // taken off, has to stay in sight without a loading sign or a toast.
  phone.answer("replace-pay/query", { lost: true, times: 2 });
  await leave();
  expect(phone.host.loading).toBe("none");
  await pass(31_000);
  expect([toasts(phone), shows("-10元"), shows("¥826.2")]).toEqual([[], true, true]);

  await tapSlowly("下一步");
  // The coupon is gone before the order is made, so the tap reports it and the discount has
  // vanished after the return.
  phone.partner("uses a coupon up", "物业管理费抵用券");
  await tap("确定");
  await leave();
  expect([toasts(phone), shows("-10元")]).toEqual([["优惠已失效，请重新选择"], false]);

  await tapSlowly("下一步");
  phone.partner("pays the house's oldest bill");
  await leave();
  expect(shows("¥487.45")).toBe(true);
  await tapSlowly("返回");
  // The hub agrees with the bills screen, because months are matched with the earlier list and the
  // newest stays left out.
  expect(shows("¥487.45")).toBe(true);
});

test("who comes back from a payment never reads that they still owe it, also when nobody can tell what is left", async () => {
  const phone = open({ keyPage: "kfunction_manager_property_payment" });
  await pass(1000);
  await tapSlowly("下一步", "下一步", "确定");
  await tapOnHost(phone, "立即支付");
  await pass(1500);
  // The answer is lost just as the resident returns. Old bills must not stay in sight then, since
  // they have been paid; a retry takes their place and shows that nothing is due.
  phone.answer("replace-pay/query", { lost: true });
  await tap("返回");
  expect([shows("缴费详情"), shows("¥1323.65")]).toEqual([false, false]);
  await pass(31_000);
  expect(toasts(phone)).toEqual([]);
  await tapSlowly("网络异常，请点击屏幕重试~");
  expect(shows("暂无待缴账单~")).toBe(true);
});

test("who has paid ahead without hearing of it learns so before they pay for the next months", async () => {
  // For months paid in advance paysFor gives the same name each time, while the dueId changes. The
  // earlier try is therefore found again under a different body.
  const prepayment = await openCashier({ paysFor: () => ["advance room 物业管理费"] });
  await tap("微信支付");
  await tap("确定");
  await tapOnHost(prepayment.phone, "支付后1分钟到账");
  prepayment.phone.view.unmount();
  // The money arrives while no page is open, so nobody has told the resident.
  await pass(60_000);
  const [next] = prepayment.phone.estate.ledger.fees.filter(({ owed }) => owed > 0);
  const body = { ...house, totalAmount: next.owed, dueList: [{ dueId: next.dueId }] };
  // The old parameters are kept, paysFor among them, and just the body is for the next fee.
  openOn(prepayment.phone, { route: "PaymentCenterPage", params: { ...prepayment.opening.params, body } });
  await pass(1000);
  await tap("确定");
  await tap("取消", /上一笔付款已支付成功/);
  expect(sentTo(prepayment.phone, "doPrePay")).toHaveLength(1);
  // The news is given once: this tap makes the second order without asking again.
  await tap("确定");
  await pass(500);
  expect(sentTo(prepayment.phone, "doPrePay")).toHaveLength(2);
});
