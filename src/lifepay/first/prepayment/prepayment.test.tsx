/*
 * Drives the prepayment screens through the simulated phone, from the choice of months and fees to
 * the order that is paid. Replies are set up per path with answer, taps and passing time move the
 * screens on, and the checks read the texts on screen, the toasts and the requests sent. Time
 * moves just by pass, so a wait that is left out would check a screen before its reply is in. A
 * reply set after opening applies to later requests.
 */
import { screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { payBy } from "../../../../test/cashiers";
import { open, pass, pressBackKey, sentTo, tap, tapOnHost, toasts } from "../../../../test/kit";
import type { HostCallback } from "../../../host/hostModule";
import type { PaymentConfig } from "./PaymentConfig";

const FEES = "payment/predeposits";
const DETAIL = "predeposit/detail";
/**
 * The amount may be a number or a string, since replies use both forms and the sums have to cope
 * with either.
 */
const fee = (id: number, name: string, calAmount: number | string) => ({ id, name, calAmount });

/**
 * The answers in prepare have to be in place before the screen opens, because it asks for fees at
 * once.
 */
async function openPrepayment(prepare?: (phone: Simulator) => void) {
  const phone = open({ route: "LifePaymentPage", prepare });
  await pass(2000);
  return phone;
}

/**
 * Months are radio buttons, as one excludes the others, while fees are checkboxes.
 */
const isSelected = (name: string) => screen.getByRole("radio", { name }).props.accessibilityState.checked;
const isChecked = (name: RegExp) =>
  screen.getByRole("checkbox", { name }).props.accessibilityState?.checked === true;

test("a resident pays half a year ahead, at the price they have read", async () => {
  const phone = await openPrepayment();
  // A year is preselected, so a price is asked for before the resident touches anything.
  expect(isSelected("1年")).toBe(true);
  await tap("6个月");
  await pass(500);
  expect([isSelected("1年"), isSelected("6个月")]).toEqual([false, true]);
  await tap("可预存费用");
  await tap(/^预存（/);
  await pass(1000);
  expect(screen.getByText("预存6个月")).toBeTruthy();
  // The price is noted before paying and compared with the order afterwards. The ledger counts in
  // hundredths of a yuan, hence the division by 100.
  const read = screen.getByText(/^¥/);
  await tap("支付");
  await pass(1000);
  await payBy("支付宝");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  const [order] = phone.estate.ledger.orders;
  expect(read).toHaveTextContent(`¥${order.amount / 100}`);
  // Six different months among the order's fees show that the half year was booked month by month.
  expect([order.paid, new Set(order.fees.map(({ month }) => month)).size]).toEqual([true, 6]);
  // Past all of prepayment, to the screen that led here.
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText("预存费用")).toBeNull();
});

test("fees are chosen one by one or all at once, and each keeps its own discounts", async () => {
  const phone = await openPrepayment(simulator => {
    // The details come in another order than the fees, and one id is a string. Discounts must thus
    // be matched by id, not by place or strict type.
    simulator.answer(FEES, { data: { list: [fee(7, "水费", 100), fee(12, "电费", "0.5")] } });
    simulator.answer(DETAIL, {
      data: [
        { id: "12", comPaymentDiscountModel: { id: 40, name: "线上立减", discountAmount: "0.1" } },
        { id: 7, paymentDiscountModels: [{ id: 31, name: "九折", discountAmount: 10 }] },
      ],
    });
  });
  await tap("水费");
  // The row for all fees is checked once the last single fee is, and not before.
  expect(isChecked(/可预存费用/)).toBe(false);
  await tap("电费");
  expect(isChecked(/可预存费用/)).toBe(true);
  expect(screen.getByText("¥100.5")).toBeTruthy();
  await tap("预存（2）");
  await pass(1000);
  expect(sentTo(phone, DETAIL)).toMatchObject([{ ids: "7,12", month: 12 }]);
  // 100 and 0.5 make 100.5; 10 comes off the water and 0.1 off the electricity, so 10.1 is saved
  // and 90.4 is left.
  expect([screen.getByText("¥90.4"), screen.getByText("优惠:¥10.1")]).toHaveLength(2);
  // Electricity has just the discount that comes off in any case, so there is nothing to pick.
  await tap("电费");
  expect(toasts(phone)).toEqual(["暂无优惠"]);
});

test("another house starts anew, for as many months, and only with houses of this community", async () => {
  const phone = await openPrepayment(({ host }) => host.account.setHousing("several"));
  await tap("6个月");
  await pass(500);
  await tap("可预存费用");
  // The refused request for two years must leave the half year selected, which the last request
  // below confirms by asking for 6 months again.
  phone.answer(FEES, { code: "500", msg: "系统繁忙" });
  await tap("2年");
  // The delay keeps the new house's fees on their way, so the state in between can be checked.
  phone.answer(FEES, { delay: 1000 });
  await tap("锦绣花园3栋1201");
  expect(screen.queryByText(/云溪谷/)).toBeNull();
  await tap("锦绣花园8栋302");
  // While the fees load no month counts as selected and the old house's fees are gone, so nobody
  // can pay them for the new house.
  expect([isSelected("6个月"), screen.queryByText("可预存费用")]).toEqual([false, null]);
  await tap("预存（0）");
  await pass(1500);
  expect(isSelected("6个月")).toBe(true);
  expect(sentTo(phone, FEES).map(({ roomCode, month }) => [roomCode, month])).toEqual([
    ["room-3-1201", 12],
    ["room-3-1201", 6],
    ["room-3-1201", 24],
    ["room-8栋-302", 6],
  ]);
  // The same button complains about the month while fees load, and about the missing choice once
  // they are there.
  await tap("预存（0）");
  expect(toasts(phone)).toEqual(["系统繁忙", "请选择预存月份", "您没有选择预存的费用"]);
});

