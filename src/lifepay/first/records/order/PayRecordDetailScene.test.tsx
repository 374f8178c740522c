/*
 * Tests the details of a paid order, from the sums and the grouping of fees up to the screen
 * itself. The screen tests queue answers on a simulated host, open the route and then pull, tap or
 * let time pass. They cover refusals, lost answers, records without sums, and where leaving the
 * screen leads.
 */
import { act } from "@testing-library/react-native";
import { Text } from "react-native";
import { callsOf, open, pass, pull, show, shows, tap, toasts } from "../../../../../test/kit";
import type { Navigation, ScreenProps } from "../../../../common/Navigation";
import type { NativeRequest } from "../../../../host/NetworkManager";
import { CommunityStackNavigator } from "../../../../shell/CommunityStackNavigator";
import { recordRoutes } from "../routes";
import { discountOf, feesByMonth, paidSum } from "./PaidOrderDetail";

const DETAIL = "payment/house/payed/detail";

// In the second row a `transAt` of 0 counts as unknown, so `amount` is the cost, and a discount of
// "0.00" is none. In the fourth, the scan makes `ticketAt` count and the bill's discount of 5 is
// passed over. The last has no `amount`, so its price is empty while its discount still shows.
test.each([
  [{ amount: "20.00" }, false, "20.00", undefined],
  [{ amount: "20.00", transAt: 0, amountDiscount: "0.00" }, false, "20.00", undefined],
  [
    { amount: "20.00", transAt: "15.00", amountDiscount: 5 },
    false,
    "15.00",
    { price: "20.00元", discount: "5元" },
  ],
  [
    { amount: 20, transAt: "", ticketAt: "2.00", amountDiscount: 5 },
    true,
    20,
    { price: "20元", discount: "-2.00元" },
  ],
  [{ transAt: "8.00", ticketAt: "1.00" }, true, "8.00", { price: "", discount: "-1.00元" }],
])("an order with %j (scanned: %s) has cost %s", (order, isScanned, sum, discount) => {
  expect(paidSum(order)).toBe(sum);
  expect(discountOf(order, isScanned)).toEqual(discount);
});

test("a month that comes twice keeps its place and its later fees", () => {
  const fee = (name: string) => ({ id: name, name, amount: 1 });
  const asList = [
    { month: "5月", list: [fee("水费")] },
    { month: "4月", list: null },
    { month: "5月", list: [fee("电费")] },
  ];
  // A `Map` keeps a key where it first stood when its value is replaced, so 5月 stays first but
  // holds just 电费. The null list becomes an empty one.
  expect(feesByMonth({ asList })).toEqual([
    { month: "5月", data: [fee("电费")] },
    { month: "4月", data: [] },
  ]);
});

