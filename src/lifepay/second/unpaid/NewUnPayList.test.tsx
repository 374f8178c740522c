/*
 * Drives the screen of unpaid bills through a simulated phone, from the first load to the cashier
 * and back. Some tests set the answers themselves, to bring about refusals, lost answers and late
 * ones; others use the simulated estate, where a partner can pay a bill or use up a coupon
 * meanwhile. What is checked is what a resident sees, and what the price and order requests carry.
 */
import { screen } from "@testing-library/react-native";
import type { OrderedAnswer } from "../../../../simulator/estate/Orders";
import { payBy } from "../../../../test/cashiers";
import { open, pass, pressBackKey, shows, tap, tapSlowly, toasts } from "../../../../test/kit";

const LIST = "/fee/replace-pay/query";
const TYPE = "/fee/replace-pay/type";
const PRICE = "/calcOrderFee";
const MATCH = "/prom/match";

// The unpaid bills are those of the last months: here they are all of one year, and the newest stands first.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 10)));

const house = { xid: "xid-1001", unitId: "unit-7", roomCode: "room-3-1201" };

const fee = (dueId: number, dueName: string, dueTotalAmount: number | string) => ({
  dueId,
  dueName,
  dueTotalAmount,
});
/**
 * Sums come as numbers and as text in the same list, as 0.1 and "0.7" do here. The three fees make
 * 30.8.
 */
const bills = {
  2026: {
    5: { monthBegin: "5", packTotalMoney: 0.8, dueList: [fee(1, "水费", 0.1), fee(2, "电费", "0.7")] },
    4: { monthBegin: "4", packTotalMoney: 30, dueList: [fee(3, "停车费", 30)] },
  },
};
const days = { effDate: "2026-01-01", expDate: "2026-12-31" };
const offers = {
  matchPromList: [{ ...days, promId: 1, promTitle: "早缴立减", promGiveUnitAmount: 5, canUseWithEc: "1" }],
  matchEcList: [
    { ...days, recordId: 7, ecName: "水费券", ecGiveNum: 1, ecGiveUnit: "元", ecGiveUnitAmount: 1 },
  ],
};
/** What no offer takes off is left out. */
const price = (feeInitAmount: number | string, feePromAmount?: number, feePriceAmount = feeInitAmount) => ({
  code: "200",
  data: { feeInitAmount, feePromAmount, feePriceAmount },
});

/**
 * The answers are set before the screen opens, since it asks for them as it begins. `sent` reads
 * the bodies of the price requests anew at each call, so it also covers those that follow later.
 */
async function openBills(type: number | string = "1") {
  const phone = open({
    route: "NewUnPayList",
    params: house,
    prepare(simulator) {
      simulator.answer(TYPE, { code: "200", data: type });
      simulator.answer(LIST, { code: "200", data: bills });
      simulator.answer(MATCH, { code: "200", data: offers });
      simulator.answer(PRICE, price(30.8));
    },
  });
  await pass(1500);
  const sent = () => phone.requests.filter(({ url }) => url.includes(PRICE)).map(({ body }) => body);
  return { phone, sent };
}

const marked = (name: string) => screen.getByLabelText(`选择${name}`).props.accessibilityState.checked;

test("fees are chosen one by one, and a choice that has no price is taken back", async () => {
  const { phone, sent } = await openBills();
  expect(screen.getByText("¥30.8")).toBeTruthy();
  // The price names neither a promotion nor a coupon amount, and both lines then show a reduction
  // of 0.
  expect(screen.getAllByText("-0元")).toHaveLength(2);
  await tap("5月账单");
  phone.answer(PRICE, price("30.7"));
  await tap("选择水费");
  await pass(1000);
  expect([marked("5月账单"), marked("水费"), marked("电费")]).toEqual([false, false, true]);
  expect(screen.getByText("¥30.7")).toBeTruthy();
  // Without the 0.1 for water, 30 and 0.7 are left. April's fee goes out before May's, though May
  // stands first on the screen.
  expect(sent().at(-1)).toMatchObject({ totalAmount: 30.7, dueList: [{ dueId: 3 }, { dueId: 2 }] });

  // The number 200 makes this a refusal, and the delay keeps the price open while the next two
  // taps are made.
  phone.answer(PRICE, { code: 200, delay: 500 });
  await tap("选择5月账单");
  await tap("选择4月账单");
  await tap("支付");
  // May's tap has taken water back in. April's tap came while a price was awaited and did nothing,
  // or April would be unmarked now.
  expect([marked("水费"), marked("4月账单")]).toEqual([true, true]);
  await pass(1000);
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试"]);
  // The refusal brings back the choice from before May's tap, with electricity alone in May, and
  // its price.
  expect([marked("5月账单"), marked("水费"), marked("电费")]).toEqual([false, false, true]);
  expect(screen.getByText("¥30.7")).toBeTruthy();
});

// Type 3 lets nothing be left out, and type 2 whole months only. The type may come as a number or
// as text, so there is one row for each form.
test.each([
  [3, 0, 0],
  ["2", 2, 0],
])("an estate that lets residents leave out less: %s", async (type, months, fees) => {
  await openBills(type);
  await tap("5月账单");
  expect(screen.queryAllByLabelText(/^选择.月账单/)).toHaveLength(months);
  expect(screen.queryAllByLabelText(/^选择.费/)).toHaveLength(fees);
});

