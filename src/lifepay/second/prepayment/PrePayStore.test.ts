/*
 * Tests the store against a fake model whose requests can be made to fail by name. The fixture
 * loads all fees and takes the promotion, and the tests then compare the order that each step
 * leaves. The main point is that a refused request leaves the very same quote object, and that
 * steps begun during another one change nothing.
 */
import type { ECouponMatch, PromotionMatch } from "../../../common/payment/offers/matches";
import type { Refused } from "../../../common/Requests";
import type { OrderFeeCalc } from "../OrderFeeCalc";
import type { CalcCycle } from "./calcCycles";
import type { PrePayFeeItem, PrePayModel } from "./PrePayModel";
import { PrePayStore } from "./PrePayStore";

/**
 * One shared object, so that toBe can show it was passed on untouched.
 */
const refused: Refused = { ok: false, desc: "" };

const fee = (dueName: string, ...dueIds: number[]) =>
  ({ dueName, dueList: dueIds.map(dueId => ({ dueId, dueName, dueTotalAmount: 10 })) }) as PrePayFeeItem;
const promotion = { promId: 1, promGiveUnitAmount: 5 } as PromotionMatch;
const eCoupon = { recordId: 2, ecGiveUnitAmount: 1 } as ECouponMatch;

/** A server with two fees by the month, one of them also by the quarter, at 10 yuan a due. */
async function choosing() {
  // Read at each request, so fail also works on a store that is already loaded.
  let failing = "";
  const answer = async <T>(name: string, data: T) =>
    name === failing ? refused : { ok: true as const, data, reply: {} };
  const model: Pick<PrePayModel, keyof PrePayModel> = {
    house: { xid: "x", xqId: "u", roomCode: "r" },
    requestPrePayment: () =>
      answer(
        "fees",
        new Map<CalcCycle, PrePayFeeItem[]>([
          ["M", [fee("管理费", 1), fee("停车费", 2)]],
          ["Q", [fee("停车费", 3)]],
        ]),
      ),
    // Three months give dues 10, 11 and 12 of 管理费 alone; the monthly 停车费 is gone then, while the
    // quarterly one stays.
    requestPrePaymentWithPeriod: months =>
      answer("fees", [fee("管理费", ...Array.from({ length: months }, (_, index) => 10 + index))]),
    requestPrePayPromotionAndEc: () =>
      answer("offers", { matchPromList: [promotion], matchEcList: [eCoupon] }),
    requestPrePayMoney: (dues, offers) =>
      answer("price", {
        feePayAmount: dues.length * 10 - (offers?.chosen.promotion ? 5 : 0),
      } as OrderFeeCalc),
  };
  const store = new PrePayStore(model);
  await store.load();
  await store.choose(promotion);
  const seen = () => {
    // Without an order all four values are undefined.
    const { totalAmount, dueList, useProms, useEcards } = store.order?.body ?? {};
    return [totalAmount, dueList?.map(({ dueId }) => dueId), useProms?.length, useEcards?.length];
  };
  const fail = (name: string) => {
    failing = name;
  };
  return { store, seen, fail };
}

/**
 * Three dues at 10 yuan less 5 for the promotion make 25 yuan, which is 2500 in the order.
 */
const begun = [2500, [1, 2, 3], 1, undefined];

// Each row names the requests its step makes, in order. Another period puts its cycle last, hence
// due 3 before 10, and drops the promotion, hence 4000 for four dues.
test.each<[string, (store: PrePayStore) => Promise<unknown>, string[], unknown[]]>([
  [
    "another period",
    s => s.choosePeriod("M", 3),
    ["fees", "offers", "price"],
    [4000, [3, 10, 11, 12], undefined, undefined],
  ],
  ["a fee less", s => s.toggleFee("停车费"), ["offers", "price"], [1000, [1], undefined, undefined]],
  ["an e-coupon", s => s.choose(eCoupon), ["price"], [2500, [1, 2, 3], 1, 1]],
  ["no promotion", s => s.choose(promotion), ["price"], [3000, [1, 2, 3], undefined, undefined]],
])("%s: fees, offers and price change together, or not at all", async (_, step, requests, after) => {
  const { store, seen, fail } = await choosing();
  expect(seen()).toEqual(begun);
  for (const request of requests) {
    fail(request);
    const { quote } = store;
    expect(await step(store)).toBe(refused);
    expect(store.quote).toBe(quote);
  }
  fail("");
  // Not awaited: the step marks the store as asking before its first request, so the calls below
  // are ignored. Otherwise a second toggle would undo the first.
  const change = step(store);
  // A second tap, and one on something else.
  await Promise.all([step(store), store.toggleFee("管理费")]);
  expect(await change).toBeUndefined();
  expect(seen()).toEqual(after);
});

test("without a fee there is no order, and a fee comes back in every cycle", async () => {
  const { store, seen } = await choosing();
  await store.toggleFee("停车费");
  await store.toggleFee("管理费");
  expect(store.order).toBeUndefined();
  await store.toggleFee("停车费");
  // Ticking 停车费 once brings back due 2 of the month and due 3 of the quarter, 20 yuan together.
  expect(seen()).toEqual([2000, [2, 3], undefined, undefined]);
});
