/*
 * Drives the bill cashier and the cashier for a host's order on a simulated phone, and judges them
 * by the ledger's orders, the requests sent, the toasts and the screen on top. `openCashier` puts
 * a list of bills beneath the cashier, while `openRenewal` opens it alone, as the host does. From
 * there the tests choose a way with `payBy`, let the host's wallet or the bank's page end in some
 * manner, and move time on with `pass`. Many turn on whether an earlier try is still in doubt, for
 * then the cashier asks before it takes money again.
 */
import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { tiles } from "../../../../simulator/areas/lifepay/openings";
import { settle } from "../../../../simulator/areas/property/propertyPayment/orders";
import { resident } from "../../../../simulator/phone/resident";
import type { Simulator } from "../../../../simulator/Simulator";
import { bankPage, payBy, phoneWithBill } from "../../../../test/cashiers";
import {
  callsOf,
  openOn,
  pass,
  pressBackKey,
  sentTo,
  simulate,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../../test/kit";
import type { ScreenProps } from "../../../common/Navigation";
import { triesFor } from "../../../common/payment/paymentTries";
import { events } from "../../../host/events";
import { CommunityRouteTable } from "../../../shell/CommunityRouteTable";
import { CommunityStackNavigator } from "../../../shell/CommunityStackNavigator";

const PAY = "house/pay";
/**
 * Tells the server how an order ended: below, status 1 goes with a paid order and 2 with one given
 * up.
 */
const REPORT = "payed/callback";

/** Stands for the screens from which the cashier is opened. */
const Bills = ({ navigation, route }: ScreenProps<{ bill: object }>) => (
  <Text onPress={() => navigation.push("PayCheckScene", route.params?.bill)}>去缴费</Text>
);
/**
 * The list joins the app's own routes, so the cashier finds its record, the bank's page and the
 * agreement under their usual names.
 */
const screens = { ...CommunityRouteTable, bills: { screen: () => Bills } };

/** The cashier with the newest fee that the house owes. */
async function openCashier(prepare?: (phone: Simulator) => void) {
  // `prepare` is handed over before anything is rendered, so a test can script even the server's
  // first answers.
  const { simulator: phone, fee, paysFor } = phoneWithBill(prepare);
  const paySuccess = jest.fn();
  // The ledger counts in hundredths: 26000 owed becomes "260.00".
  const amount = (fee.owed / 100).toFixed(2);
  // A record counts three screens: itself, the cashier and the one that led there. `minus: 1`
  // makes that two, so leaving the record ends at the list.
  const bill = { ...resident, asIds: [fee.dueId], paysFor, amount, paySuccess, minus: 1 };
  render(<CommunityStackNavigator initialRouteName="bills" initialParams={{ bill }} screens={screens} />);
  await tap("去缴费");
  await pass(1000);
  return { phone, fee, bill, amount, paySuccess };
}

/**
 * Pairs in the order of sending, so a comparison also catches a report too many or one out of
 * turn.
 */
const reports = (phone: Simulator) => sentTo(phone, REPORT).map(({ orderNo, status }) => [orderNo, status]);

test("Alipay given up frees the bill; the next order is paid, reported, and ends in its record", async () => {
  const { phone, fee, amount, paySuccess } = await openCashier();
  const heard = jest.fn();
  const stop = events.listen("payResult", heard);
  expect(screen.getByText(amount)).toBeTruthy();
  await payBy("支付宝");
  await tapOnHost(phone, "取消支付");
  // Alipay is still chosen after the refusal, so confirming is enough; another tap on the way
  // would give it up.
  await tap("确认");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  stop();
  const [first, second] = phone.estate.ledger.orders;
  expect([first.cancelled, second.paid, fee.owed]).toEqual([true, true, 0]);
  expect(reports(phone)).toEqual([
    [first.orderNo, 2],
    [second.orderNo, 1],
  ]);
  // One call for the payment given up and one for the paid one, both without a value.
  expect(heard.mock.calls).toEqual([[undefined], [undefined]]);
  expect(toasts(phone)).toEqual(["支付已取消"]);
  expect(screen.getByText("交易详情")).toBeTruthy();
  await pressBackKey();
  expect(paySuccess).toHaveBeenCalledTimes(1);
});

test("an order that the server couldn't free is paid with the next try", async () => {
  const { phone } = await openCashier(simulator => simulator.answer(REPORT, { code: "500", times: 1 }));
  await payBy("支付宝");
  await tapOnHost(phone, "取消支付");
  await tap("确认");
  await tapOnHost(phone, "立即支付");
  // The report was answered with 500, so the first order stayed payable and got the money. The
  // second entry stays unpaid.
  expect(phone.estate.ledger.orders).toMatchObject([{ paid: true }, { paid: false }]);
});

test("建行悦生活 goes on with one order, made anew for another network, and leaving gives up all", async () => {
  const { phone } = await openCashier();
  const payAtBank = async () => {
    await payBy("建行悦生活");
    await pass(1000);
  };
  const backToCashier = async () => {
    await tap("返回");
    await pass(1000);
    // The way is still chosen, and `payBy` would give it up by tapping it again. This tap clears
    // it beforehand.
    await tap("建行悦生活");
  };
  await payAtBank();
  await backToCashier();
  await payAtBank();
  const [{ orderNo }, asked] = phone.estate.ledger.orders;
  expect(bankPage()).toContain(orderNo);
  // The second one has only told that the fee is still owed.
  expect(reports(phone)).toEqual([[asked.orderNo, 2]]);
  await backToCashier();
  phone.estate.lifePay.setPublicIp("203.0.113.99");
  await payBy("建行悦生活");
  await tap("继续支付");
  await pass(1000);
  // The first request made the order and the second was the question about the fee, so index 2 is
  // the renewal. It names the order itself and no fee, and carries the new address.
  expect(sentTo(phone, PAY)[2]).toMatchObject({ orderNo, asIds: "", clientIp: "203.0.113.99", payType: 2 });
  await backToCashier();
  await pressBackKey();
  await tap("确认");
  // The first report belongs to the question above, so it is cut off here.
  expect(reports(phone).slice(1)).toEqual([[orderNo, 2]]);
});

test("who has been on the bank's page is asked before paying again, also when the order was given up", async () => {
  const { phone } = await openCashier();
  await payBy("建行悦生活");
  await pass(1000);
  await tap("返回");
  await pass(1000);
  await pressBackKey();
  await tap("确认", /订单将被取消/);
  await pass(1000);
  expect(phone.estate.ledger.orders).toMatchObject([{ cancelled: true }]);
  await tap("去缴费");
  await pass(1000);
  await payBy("支付宝");
  // Still only the first visit's request: the question holds a second order back until the
  // resident agrees, although the first one is cancelled.
  expect(sentTo(phone, PAY)).toHaveLength(1);
  await tap("继续支付");
  expect(sentTo(phone, PAY)).toHaveLength(2);
});

test("after the bank's page the back key leads to the order's record, and from there to the opener", async () => {
  const { phone, paySuccess } = await openCashier();
  await payBy("建行悦生活");
  await pass(1000);
  // The key runs `popUri`, and so `leaveBank`, which opens the record. 返回 in the page's title bar
  // would bring the cashier back into focus and only look into the order.
  await pressBackKey();
  await pass(1000);
  const [{ orderNo }] = phone.estate.ledger.orders;
  expect(sentTo(phone, "payed/detail")).toMatchObject([{ orderNo }]);
  await pressBackKey();
  await pass(1000);
  expect(paySuccess).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("支付中心")).toBeNull();
});