test("an order shows what it has paid, and how each fee was worked out", async () => {
  // The first fee was reduced from 35 to 30.00. The second has equal sums written differently, and
  // its `preDeposit` is text.
  const fees = [
    { id: 1, name: "水费", amount: "30.00", amountShould: 35, calcText: "4.30元/吨", dosage: "9吨" },
    { id: 2, name: "停车费", amount: "260.00", amountShould: 260, preDeposit: "2" },
  ];
  const data = { orderNo: "P1", amount: "295.00", asList: [{ month: "2024年5月", list: fees }] };
  const phone = open({
    route: "PayRecordDetailScene",
    params: { orderNo: "P1", refreshData: () => {} },
    prepare: simulator => simulator.answer(DETAIL, { code: 200, data, times: 1 }),
  });
  await pass(1000);
  const [[{ parameters }]] = callsOf(phone, "NetworkManager.request") as [[NativeRequest]];
  // The opener passes neither `xid` nor `unitId`, so both must have been added on the way to the
  // host.
  expect(parameters).toMatchObject({ orderNo: "P1", xid: expect.any(String), unitId: expect.any(String) });
  expect(Object.keys(parameters)).not.toContain("IDCard");
  expect(["￥295.00", "35元", "30.00元", "260.00元", /预存抵扣/].filter(text => !shows(text))).toEqual([]);
  // 260 equals "260.00", so no struck-through sum may appear, and the order has no discount to
  // show.
  expect(shows("260元") || shows("优惠金额")).toBe(false);

  // A server's refusal leaves the order in view; without an answer nobody knows whether it still holds.
  phone.answer(DETAIL, { code: "500", msg: "系统繁忙", times: 1 });
  // A refusal is still an answer: `networkError` stays false and the older data remains on screen.
  await pull();
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(shows("￥295.00")).toBe(true);
  phone.answer(DETAIL, { lost: true, times: 1 });
  await pull();
  // The wait lets the lost request end in failure. Nobody has answered then, so the retry view
  // replaces the order although its data is still held.
  await pass(40_000);
  phone.answer(DETAIL, { code: 200, data, times: 1 });
  await tap(/点击屏幕重试/);
  await tap(/水费/);
  await pass(1000);
  expect(["费用详情", "30.00", "4.30元/吨", "9吨"].filter(text => !shows(text))).toEqual([]);
  // The fee came without a formula, so its field is left out.
  expect(shows("计算公式")).toBe(false);
});

test("a record that comes without its sums is asked for again", async () => {
  const phone = open({
    route: "PayRecordDetailScene",
    params: { orderNo: "S1", isScanUnionPay: true },
    prepare: simulator => {
      // The first two answers hold no sum, so each ends as a failure with a toast and a retry
      // view. The third has just `transAt`, which is enough.
      for (const data of [undefined, {}, { transAt: "8.00", statusStr: "支付成功" }])
        simulator.answer("checkUnionPayOrderStatus", { code: "200", data });
    },
  });
  await pass(1000);
  await tap(/点击屏幕重试/);
  await tap(/点击屏幕重试/);
  expect(shows("￥8.00") && shows("支付成功")).toBe(true);
  expect(shows(/undefined/)).toBe(false);
  expect(toasts(phone)).toHaveLength(2);
  // Unlike a `transAt` of 0, an `amount` of 0 is accepted as the sum.
  phone.answer("checkUnionPayOrderStatus", { code: 200, data: { amount: 0 } });
  await pull();
  expect(shows("￥0")).toBe(true);
});

// The number of screens closed is `popN` less `minus`, by default 1 - 0 = 1. From the fourth
// screen, 3 - 1 = 2 leads to the second and 3 - 0 = 3 to the first.
test.each<[object, string]>([
  [{}, "第3屏"],
  [{ popN: 3, minus: 1 }, "第2屏"],
  [{ popN: 3, minus: 0 }, "第1屏"],
])("who leaves after a payment with %j lands on %s", async (count, landed) => {
  let stack: Navigation | undefined;
  const Beneath = ({ navigation, route }: ScreenProps<{ name: string }>) => {
    // Rendering is what hands out the navigation object, so it is kept here for the pushes below.
    stack = navigation;
    return <Text>{route.params?.name}</Text>;
  };
  const screens = { Beneath: { screen: () => Beneath }, ...recordRoutes };
  show(
    <CommunityStackNavigator
      initialRouteName="Beneath"
      screens={screens}
      initialParams={{ name: "第1屏" }}
    />,
  );
  const paySuccess = jest.fn();
  const go = (route: string, params: object) => act(() => stack?.push(route as "FilterScene", params));
  for (const name of ["第2屏", "第3屏"]) go("Beneath", { name });
  go("PayRecordDetailScene", { orderNo: "P1", paySuccess, ...count });
  await pass(1000);
  await tap("返回");
  await pass(1000);
  expect(shows(landed)).toBe(true);
  // The callback must run exactly once and without arguments.
  expect(paySuccess.mock.calls).toEqual([[]]);
});
