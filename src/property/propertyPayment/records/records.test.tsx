/*
 * Tests the record list and the receipt page against a simulated server. Queued answers with
 * `times: 1` stand in for single replies, and the requests made are read back to check paging and
 * parameters. The last test builds a small stack of its own, to see which screen is left after a
 * payment.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, pull, reachEnd, show, shows, tap, toasts } from "../../../../test/kit";
import type { Navigation, ScreenProps } from "../../../common/Navigation";
import { events } from "../../../host/events";
import { CommunityStackNavigator } from "../../../shell/CommunityStackNavigator";
import { recordRoutes } from "./routes";

const LIST = "custapp/arreceive/rechis/list";
const DETAIL = "custapp/arreceive/rechis/detail";

/**
 * Gives the decoded parameters of the requests to one path, in the order they were sent.
 */
const queries = (phone: Simulator, path: string) =>
  phone.requests
    .map(({ url }) => url)
    .filter(url => url.includes(path))
    .map(url => new URL(url).searchParams);

/**
 * The name of the fee serves as `recId`, too, so the copies made from one payment share their id.
 */
const payment = (dueName: string) => ({ recId: dueName, dueName, payTime: "2024-05-12", payAmount: "38.70" });

/** More than the screen holds, so that the list can be scrolled. */
const payments = (dueName: string) => Array(12).fill(payment(dueName));

test("records arrive page by page; a month that comes again takes the later records, an empty page is the end", async () => {
  const phone = open({
    route: "PaymentRecordPage",
    prepare: simulator => {
      // May comes on two pages. Its parking fees must replace the water fees, yet May keeps its
      // place before April.
      const pages = [
        { "2024-05": payments("水费") },
        { "2024-04": [payment("电费")], "2024-05": payments("停车费") },
        {},
      ];
      // Each answer serves one request, so the order of the array is the order of the pages.
      for (const data of pages) simulator.answer(LIST, { code: "200", data, times: 1 });
    },
  });
  await pass(1500);
  expect(shows("水费")).toBe(true);
  await reachEnd();
  const months = screen.getAllByText(/^2024年/).map(({ props }) => props.children);
  expect(months).toEqual(["2024年05月", "2024年04月"]);
  // The second page held records, so the end isn't announced yet; that takes the empty third one.
  expect([shows("水费"), shows("停车费"), shows("没有更多了")]).toEqual([false, true, false]);
  await reachEnd();
  expect(shows("没有更多了")).toBe(true);
  await reachEnd();
  await pull();
  await reachEnd();
  // Opening asks for 1, the next two ends for 2 and 3. The third end asks for nothing, as page 3
  // was empty. Pulling starts again at 1, and the end after it asks for 2.
  expect(queries(phone, LIST).map(query => query.get("current"))).toEqual(["1", "2", "3", "1", "2"]);
});

test("a page that leaves room on the screen is followed by the next one, though nothing can be scrolled", async () => {
  const pages = [{ "2024-05": [payment("水费")] }, { "2024-04": [payment("电费")] }];
  open({
    route: "PaymentRecordPage",
    prepare: simulator => {
      for (const data of pages) simulator.answer(LIST, { code: "200", data, times: 1 });
    },
  });
  await pass(1500);
  // The second page isn't fetched ahead; it waits until the end is reached.
  expect(shows("电费")).toBe(false);
  await reachEnd();
  expect([shows("水费"), shows("电费")]).toEqual([true, true]);
});

test("what didn't arrive reads neither as an empty list nor as a part of one, and is asked for again", async () => {
  const phone = open({ route: "PaymentRecordPage" });
  await pass(1500);
  // The first page has arrived by now, so this refusal hits the second.
  phone.answer(LIST, { code: "500", msg: "系统繁忙", times: 1 });
  await reachEnd();
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  // Records that did arrive are hidden after the failure, lest they pass for the whole list.
  expect(shows("停车费")).toBe(false);
  // The delay holds the retry open long enough to check that a pending request doesn't claim an
  // empty list.
  phone.answer(LIST, { code: 200, data: {}, times: 1, delay: 1000 });
  await tap(/点击屏幕重试/);
  expect(shows("暂无数据")).toBe(false);
  await pass(1000);
  expect(shows("暂无数据")).toBe(true);
});

test("a refund names its two sides the other way round", async () => {
  open({ route: "PaymentRecordPage" });
  await pass(1500);
  await tap("退费");
  await pass(1500);
  const labels = ["退款方", "收款人", "退费日期", "退费方式", "缴费渠道", "付款人"];
  // The first four labels must be on the screen and the last two, which belong to a payment, must
  // not.
  expect(labels.filter(shows)).toEqual(labels.slice(0, 4));
  await tap(/^\d+年\d\d月$/);
  expect(shows("停车费")).toBe(true);
});

test("the cashier ends in the record of its order, and all its screens are left together", async () => {
  let top: Navigation | undefined;
  // Each `Step` leaves its `navigation` in `top` when it renders, so that the test can push from
  // outside the components.
  const Step = ({ navigation, route }: ScreenProps<{ place?: number }>) => {
    top = navigation;
    return <Text>第{route.params?.place ?? 0}屏</Text>;
  };
  const phone = show(
    <CommunityStackNavigator
      initialRouteName="Step"
      initialParams={{}}
      screens={{ Step: { screen: () => Step }, ...recordRoutes }}
    />,
    { phone: { os: "android" } },
  );
  // The cast only satisfies the types; `route` may be any name registered above. `act` lets one
  // push settle before the next.
  const go = (route: string, params: object) => act(() => top?.push(route as "PaymentRecordPage", params));
  for (const place of [1, 2, 3]) go("Step", { place });
  const receipt = {
    payTypes: [
      { payType: "微信", payAmount: 35.5 },
      { payType: "预存款", payAmount: 1 },
    ],
    detailNum: 1,
    detailMap: { "2024-05": { countAmount: 36.5, details: [] } },
  };
  // A receipt whose months are still empty offers a refresh instead of its fees.
  phone.answer(DETAIL, { code: "200", data: { ...receipt, detailMap: {} }, times: 1 });
  go("PaymentRecordDetailPage", {
    paySuccess: true,
    xid: "1",
    xqId: "7",
    orderId: "P&1",
    recId: "",
    popValue: 3,
  });
  await pass(1500);
  phone.answer(DETAIL, { code: 200, data: receipt, times: 1 });
  await tap(/点击屏幕刷新/);
  // The ampersand in the order number must be escaped, or it would split the query. The empty
  // `recId` is sent as well, and the refresh repeats the same query.
  expect(queries(phone, DETAIL).map(String)).toEqual(Array(2).fill("orderId=P%261&recId=&xid=1&xqId=7"));
  expect(["支付方式(2)", "￥35.50", "36.5元"].filter(shows)).toHaveLength(3);

  const heard = jest.fn();
  // Listening starts before the tap, since the event is sent while the page is being left.
  const stop = events.listen("payResult", heard);
  await tap("返回");
  await pass(1000);
  stop();
  expect(heard.mock.calls).toEqual([[true]]);
  // The stack is steps 0, 1, 2, 3 and the receipt. Leaving three takes away the receipt, 3 and 2.
  expect(shows("第1屏")).toBe(true);
});