test("Ruifeng's page outlives the cashier: its outcome is reported and shown all the same", async () => {
  const { phone, fee, paySuccess } = await openCashier();
  await payBy("瑞丰银行");
  await pass(1000);
  // `payInRuifeng` closes the cashier as soon as it has launched the host's page, and remembers
  // the screen beneath.
  expect(screen.queryByText("支付中心")).toBeNull();
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect([fee.owed, reports(phone)]).toEqual([0, [[phone.estate.ledger.orders[0].orderNo, 1]]]);
  // The list is still on top, as it was when the cashier closed, so `isAwaited` holds and the
  // record opens.
  expect(screen.getByText("交易详情")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(paySuccess).toHaveBeenCalledTimes(1);
  expect(screen.getByText("去缴费")).toBeTruthy();
});

test("an order that can't be made anew for another network is given up before the next one", async () => {
  const { phone } = await openCashier();
  await payBy("建行悦生活");
  await pass(1000);
  await tap("返回");
  await pass(1000);
  phone.estate.lifePay.setPublicIp("203.0.113.99");
  // Only the next request fails: the one that would make the order anew for the changed address.
  phone.answer(PAY, { code: "500", times: 1 });
  await tap("确认");
  await tap("继续支付");
  await pass(100);
  await tap("确认");
  await tap("继续支付");
  await pass(1000);
  const [first] = phone.estate.ledger.orders;
  expect(reports(phone)).toEqual([[first.orderNo, 2]]);
  // The failed request left nothing in the ledger, so the second entry is the order of the last
  // try.
  expect(phone.estate.ledger.orders).toMatchObject([{ cancelled: true }, { cancelled: false }]);
});

test("Ruifeng's page given up ends the visit: the orders of other ways are given up, too", async () => {
  const { phone } = await openCashier();
  await payBy("建行悦生活");
  await pass(1000);
  await tap("返回");
  await pass(1000);
  await payBy("瑞丰银行");
  await tap("继续支付");
  await tapOnHost(phone, "取消支付");
  await pass(1000);
  // The order for 建行悦生活 was still open when Ruifeng's page came up. Cancelling there ends both, as
  // the cashier has closed and can't go on with either.
  expect(phone.estate.ledger.orders).toMatchObject([{ cancelled: true }, { cancelled: true }]);
});

test("a payment that is heard of late, over the agreement, leads past the cashier all the same", async () => {
  const { phone } = await openCashier();
  await payBy("支付宝");
  await tapOnHost(phone, "支付后10秒返回");
  await tap("《生活缴费服务协议》");
  expect(screen.UNSAFE_getByProps({ title: "网页" }).props.srcDoc).toMatch(/请拨打客服电话\d{7,}/);
  // One second more than the wallet takes to return, with the agreement still lying over the
  // cashier.
  await pass(11_000);
  expect(screen.getByText("交易详情")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  // The agreement adds one to the screens that the record counts: 3 + 1, less the bill's `minus`
  // of 1, takes away record, agreement and cashier.
  expect([screen.queryByText("支付中心"), screen.getByText("去缴费")]).toEqual([null, expect.anything()]);
});

test("nobody pays an order while the server is being told that it was given up", async () => {
  const { phone } = await openCashier(simulator => simulator.answer(REPORT, { delay: 10_000 }));
  await payBy("支付宝");
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  await tapOnHost(phone, "取消支付");
  // Four of the report's ten seconds have gone, so the confirmation below must start no wallet.
  await pass(4000);
  await tap("确认");
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
  // Fourteen seconds in all, so the report has been answered and the next confirmation may order
  // again.
  await pass(10_000);
  await tap("确认");
  expect(sentTo(phone, PAY)).toHaveLength(2);
});

test("an order that costs nothing any more leads to its record, not to a wallet", async () => {
  // `isPayed` decides before the way to pay is looked at, so `payInfo` must go unused although it
  // is there.
  const settled = { orderNo: "P0", payInfo: "wallet:P0", isPayed: "1" };
  const { phone } = await openCashier(simulator => simulator.answer(PAY, { data: settled }));
  await payBy("支付宝");
  await pass(1000);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toEqual([]);
  expect(screen.getByText("交易详情")).toBeTruthy();
});

test("a transfer is registered with its remark, and never given up", async () => {
  const { phone } = await openCashier();
  // This is the row for transfers, found by the office's bank, and not 建行悦生活. Choosing it brings
  // up the field for the remark.
  await tap(/建设银行/);
  await type("请输入付款人、付款账号", "张三 6222");
  await tap("确认");
  await pass(1000);
  expect(sentTo(phone, PAY)).toMatchObject([{ payType: 3, payRemark: "张三 6222" }]);
  expect([phone.estate.ledger.orders[0].paid, reports(phone)]).toEqual([true, []]);
  expect(screen.getByText("交易详情")).toBeTruthy();
});

test("an order that is answered only after the cashier was left is given up, and opens no wallet", async () => {
  const { phone } = await openCashier(simulator => simulator.answer(PAY, { delay: 5000 }));
  await payBy("支付宝");
  await pressBackKey();
  await tap("确认", /订单将被取消/);
  // The answer comes after five seconds, when the cashier has closed. `requestOrder` still returns
  // the order then, since its number is needed to give it up.
  await pass(6000);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toEqual([]);
  expect(reports(phone)).toEqual([[phone.estate.ledger.orders[0].orderNo, 2]]);
});

test("who has left hears of a wallet only that it has taken the money after all", async () => {
  const { phone } = await openCashier();
  // `again` is for a visit after a payment in doubt, where the cashier asks before it opens
  // another wallet.
  const payAndLeave = async (again = false) => {
    await payBy("支付宝");
    if (again) await tap("继续支付");
    await pressBackKey();
    await tap("确认", /订单将被取消/);
    await pass(1000);
  };
  await payAndLeave();
  // The wallet is still open and may yet take the money, so leaving reports nothing.
  expect(reports(phone)).toEqual([]);
  await tap("去缴费");
  await pass(1000);
  // This wallet takes the place of the first one, which so ends as given up, whatever was paid there.
  await payAndLeave(true);
  expect([toasts(phone), reports(phone)]).toEqual([[], []]);
  await tapOnHost(phone, "立即支付");
  // After leaving, `_payCallBack` keeps quiet about a failure but not about money that has gone.
  // It opens no record, as nobody awaits the order.
  expect(toasts(phone)).toEqual(["支付成功"]);
  expect(screen.queryByText("交易详情")).toBeNull();
  const { orderNo } = phone.estate.ledger.orders[1];
  expect(reports(phone)).toEqual([[orderNo, 1]]);
});

test("nobody pays without a way to pay, and an office without an account says so", async () => {
  const { phone } = await openCashier(simulator => {
    simulator.answer("unit/bankdetail", { code: "500", msg: "系统繁忙", times: 1 });
  });
  await tap(/点击屏幕重试/);
  await pass(200);
  // `payBy` taps the way a second time and so gives it up, which leads to the toast that asks for
  // a way.
  await tap("支付宝");
  await payBy("支付宝");
  // `payBy` has ticked the agreement, so this tap unticks it. The cashier complains of that before
  // it looks for a way to pay.
  await tap("同意服务协议");
  await tap("确认");
  expect(toasts(phone)).toEqual(["系统繁忙", "请选择支付方式", "请勾选免责声明"]);
  expect(sentTo(phone, PAY)).toEqual([]);
});

/** Renews the parking card, as the host's tile does: each time with another order. */
async function openRenewal(simulator = simulate({ phone: { os: "android" } })) {
  // Launching the tile makes the order. Opening the same `opening` again therefore brings the same
  // order back, while another call of this function makes a new one.
  const opening = { ...tiles.carRenew.launch?.(simulator.estate), keyPage: "carRenew" };
  const phone = openOn(simulator, opening);
  await pass(1000);
  // The newest one, since the phone may hold orders from earlier in the test.
  const order = phone.estate.ledger.orders[phone.estate.ledger.orders.length - 1];
  return { phone, opening, order, left: () => callsOf(phone, "NetworkManager.backToPrevious") };
}

test("the host's order is paid in each way under its own number, and leads back to the host", async () => {
  const { phone, order, left } = await openRenewal();
  expect(screen.getByText("260.00")).toBeTruthy();
  expect(screen.queryByText("已线下缴费")).toBeNull();
  await payBy("支付宝");
  await tapOnHost(phone, "取消支付");
  await payBy("建行悦生活");
  await pass(1000);
  await tap("返回");
  await pass(1000);
  // The bank's page tells nothing, so another way may pay a second time.
  await payBy("瑞丰银行");
  await tap("继续支付");
  await tapOnHost(phone, "取消支付");
  // Unlike the bill's cashier, this one stays open beneath Ruifeng's page, so a cancelled payment
  // must not lead back to the host.
  expect(left()).toEqual([]);
  await payBy("支付宝");
  // Ruifeng's try has ended, but the one at the bank is still in doubt, so the question comes
  // again.
  await tap("继续支付");
  await tapOnHost(phone, "立即支付");
  // All ways have used the host's one order, and the server gets no report about it.
  expect([order.paid, phone.estate.ledger.orders.length, reports(phone)]).toEqual([true, 1, []]);
  expect(toasts(phone)).toEqual(["支付已取消", "支付已取消", "支付成功"]);
  expect(left()).toEqual([["carRenew"]]);
});

test("whoever renews the card again while the last payment may still arrive is asked, also after another card of that price was paid for", async () => {
  const first = await openRenewal();
  await payBy("建行悦生活");
  await pass(1000);
  // The screen goes without a word about the payment, so the doubt has to outlive it.
  first.phone.view.unmount();
  const second = await openRenewal(first.phone);
  await payBy("支付宝");
  await tap("继续支付");
  await tapOnHost(second.phone, "立即支付");
  expect([first.order.paid, second.order.paid]).toEqual([false, true]);
  second.phone.view.unmount();
  await openRenewal(first.phone);
  await payBy("支付宝");
  // The second card's payment has ended its own doubt only. The first card's, for the same price,
  // is still open at the bank.
  expect(screen.getByText(/可能会重复扣款/)).toBeTruthy();
});

test("an order that the host opens again after its payment isn't paid twice unasked", async () => {
  const { phone, opening } = await openRenewal();
  await payBy("支付宝");
  await tapOnHost(phone, "立即支付");
  // The same order number again: `keepPaid` has noted a new try for it after the payment, and that
  // brings up the question.
  openOn(phone, opening);
  await pass(1000);
  await payBy("支付宝");
  expect(screen.getByText(/可能会重复扣款/)).toBeTruthy();
});

test("who leaves the host's order goes back to the host, which keeps it", async () => {
  const { phone, order, left } = await openRenewal();
  await pressBackKey();
  await tap("确认", /订单将被取消/);
  expect([left(), order.cancelled, reports(phone)]).toEqual([[["carRenew"]], false, []]);
});

/** The money goes, the resident comes back by the app switcher, and nothing is heard of the wallet. */
async function payUnheard(phone: Simulator) {
  await payBy("支付宝");
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  // By now the cashier has stopped waiting for the wallet and calls the result unclear.
  await pass(4000);
}

// A row holds the test's name, what opens another page that pays, and the button that starts its
// wallet.
test.each([
  ["a utility tile", { route: "AliPayPage" }, "水费"],
  ["a card's recharge", { keyPage: "ruvuvUdoRecharge", cardId: "udo-880012" }, "确认充值"],
  ["a parking renewal", { keyPage: "ParkingRenewalPage" }, "确定"],
] as const)(
  "%s whose page takes the wallet's place ends no doubt, and gives no order up",
  async (_, opening, button) => {
    const { phone, bill } = await openCashier();
    await payUnheard(phone);
    openOn(phone, opening);
    await pass(1000);
    await tap(button);
    await pass(1000);
    // The toast comes from `payUnheard`. Losing its wallet to the other page adds neither a report
    // nor a second toast.
    expect([reports(phone), toasts(phone)]).toEqual([[], ["支付结果待确认，请以交易记录为准"]]);
    // The same bill, so that the new cashier finds the earlier try among the things it pays for.
    openOn(phone, { route: "PayCheckScene", params: bill });
    await pass(1000);
    await payBy("支付宝");
    expect(screen.getByText(/可能会重复扣款/)).toBeTruthy();
  },
);

test("who pays after the result was unclear has paid: the office hears of it, and the record shows it", async () => {
  const { phone, fee } = await openCashier();
  await payUnheard(phone);
  await pass(1000);
  expect(screen.getByText("待支付")).toBeTruthy();
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect([fee.owed, reports(phone)]).toEqual([0, [[phone.estate.ledger.orders[0].orderNo, 1]]]);
  // The record has been open since the result was unclear, so the late success must not put a
  // second one over it.
  expect([screen.queryByText("待支付"), screen.getAllByText("交易详情").length]).toEqual([null, 1]);
});

test("a phone call while the host shows Ruifeng's page ends nothing: what is paid there is reported", async () => {
  const { phone, fee } = await openCashier();
  await payBy("瑞丰银行");
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  // Longer than the four seconds after which a wallet's silence counts as unclear. For Ruifeng's
  // page that wait must not apply.
  await pass(5000);
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect([fee.owed, reports(phone)]).toEqual([0, [[phone.estate.ledger.orders[0].orderNo, 1]]]);

  // The same interruption for a host's order, whose cashier must neither close nor go back to the
  // host before the outcome.
  const { order, left } = await openRenewal(phone);
  await payBy("瑞丰银行");
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  await pass(5000);
  expect(left()).toEqual([]);
  await tapOnHost(phone, "立即支付");
  expect([order.paid, left()]).toEqual([true, [["carRenew"]]]);
});

test("the record of a payment in 建行悦生活 ends its doubt", async () => {
  const { phone, bill } = await openCashier();
  await payBy("建行悦生活");
  await pass(1000);
  const [order] = phone.estate.ledger.orders;
  // Marks the order as paid in the ledger alone, since the app hears nothing from the bank's page.
  settle(phone.estate.ledger, order);
  await pressBackKey();
  await pass(1000);
  expect(await triesFor(bill.paysFor())).toEqual([]);
});