test("what doesn't arrive says so, and can be tried again", async () => {
  const phone = await openPrepayment(simulator => simulator.answer(FEES, { code: "500", msg: "系统繁忙" }));
  // A reply without a list counts as having no fees, not as a failure.
  phone.answer(FEES, { data: {} });
  await tap(/点击重试/);
  await pass(500);
  expect(screen.getByText("暂无可预存费用")).toBeTruthy();
  await tap("预存（0）");
  phone.answer(FEES, { lost: true });
  await tap("2年");
  // No answer comes at all, so time has to run on until the request is given up. The selection
  // then stays at the year that was last loaded.
  await pass(40_000);
  expect([isSelected("1年"), isSelected("2年")]).toEqual([true, false]);
  expect(toasts(phone)).toEqual(["系统繁忙", "暂无可预存费用", "请求失败，请稍后重试"]);
});

test.each([
  { route: "LifePaymentPage" },
  { route: "LifePrePayDiscount" },
  { route: "PayCheckScene", params: { amount: "86.00" } },
] as const)("in $route an expired login reads so", async opening => {
  const desc = "登录已过期，请重新登录";
  const prepare = (phone: Simulator) =>
    phone.answer("NetworkManager.request", { error: { code: "401", desc } });
  const phone = open({ ...opening, prepare });
  await pass(2000);
  // Exactly one toast: an expired login must not be reported twice on the way up.
  expect(toasts(phone)).toEqual([desc]);
});

test("a resident without a house here is told so, also when the host could say it only the second time", async () => {
  const phone = await openPrepayment(({ host }) => {
    // The single entry is popped for the first call, which fails. After that the list is empty and
    // the fallback answers with no houses.
    const answers: Parameters<HostCallback>[] = [['{"desc":"网络连接失败"}']];
    host.modules.NetworkManager.fecthRoomList = (_, answer) => answer(...(answers.pop() ?? [null, "[]"]));
  });
  await tap(/点击屏幕重试/);
  await pass(500);
  expect(screen.getByText("暂无房屋数据")).toBeTruthy();
  await tap("预存（0）");
  expect(toasts(phone).at(-1)).toBe("请选择预存月份");
});

const discounts = [
  { id: 31, name: "减免一月", discountAmount: 10 },
  { id: 32, name: "九折", discountAmount: "30.5" },
];

// The price is 300 and 5 comes off in any case: with 10 more 285 is left, with 30.5 more 264.5,
// without a coupon 295. A price of 20 is less than 35.5, so 0 is charged, not a negative sum.
test.each<[string, Partial<PaymentConfig>, string, number, string]>([
  ["the first discount", {}, "减免一月", 285, "31"],
  ["another one", {}, "九折", 264.5, "32"],
  ["more than the price", { money: "20" }, "九折", 0, "32"],
  ["none to choose", { coupons: null }, "水费", 295, "0"],
])("what is charged with %s", async (_, changed, choice, amount, ids) => {
  const water = { id: 7, showLable: "水费", money: 300, coupons: discounts };
  const normalCoupons = { id: 40, name: "线上立减", discountAmount: 5 };
  const phone = open({
    route: "PaymentSurePage",
    params: {
      house: { rid: "room-3-1201", address: "锦绣花园3栋1201" },
      time: { timeStr: "1年", month: 12 },
      paymentConfigs: [{ ...water, normalCoupons, ...changed }],
    },
  });
  await pass(1000);
  await tap("水费");
  await tap(choice);
  expect(screen.getByText(`¥${amount}`)).toBeTruthy();
  await tap("支付");
  await pass(1000);
  await payBy("支付宝");
  await pass(500);
  expect(sentTo(phone, "house/pay")).toMatchObject([
    { amount, asIds: "7", preDepositDiscountIds: ids, preDepositMonth: 12, roomCode: "room-3-1201" },
  ]);
});

const OFFERS = "payment/discounts";

test("the office's offers read as they are meant", async () => {
  const term = { preMonth: 12, beginTimeDesc: "2019-01-01", endTimeDesc: "2019-12-31" };
  // The third offer has its kind as a string, which savingOf doesn't accept. Its headline stays
  // empty, while its term is shown like the others, which makes three.
  const offers = [
    { name: "甲", preType: 1, preTypeValue: 1, ...term },
    { name: "乙", preType: 2, preTypeValue: 9.5, ...term },
    { name: "丙", preType: "1", preTypeValue: 7, ...term },
  ];
  const phone = open({
    route: "LifePrePayDiscount",
    prepare: simulator => simulator.answer(OFFERS, { code: "500", msg: "系统繁忙" }),
  });
  await pass(1000);
  // A failed request must not read as an office without offers.
  expect([toasts(phone), screen.queryByText("不存在优惠数据")]).toEqual([["系统繁忙"], null]);
  phone.answer(OFFERS, { data: offers });
  await tap(/点击屏幕重试/);
  await pass(500);
  expect([screen.getByText("减免1月"), screen.getByText("9.5折")]).toHaveLength(2);
  expect(screen.queryByText(/7月|7折/)).toBeNull();
  expect(screen.getAllByText("2019.01.01 - 2019.12.31")).toHaveLength(3);
});

test("an office without offers says so", async () => {
  open({ route: "LifePrePayDiscount", prepare: simulator => simulator.answer(OFFERS, { data: [] }) });
  await pass(1000);
  expect(screen.getByText("不存在优惠数据")).toBeTruthy();
});
