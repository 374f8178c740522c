/*
 * Checks how quotes replace each other when the server answers, refuses, or does only one of the
 * two. A small model gives prepared answers in turn and notes the offers that each price was asked
 * with. The tests look at the quote before, during and after a step, and at whether the change of
 * bills was undone.
 */
import type { ECouponMatch, OfferMatches, PromotionMatch } from "../../../common/payment/offers/matches";
import type { Offers } from "../../../common/payment/offers/Offers";
import type { Accepted, Refused } from "../../../common/Requests";
import type { OrderFeeCalc } from "../OrderFeeCalc";
import { PriceExchange } from "./PriceExchange";
import type { ChosenDues } from "./UnPayListModel";

const dues: ChosenDues = { selectDueList: [{ dueName: "水费", dueTotalAmount: 100 }], totalAmount: 100 };
const promotion = { promId: 1, promGiveUnitAmount: 10 } as PromotionMatch;
const offered = { matchPromList: [promotion] };
const other = { matchEcList: [{ recordId: 2 } as ECouponMatch] };

const refused: Refused = { ok: false, desc: "" };
const accepted = <T>(data: T): Accepted<T> => ({ ok: true, data, reply: {} });

/** A server that answers in turn; undefined is a refusal. */
function serverWith(matches: (OfferMatches | undefined)[], prices: (number | undefined)[]) {
  const priced: Offers[] = [];
  const model = {
    // A list that has run out gives undefined too, so a request beyond the prepared answers is
    // refused.
    async requestUnPayPromotionAndEc() {
      const data = matches.shift();
      return data ? accepted(data) : refused;
    },
    async requestUnPayMoney(_: ChosenDues, offers: Offers) {
      // Noted before the answer is chosen, so refused prices are counted as well.
      priced.push(offers);
      const feePriceAmount = prices.shift();
      return feePriceAmount === undefined ? refused : accepted({ feePriceAmount } as OrderFeeCalc);
    },
  };
  return { exchange: new PriceExchange(model), priced };
}

/**
 * The first offers hold a promotion and the later ones a coupon, so the kind that is there tells
 * which set the quote has.
 */
const seen = ({ quote }: PriceExchange) => ({
  price: quote.fee.feePriceAmount,
  offers: quote.offers.promotions.length > 0 ? "old" : quote.offers.eCoupons.length > 0 ? "new" : "none",
  chosen: quote.offers.selectProms.length,
  isPartial: quote.isPartial === true,
});

/**
 * The state that an undone change has to bring back: the price with the promotion, and the
 * promotion still chosen.
 */
const before = { price: 90, offers: "old", chosen: 1, isPartial: false };

test.each([
  ["both answers", other, [50], { price: 50, offers: "new", chosen: 0, isPartial: false }, "stands", 0],
  ["no price", other, [undefined], before, "undone", 1],
  ["no offers", undefined, [50, 45], { ...before, price: 45, isPartial: true }, "stands", 1],
  ["no offers, and no price with the old ones", undefined, [50, undefined], before, "undone", 2],
])("other bills, a promotion chosen: %s", async (_, matches, prices, after, bills, refusals) => {
  // The beginning uses up 100 and the chosen promotion 90, so a row's own prices answer the change
  // of bills.
  const { exchange, priced } = serverWith([offered, matches], [100, 90, ...prices]);
  await exchange.begin(dues, jest.fn());
  await exchange.toggle(dues, promotion);
  expect(seen(exchange)).toEqual(before);

  const undo = jest.fn();
  // Not awaited yet: the step sets its meanwhile quote before its first wait, so it can be looked
  // at straight away.
  const change = exchange.changeBills(dues, undo);
  expect(exchange.isOpen).toBe(true);
  expect(seen(exchange)).toMatchObject({ price: 0, chosen: 0 });
  expect(await change).toHaveLength(refusals);
  expect(exchange.isOpen).toBe(false);
  expect(seen(exchange)).toEqual(after);
  expect(undo).toHaveBeenCalledTimes(bills === "undone" ? 1 : 0);
  // The first two price requests belong to the beginning and the promotion. The change then asks
  // without offers, and a second time with the old promotion only where the new offers were
  // refused. In the third row, 45 replaces 50 that way.
  expect(priced.slice(2).map(({ selectProms }) => selectProms.length)).toEqual(
    [0, 1].slice(0, prices.length),
  );
});

test.each([
  ["offers", [undefined], [100]],
  ["price", [offered], [undefined]],
])("a beginning without %s leaves nothing chosen, and can be repeated", async (_, matches, prices) => {
  // The first round lacks one answer, and the second has both.
  const { exchange } = serverWith([...matches, offered], [...prices, 100]);
  const undo = jest.fn();
  await exchange.begin(dues, undo);
  expect(undo).toHaveBeenCalled();
  // A price of 100 that came without offers isn't kept either, and isPartial stays set so that a
  // retry can be offered.
  expect(seen(exchange)).toEqual({ price: 0, offers: "none", chosen: 0, isPartial: true });
  await exchange.begin(dues, undo);
  expect(seen(exchange)).toEqual({ price: 100, offers: "old", chosen: 0, isPartial: false });
});

test("an offer that can't be priced isn't taken", async () => {
  const { exchange } = serverWith([offered], [100, undefined, 90]);
  await exchange.begin(dues, jest.fn());
  await exchange.toggle(dues, promotion);
  // The whole quote from before returns, with its price of 100. The promotion is still offered, so
  // the same tap can be made again and gets 90.
  expect(seen(exchange)).toEqual({ ...before, price: 100, chosen: 0 });
  await exchange.toggle(dues, promotion);
  expect(seen(exchange)).toEqual(before);
});
