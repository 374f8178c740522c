/*
 * Exercises how offers are chosen, refused, written into an order and deducted from a sum. The
 * cases share one set of matches, which is possible because each tap returns new offers and leaves
 * the old ones as they were.
 */
import type { ECouponMatch, PromotionMatch } from "./matches";
import { Offers, saysNothingAgainst } from "./Offers";

const promotion = (promId: string, promGiveUnitAmount: number | string, canUseWithEc?: number | string) =>
  ({ promId, promGiveUnitAmount, canUseWithEc }) as PromotionMatch;
const eCoupon = (recordId: string, ecGiveUnitAmount: number | string) =>
  ({ recordId, ecGiveUnitAmount }) as ECouponMatch;

/**
 * The three promotions differ in what they say about e-coupons: 0 forbids them, a missing value
 * leaves it to the service's rule, and "1" allows them.
 */
const alone = promotion("alone", 10, 0);
const silent = promotion("silent", 10);
const open = promotion("open", "9.90", "1");
/**
 * A choice is recognised by object identity, so the tests tap these very objects and no copies.
 */
const [ten, five] = [eCoupon("ten", 10), eCoupon("five", 5.5)];
const matches = { matchPromList: [alone, silent, open], matchEcList: [ten, five] };

test("one promotion and one e-coupon are taken at most, and a second tap gives them back", () => {
  let offers = new Offers(matches).toggled(alone).toggled(open).toggled(ten).toggled(five);
  expect(offers.inOrder).toEqual({
    useProms: [{ promId: "open", promGiveUnitAmount: "9.90", canUseWithEc: "1" }],
    useEcards: [{ recordId: "five", ecGiveUnitAmount: 5.5 }],
  });
  // The server has left it null, and gets it back so.
  expect(offers.toggled(silent).selectProms).toEqual([
    { promId: "silent", promGiveUnitAmount: 10, canUseWithEc: null },
  ]);
  // The tap on `silent` above gave separate offers, so `open` and `five` are still chosen here and
  // these taps give them back. The empty `useEcards` stays because e-coupons were on offer; with
  // no lists at all, the order says nothing.
  offers = offers.toggled(open).toggled(five);
  expect(offers.inOrder).toEqual({ useEcards: [] });
  expect(new Offers({ matchPromList: null }).inOrder).toEqual({});
});

test("what can't be combined is refused from both sides; services differ on a promotion that says nothing", () => {
  // The first three answers have the e-coupon chosen and ask for each promotion; the last three
  // have a promotion chosen and ask for the e-coupon.
  const refusals = (offers: Offers) => [
    ...[alone, silent, open].map(one => offers.toggled(ten).refusal(one)),
    ...[alone, silent, open].map(one => offers.toggled(one).refusal(ten)),
  ];
  const [withCoupon, withPromotion] = ["不能与电子券同时使用", "不能与优惠活动同时使用"];
  expect(refusals(new Offers(matches))).toEqual([
    withCoupon,
    withCoupon,
    undefined,
    withPromotion,
    withPromotion,
    undefined,
  ]);
  expect(refusals(new Offers(matches, saysNothingAgainst))).toEqual([
    withCoupon,
    undefined,
    undefined,
    withPromotion,
    undefined,
    undefined,
  ]);
  // Two promotions never clash, as the second takes the first one's place.
  expect(new Offers(matches).toggled(alone).refusal(open)).toBeUndefined();
});

// In the second row 150.75 - 9.9 - 5.5 leaves "135.35". In the third, 8 - 10 - 5.5 falls below
// zero and becomes 0, while the deductions keep their full amounts. With nothing taken the total
// comes back untouched, still a number.
test.each([
  [99.9, [open], { promMoney: 9.9, eCMoney: 0, payMoney: "90.0" }],
  ["150.75", [open, five], { promMoney: 9.9, eCMoney: 5.5, payMoney: "135.35" }],
  [8, [alone, five], { promMoney: 10, eCMoney: 5.5, payMoney: 0 }],
  [8, [], { promMoney: 0, eCMoney: 0, payMoney: 8 }],
])("of %s yuan offers take their amounts, and never more than there is", (total, taken, amounts) => {
  const offers = taken.reduce((before, offer) => before.toggled(offer), new Offers(matches));
  expect(offers.deductedFrom(total)).toEqual(amounts);
});
