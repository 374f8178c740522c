/*
 * Runs `CashierOrders` against a simulated phone, with its wallets and the server's ledger of
 * orders. `openCashier` fetches what the house owes, builds one order body from it and gives a
 * `press` that goes through the steps of a payment: look for a paid order, look for a held one,
 * have one made, open the wallet. The tests then act in the wallet or send host events, and
 * compare what the resident was told and how often the button was freed.
 */
import { callsOf, pass, simulate, tapOnHost } from "../../../../test/kit";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { any200, get, post } from "../../Requests";
import { ScreenLife } from "../../ScreenLife";
import type { BillPack } from "../bills/BillPack";
import { packsTotal } from "../bills/BillPack";
import { billOrder, type PayOrder, type PayOrderInfo } from "../orders";
import { lookUpPayment, queryPayResult } from "../outcome";
import { triesFor } from "../paymentTries";
import type { PayTypeCode } from "../payTypes";
import { CashierOrders } from "./CashierOrders";

const { replacePay, doPrePay, queryPayResult: resultAddress } = ServiceUrlTable.URL_WY2_PAY;
const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201" };
const WECHAT = 4;
const ALIPAY = 1;

let life = new ScreenLife();
afterEach(() => life.end());

/** A cashier for all that the resident's house owes, and the resident before it. The last one has been left. */
async function openCashier(phone = simulate()) {
  // Ending the earlier life first makes the cashier before this one count as closed, which the
  // test with two cashiers relies on.
  life.end();
  life = new ScreenLife();
  const told: string[] = [];
  const orders = new CashierOrders({
    life,
    // Wrapped in a function because `billOrder` gives `paysFor` only further down; naming it
    // directly here would throw.
    paysFor: () => paysFor(),
    lookUp: order => lookUpPayment(resultAddress, order),
    confirm: order => queryPayResult(resultAddress, order),
    // Notes an order by its place in the ledger, counted from 1, and its state: "2 failed" is the
    // second order made.
    ended: ({ orderNo }: PayOrder, { state }) => told.push(`${numbers().indexOf(orderNo) + 1} ${state}`),
  });
  const numbers = () => phone.estate.ledger.orders.map(({ orderNo }) => orderNo);
  const packs = await done(get<BillPack[]>(replacePay, house));
  if (!packs.ok) throw new Error(packs.desc);
  const dueList = packs.data.flatMap(pack => pack.dueList);
  const { body, paysFor } = billOrder(packsTotal(packs.data), { ...house, dueList });

  const free = jest.fn();
  const press = async (payType: PayTypeCode) => {
    if ((await orders.findPaid()).own) return;
    const held = await orders.held(payType);
    const request = post<PayOrderInfo>(doPrePay, { ...body, payType }, any200);
    const order = await orders.make(
      payType,
      request.then(answer => (answer.ok ? answer.data : undefined)),
    );
    // The server is asked for an order at each press, but a held one goes first, so that the same
    // sum isn't charged twice. `free` marks the moment when the resident may try again.
    if (order) orders.pay(held ?? order).then(free);
  };
  return {
    phone,
    told,
    free,
    async press(payType: PayTypeCode) {
      press(payType);
      await pass(100);
    },
    chooseInWallet: (choice: string) => tapOnHost(phone, choice),
    isInDoubt: async () => (await done(triesFor(paysFor()))).length > 0,
    // The places of the orders whose result was requested, in the order of the requests; 0 would
    // be a number that the ledger doesn't have.
    asked: () =>
      phone.requests
        .filter(({ url }) => url.startsWith(resultAddress))
        .map(({ url }) => numbers().indexOf(new URL(url).searchParams.get("orderNo") ?? "") + 1),
  };
}

/**
 * The promise has already begun when it gets here. It is awaited only after time has passed, so
 * that its answer can arrive meanwhile.
 */
async function done<T>(promise: Promise<T>): Promise<T> {
  await pass(100);
  return promise;
}

test("WeChat given up, Alipay given up, WeChat again: each time with a new order, and the resident is told once of each", async () => {
  const { phone, told, press, chooseInWallet, asked } = await openCashier();
  await press(WECHAT);
  await chooseInWallet("取消支付");
  await press(ALIPAY);
  await chooseInWallet("取消支付");
  await press(WECHAT);
  expect(phone.host.page).toMatchObject({ detail: "物业费 ¥1323.65" });
  await chooseInWallet("立即支付");
  expect(told).toEqual(["1 failed", "2 failed", "3 paid"]);
  // A refusal by the wallet is taken at its word, and a try given up is no longer in doubt at the
  // next press. So only the third order is asked about.
  expect(asked()).toEqual([3]);
  expect(phone.estate.ledger.orders.map(({ paid }) => paid)).toEqual([false, false, true]);
});

