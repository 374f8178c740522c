/*
 * Tests paying ahead, from the arithmetic of the period to the order that the simulated estate
 * books. The other cases cover a start date that is refused, empty or lost.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, shows, tap, toasts } from "../../../../test/kit";
import { periodEnd } from "./prepayPeriod";

// The month of the start counts in full, whatever the day: three months from 15 November are
// November, December and January, so they end on 31 January. Text that is no date gives undefined.
test.each([
  ["2024年01月01日", 12, "2024年12月31日"],
  ["2024年11月15日", 3, "2025年01月31日"],
  ["2023年12月10日", 3, "2024年02月29日"],
  ["2024年12月1日", 3, "2025年02月28日"],
  ["待定", 3, undefined],
])("from %s, %i months end on %s", (start, months, end) => {
  expect(periodEnd(start, months)).toBe(end);
});

test("a resident pays a year ahead rather than three months, and is charged what they have read", async () => {
  const phone = open({ route: "PrePaymentPage" });
  await pass(1000);
  await tap("3个月");
  await tap("下一步");
  await pass(1000);
  expect(screen.getAllByText(/月账单$/)).toHaveLength(3);
  await pressBackKey();
  await pass(1000);
  await tap("12个月");
  await tap("下一步");
  await pass(1000);
  await tap("选择预缴一年物业管理费减免一个月");
  await tap("停车优惠券");
  const read = screen.getByText(/^¥/);
  await tap("下一步");
  await pass(1000);
  await tap("确定");
  await pass(1000);
  const [order] = phone.estate.ledger.orders;
  // The ledger counts in hundredths of the unit on the screen.
  expect(read).toHaveTextContent(`¥${order.amount / 100}`);
  expect(screen.getByText(`${order.amount / 100}`)).toBeTruthy();
  expect(order.coupons).toHaveLength(1);
  // Twelve different months prove that the second choice replaced the three chosen first.
  expect(new Set(order.fees.map(({ month }) => month)).size).toBe(12);
});

test("a start that didn't arrive isn't an estate without prepayment", async () => {
  const start = "/prepay/params/query";
  const phone = open({
    route: "PrePaymentPage",
    prepare: simulator => simulator.answer(start, { code: "500", msg: "系统繁忙" }),
  });
  await pass(1000);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(screen.queryByText("暂无数据")).toBeNull();
  // A null start is a valid answer, meaning nothing to pay ahead; only this may read as empty.
  phone.answer(start, { data: null });
  await tap(/点击屏幕重试/);
  await pass(1000);
  expect(screen.getByText("暂无数据")).toBeTruthy();
});

test("a start that comes after a payment elsewhere has its promotions beside it", async () => {
  const phone = open({
    route: "PrePaymentPage",
    prepare: simulator => simulator.answer("/prepay/params/query", { lost: true }),
  });
  // Promotions are sought only once there is a start, so none have been asked for before the
  // event.
  await pass(31_000);
  phone.emit("payResult", true);
  await pass(1000);
  expect([shows("开始时间"), shows("优惠活动")]).toEqual([true, true]);
});
