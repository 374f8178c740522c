/*
 * Tests the last screen before the cashier: which offers go together, what remains to pay, and how
 * late or lost replies are handled. Most cases open the page with bills in its params, so that
 * only the offers have to be answered. The race between two looks starts from the hub, because the
 * screen beneath takes part in it.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, shows, tap, tapSlowly, toasts } from "../../../../test/kit";
import { billPacks } from "../../../common/payment/bills/BillPack";

const days = { effDate: "2026-01-01", expDate: "2026-12-31" };
/**
 * `canUseWithEc` is left undefined unless given; with "1" the promotion goes together with a
 * coupon.
 */
const promotion = (promId: number, promTitle: string, promGiveUnitAmount: number, canUseWithEc?: string) => ({
  ...days,
  promId,
  promTitle,
  promInfo: `${promTitle}的规则`,
  promGiveUnitAmount,
  canUseWithEc,
});
const matches = {
  matchPromList: [promotion(1, "独享立减", 60), promotion(2, "早缴立减", 9.9, "1")],
  matchEcList: [
    { ...days, recordId: 7, ecName: "九折券", ecGiveNum: 9, ecGiveUnit: "折", ecGiveUnitAmount: 5.5 },
  ],
};
const pack = (month: number, packTotalMoney: number | string) => ({
  year: 2026,
  month,
  packTotalMoney,
  dueList: [{ dueName: "水费", dueId: month, dueTotalAmount: packTotalMoney }],
});
const house = { xid: "xid-1001", xqId: "unit-7", roomCode: "room-3-1201", popValue: 1 };
/**
 * One total is a string and one a number, and they must still add up: 69.4 + 30.5 = 99.9.
 */
const billsData = billPacks([pack(5, "69.4"), pack(4, 30.5)]);

const MATCH = "/prom/match";

async function openBills(answer: object = { data: matches }) {
  const phone = open({
    route: "UnPaymentPage",
    params: { ...house, billsData },
    prepare: simulator => simulator.answer(MATCH, answer),
  });
  await pass(1000);
  return phone;
}

test("a resident takes offers within their rule, and reads what is left to pay", async () => {
  const phone = await openBills();
  // From 99.9 the early promotion takes 9.9, leaving 90.0, and the coupon 5.5, leaving 84.5.
  expect(screen.getByText("¥99.9")).toBeTruthy();
  await tap("选择早缴立减");
  expect(screen.getByText("¥90.0")).toBeTruthy();
  await tap("九折券");
  expect(screen.getByText("-5.5元")).toBeTruthy();
  expect(screen.getByText("¥84.5")).toBeTruthy();

  // This promotion excludes coupons, so the tap is refused and the sum stays.
  await tap("选择独享立减");
  expect(toasts(phone)).toEqual(["不能与电子券同时使用"]);
  expect(screen.getByText("¥84.5")).toBeTruthy();
  await tap("九折券");
  await tap("选择独享立减");
  // Promotions replace each other: 99.9 - 60 = 39.9, without the earlier 9.9.
  expect(screen.getByText("¥39.9")).toBeTruthy();

  expect(screen.queryByText("早缴立减的规则")).toBeNull();
  // A tap on the title opens the rule and leaves the choice alone.
  await tap("早缴立减");
  expect(screen.getByText("早缴立减的规则")).toBeTruthy();
  expect(screen.getByText("¥39.9")).toBeTruthy();
});

test("offers that didn't arrive are told of, and can be asked for again", async () => {
  const phone = await openBills({ code: "500" });
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试"]);
  // The bills stay payable in full without their offers.
  expect(screen.getByText("¥99.9")).toBeTruthy();
  phone.answer(MATCH, { data: matches });
  await tap(/点击重试/);
  await pass(1000);
  expect(screen.getByText("早缴立减")).toBeTruthy();
});

test("of two looks the older one doesn't bring back a bill that the partner has paid", async () => {
  const BILLS = "replace-pay/query";
  const phone = open({ keyPage: "kfunction_manager_property_payment" });
  await pass(1000);
  await tapSlowly("下一步");
  // Keeps the reply from before the partner's payment, to be served later as the outdated one.
  const { reply } = phone.requests.find(({ url }) => url.includes(BILLS)) ?? {};
  // The hub beneath looks, too.
  phone.answer(BILLS, { ...(reply as object), delay: 2000, times: 2 });
  // The order matters: this event uses up both delayed replies, one for each screen, before the
  // bill is paid. The second event then gets the current bills at once.
  phone.emit("payResult", true);
  phone.partner("pays the house's oldest bill");
  phone.emit("payResult", true);
  await pass(1000);
  const seen = () => [shows("¥974.9"), shows("优惠活动")];
  expect(seen()).toEqual([true, true]);
  // By now the outdated replies have come in, and they must change nothing.
  await pass(3000);
  expect(seen()).toEqual([true, true]);
});

test.each(["due/match", MATCH])(
  "a lost first answer to %s takes nothing away that has come since",
  async path => {
    const phone = open({
      route: "UnPaymentPage",
      prepare: simulator => simulator.answer(path, { lost: true }),
    });
    await pass(1000);
    // The second look succeeds while the first request is still open. Its later failure must
    // neither hide the offers nor raise a toast.
    phone.emit("payResult", true);
    await pass(31_000);
    expect([shows("优惠活动"), toasts(phone)]).toEqual([true, []]);
  },
);