test("a wallet that another one has taken the place of keeps no button from the resident", async () => {
  const { press, chooseInWallet, free } = await openCashier();
  await press(WECHAT);
  await press(ALIPAY);
  // Launching Alipay ends the open WeChat launch, although WeChat has reported nothing. The second
  // call comes from Alipay's own end.
  expect(free).toHaveBeenCalledTimes(1);
  await chooseInWallet("取消支付");
  expect(free).toHaveBeenCalledTimes(2);
});

test("when the server can't say how it ended, the order is neither paid nor failed until it can", async () => {
  const { phone, press, chooseInWallet, told } = await openCashier();
  phone.answer("queryPayResult", { text: "<html>", times: 2 });
  await press(WECHAT);
  await chooseInWallet("立即支付");
  expect(told).toEqual(["1 unknown"]);
  // The event names no order, so it goes to the last WeChat launch and has the server asked again.
  // A told "unknown" may still become "paid".
  phone.emit("WX_PAY_RESULT_", { code: 0 });
  await pass(100);
  expect(told).toEqual(["1 unknown", "1 paid"]);
});

test("a refusal among Alipay's results is no payment, though the server knows the order", async () => {
  const { phone, press, told } = await openCashier();
  // The error is null, so the refusal has to be found in the result. Once it is, `hear` skips
  // `confirm`.
  phone.host.modules.NetworkManager.startNativeAction = (_, answer) => answer(null, '{"code":"8000"}');
  await press(ALIPAY);
  expect(told).toEqual(["1 unknown"]);
});

test("nothing comes from a wallet that was left for another app: back here, the same order can be paid", async () => {
  const { phone, press, chooseInWallet, told, free } = await openCashier();
  await press(WECHAT);
  await chooseInWallet("切到其他应用");
  await pass(4000);
  expect(free).not.toHaveBeenCalled();
  await pass(1500);
  expect(free).toHaveBeenCalled();
  // Silence is no end: the lookup knew nothing, so the launch was only closed. Its try remains,
  // and the next press gets order 1 again.
  expect(told).toEqual([]);
  await press(WECHAT);
  await chooseInWallet("取消支付");
  // WeChat takes its word back.
  phone.estate.ledger.orders[0].paid = true;
  // After a told failure `hear` begins a new try and asks the server, whose ledger now says paid.
  // The reverse can't happen, since `end` keeps what is paid.
  phone.emit("WX_PAY_RESULT_", { code: "0" });
  await pass(100);
  expect(told).toEqual(["1 failed", "1 paid"]);
});

test("opened again for the same order, a wallet that gives up its old page has not failed", async () => {
  const { phone, press, chooseInWallet, told } = await openCashier();
  await press(ALIPAY);
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  await pass(3100);
  await press(ALIPAY);
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(2);
  // The first page's giving up is dropped in `hear`, because a newer page has taken its place.
  expect(told).toEqual([]);
  await chooseInWallet("立即支付");
  expect(told).toEqual(["1 paid"]);
});

test("what was paid on a page stays in doubt when another page takes its place, in the next cashier, too", async () => {
  const { phone, press, chooseInWallet, isInDoubt } = await openCashier();
  await press(WECHAT);
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  await pass(3100);
  await press(WECHAT);
  const next = await openCashier(phone);
  await next.press(WECHAT);
  expect(next.told).toEqual([]);
  await chooseInWallet("取消支付");
  // The second press also had an order made, number 2, though the held order 1 was opened again.
  // The next cashier holds no records, so it pays number 3; giving that up leaves the doubt about
  // order 1.
  expect([next.told, await isInDoubt()]).toEqual([["3 failed"], true]);
});

test("coming back from a wallet frees no button that has opened it once more", async () => {
  const { phone, press, chooseInWallet, free } = await openCashier();
  await press(ALIPAY);
  phone.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  await chooseInWallet("取消支付");
  await press(ALIPAY);
  await pass(3100);
  // The one call is from the cancelled first launch. The timer set on coming back belongs to that
  // launch, and `watch` does nothing once `open` is another.
  expect(free).toHaveBeenCalledTimes(1);
});
