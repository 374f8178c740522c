/*
 * Drives the prepayment page on a simulated phone and checks three sides of it: what the screen
 * shows, what was requested, and what ends up in the ledger. Replies can be rigged with
 * phone.answer, by a part of the request's address, to refuse, delay or alter them. Time is moved
 * on with pass, so a tap made without it can meet a step that is still under way; several tests
 * rest on that. The partner's calls change the estate behind the page's back.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { payBy } from "../../../../test/cashiers";
import {
  open,
  openOn,
  pass,
  pressBackKey,
  shows,
  tap,
  tapOnHost,
  tapSlowly,
  toasts,
} from "../../../../test/kit";

const FEES = "/prepay/due/match/v2";

async function openPrepayment(prepare?: (phone: Simulator) => void) {
  const phone = open({ route: "NewPrePayPage", phone: { os: "android" }, prepare });
  await pass(1500);
  // Opening the page asks for the fees once per cycle, with monthNum 0, so the tests cut off the
  // first five entries and compare what later choices asked for. It is a function because requests
  // keep coming in.
  const months = () =>
    phone.requests.filter(({ url }) => url.includes(FEES)).map(({ url }) => /monthNum=(\d+)/.exec(url)?.[1]);
  return { phone, months };
}

const marked = (name: string) => screen.getByLabelText(`选择${name}`).props.accessibilityState.checked;
const isPeriod = (label: string) =>
  screen.getByRole("radio", { name: label }).props.accessibilityState.checked;
const turnWheel = (actionName: string) =>
  fireEvent(screen.getByRole("adjustable"), "accessibilityAction", { nativeEvent: { actionName } });

test("a resident pays some months ahead, and is charged what they have read", async () => {
  const { phone, months } = await openPrepayment();
  expect(screen.getAllByText(/^预缴周期/)).toHaveLength(5);
  await tap(/已选费用项/, "预缴周期(月)");
  expect(isPeriod("1年")).toBe(true);
  await tap("更多");
  await pass(500);
  // The wheel opens at the 12 months chosen at first, so one step makes 13.
  turnWheel("increment");
  await tap("确定");
  await pass(1500);
  expect(isPeriod("13个月>>")).toBe(true);
  await tap("6个月");
  await pass(1500);
  // The query throws unless a radio is called 更多 again, so this also shows that the label 13个月>>
  // is gone.
  expect(isPeriod("更多")).toBe(false);
  expect(months().slice(5)).toEqual(["13", "6"]);

  await tap("收起");
  await tap(/已选费用项/, "预缴周期(取暖季)");
  await tap("选择采暖费");
  await pass(1500);
  expect(marked("采暖费")).toBe(false);
  await tap("选择单次缴费满1000元立减30元");
  await pass(1000);
  await tap("停车优惠券");
  await pass(1000);
  const read = screen.getByText(/^¥/);
  await tap("支付");
  await pass(1000);
  await payBy("微信支付");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  const [order] = phone.estate.ledger.orders;
  // The ledger counts in hundredths of a yuan, the page in yuan.
  expect(read).toHaveTextContent(`¥${order.amount / 100}`);
  expect(order).toMatchObject({ paid: true, coupons: [{ ecName: "停车优惠券" }] });
  expect(new Set(order.fees.map(({ dueName }) => dueName))).not.toContain("采暖费");
  expect(toasts(phone)).toEqual([]);
});

test.each(["微信支付", "支付宝"])(
  "who has paid ahead in %s may do so again without a question",
  async way => {
    const { phone } = await openPrepayment();
    const payAhead = async () => {
      await tap("支付");
      await pass(1000);
      await payBy(way);
      await tapOnHost(phone, "立即支付");
      await pass(1000);
      expect(screen.getByText("交易详情")).toBeTruthy();
    };
    await payAhead();
    openOn(phone, { route: "NewPrePayPage" });
    await pass(1500);
    await payAhead();
    expect(phone.estate.ledger.orders.map(({ paid }) => paid)).toEqual([true, true]);
  },
);

test("while a choice is being priced nothing is paid, and one that has no price is taken back", async () => {
  const { phone, months } = await openPrepayment();
  await tap(/已选费用项/, "预缴周期(季)");
  const before = screen.getByText(/^¥/).props.children;
  phone.answer("calcOrderFee", { code: "500", msg: "系统繁忙", delay: 500 });
  // Two quarters are asked for as monthNum 6. Pricing is held back for 500 ms, so the next two
  // taps fall into the running step and must do nothing.
  await tap("2个季度");
  await tap("支付");
  await tap("选择停车费");
  await pass(2000);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(months().slice(5)).toEqual(["6"]);
  // The refused step leaves the earlier quote in place: four quarters, and 停车费 still ticked
  // because its tap was ignored.
  expect([isPeriod("4个季度"), marked("停车费")]).toEqual([true, true]);
  expect(screen.getByText(/^¥/).props.children).toEqual(before);
});

test("a coupon that the partner uses up meanwhile is given back, and the rest of the choice stays", async () => {
  const { phone } = await openPrepayment();
  await tap(/已选费用项/, "预缴周期(月)");
  await tapSlowly("3个月", "停车优惠券", "支付");
  phone.partner("uses a coupon up", "停车优惠券");
  await payBy("微信支付");
  expect(toasts(phone)).toEqual(["优惠已失效，请重新选择"]);
  // Of the fees nobody needs to hear again.
  phone.answer("calcCycle=M", { code: 500 });
  await pressBackKey();
  await tapSlowly("确认");
  // The three months survive because looking again renews offers and price only.
  expect(isPeriod("3个月")).toBe(true);
  await tapSlowly("支付");
  await payBy("微信支付");
  await tapOnHost(phone, "立即支付");
  expect(phone.estate.ledger.orders).toMatchObject([{ paid: true, coupons: [] }]);
});

test("of two looks at the offers the newer one counts, though the older one is there first", async () => {
  const { phone } = await openPrepayment();
  await tapSlowly("停车优惠券");
  // The older look is answered with 9.9 after one second, the newer one after two. The older one
  // is put in place first, so the newer finds another quote than it began with and looks once
  // more. That last look has neither the used coupon nor the rigged price.
  phone.answer("calcOrderFee", { code: "200", data: { feePayAmount: 9.9 }, delay: 1000 });
  phone.answer("calcOrderFee", { delay: 2000 });
  phone.emit("payResult", true);
  await pass(100);
  phone.partner("uses a coupon up", "停车优惠券");
  phone.emit("payResult", true);
  await pass(5000);
  expect([shows("停车优惠券"), shows("¥9.9")]).toEqual([false, false]);
});

test("the code of a success may be a text or a number", async () => {
  const { phone } = await openPrepayment();
  phone.answer(FEES, { code: 200, data: [] });
  phone.answer("prom/match", { code: 200, data: {} });
  phone.answer("calcOrderFee", { code: 200, data: { feePayAmount: 9.9 } });
  await tap(/已选费用项/, "预缴周期(季)");
  await tap("2个季度");
  await pass(1000);
  expect(screen.getByText("¥9.9")).toBeTruthy();
});

test("offers that exclude each other are refused, and the service hears of those given back", async () => {
  const { phone } = await openPrepayment();
  await tap("选择物业管理费95折");
  await pass(1000);
  await tap("停车优惠券");
  expect(toasts(phone)).toEqual(["不能与优惠活动同时使用"]);
  await tap("选择物业管理费95折");
  await pass(1000);
  expect(marked("物业管理费95折")).toBe(false);
  // The price request carries one entry in each list even when no offer is chosen.
  expect(phone.requests.at(-1)?.body).toMatchObject({ useProms: [{}], useEcards: [{}] });
});

test.each([
  ["all refused", { code: "500", times: 5 }],
  ["one of them lost", { lost: true }],
])("fees that didn't arrive say so, and come with the next try: %s", async (_, answer) => {
  const { phone } = await openPrepayment(simulator => simulator.answer(FEES, answer));
  await pass(40_000);
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试"]);
  // The rigged replies are used up by now, so the same load succeeds.
  await tap(/点击屏幕重试/);
  await pass(1500);
  expect(screen.getByText("预缴周期(月)")).toBeTruthy();
});