test("whatever didn't arrive says so, and comes with the next try", async () => {
  const phone = open({
    route: "NewUnPayList",
    params: house,
    prepare: simulator => simulator.answer(TYPE, { lost: true }),
  });
  // Long enough for the lost answer to be given up, after which the screen offers a retry.
  await pass(40_000);
  phone.answer(LIST, { code: "500", msg: "系统繁忙" });
  await tap(/点击屏幕重试/);
  await pass(1000);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  phone.answer(LIST, { code: "200", data: bills });
  // The price arrives but the offers don't. A beginning needs both, so nothing is chosen and the
  // sum stays 0.
  phone.answer(MATCH, { code: "500" });
  phone.answer(PRICE, price(30.8));
  await tap(/点击屏幕重试/);
  await pass(1000);
  expect(marked("5月账单")).toBe(false);
  expect(screen.getByText("¥0")).toBeTruthy();

  phone.answer(MATCH, { code: "200", data: offers });
  phone.answer(PRICE, price(30.8));
  await tap(/点击重试/);
  await pass(1000);
  // The retry begins again with all bills, so they are marked without a tap on any of them.
  expect(marked("5月账单")).toBe(true);
  expect(screen.getByText("¥30.8")).toBeTruthy();

  // A blank sum is none, and would be charged as 0.
  phone.answer(PRICE, price(""));
  await tap("选择4月账单");
  await pass(1000);
  // The tap would have left April out. It is undone like any other step without a price, and the
  // old price stands.
  expect(marked("4月账单")).toBe(true);
  expect(screen.getByText("¥30.8")).toBeTruthy();
});

test("what is read is charged, for the bills that were chosen", async () => {
  const phone = open({ route: "NewUnPayList", params: house });
  await pass(1500);
  // The month of 348.75 is left out, so 974.90 of 1323.65 stays to be paid.
  await tap(/^选择\d+月账单/, "348.75元");
  await pass(1000);
  await tap("选择物业管理费95折");
  await pass(1000);
  await tap("水费抵用券");
  // The promotion is already taken, so the coupon is turned down with a text and the choice stays
  // as it was.
  expect(toasts(phone)).toEqual(["不能与优惠活动同时使用"]);
  await tap("支付");
  await pass(1000);
  // The promotion takes 28.64 off the 974.90.
  expect(screen.getByText("946.26")).toBeTruthy();
  await payBy("微信支付");
  await pass(1000);
  const order = phone.requests.find(({ url }) => url.includes("/doPrePay"))?.body;
  // The order counts in hundredths: 946.26 becomes 94626. It has to carry the same sum as the
  // cashier showed.
  expect(order).toMatchObject({ totalAmount: 94626, useProms: [{ promId: 502 }], useEcards: [] });
});

test("who leaves the cashier finds their choice again, but for what the partner has paid and used up meanwhile", async () => {
  const phone = open({ route: "NewUnPayList", params: house });
  await pass(1500);
  const leave = async () => {
    await pressBackKey();
    await tap("确认", /订单将被取消/);
    await pass(1000);
  };
  // The newest month, 487.45, is left out. The other two make 836.2, and the coupon takes 10 off.
  await tap(screen.getAllByLabelText(/^选择\d+月账单/)[0].props.accessibilityLabel);
  await pass(1000);
  await tapSlowly("物业管理费抵用券", "支付");
  phone.answer(LIST, { lost: true });
  await leave();
  // The bills are looked at again after the cashier, but without a loading sign. When that look
  // gets lost, no text tells of it and the choice stands.
  expect(phone.host.loading).toBe("none");
  await pass(31_000);
  expect([toasts(phone), shows("¥826.2")]).toEqual([[], true]);

  await tapSlowly("支付");
  phone.partner("uses a coupon up", "物业管理费抵用券");
  await payBy("微信支付");
  await leave();
  // The used coupon has gone from the choice, so the price is back at 836.2 from 826.2.
  expect([toasts(phone), shows("¥836.2")]).toEqual([["优惠已失效，请重新选择"], true]);

  await tapSlowly("支付");
  phone.partner("pays the house's oldest bill");
  await leave();
  // The paid month of 348.75 is gone and the newest one is still left out, which leaves the middle
  // one.
  expect(shows("¥487.45")).toBe(true);
});

test.each<[string, string, OrderedAnswer]>([
  ["bills come late", LIST, { code: "200", data: bills, delay: 14_000 }],
  ["price gets lost", PRICE, { lost: true }],
  ["offers get lost", MATCH, { lost: true }],
])("what the partner has paid isn't owed again when the first %s", async (_, path, first) => {
  // The first load is held up on one of its three requests, so the payment falls into a time when
  // the screen isn't settled yet.
  const phone = open({ route: "NewUnPayList", prepare: simulator => simulator.answer(path, first) });
  await pass(1500);
  phone.partner("pays the house's oldest bill");
  phone.emit("payResult", true);
  await pass(1500);
  const seen = () => [shows("¥974.9"), screen.queryAllByText(/月账单$/).length, toasts(phone)];
  // The look after the payment has filled the screen: two months of 487.45 each.
  expect(seen()).toEqual([true, 2, []]);
  // By now the late answer has come, or the lost one has been given up. Neither may replace the
  // newer state or show a text.
  await pass(31_000);
  expect(seen()).toEqual([true, 2, []]);
});

test("a bill that the partner has paid goes, though the resident leaves it out while the bills are looked at", async () => {
  const phone = open({ route: "NewUnPayList" });
  await pass(1500);
  // The newest bill stands first, so the last label is the oldest bill's.
  const oldest = screen.getAllByLabelText(/^选择\d+月账单/).at(-1)?.props.accessibilityLabel;
  phone.partner("pays the house's oldest bill");
  // The delayed offers keep the new look unfinished, so that the tap falls in the middle of it.
  phone.answer(MATCH, { delay: 2000 });
  phone.emit("payResult", true);
  await pass(500);
  await tap(oldest);
  await pass(5000);
  expect([shows("¥974.9"), screen.queryByLabelText(oldest), toasts(phone)]).toEqual([true, null, []]);
});
