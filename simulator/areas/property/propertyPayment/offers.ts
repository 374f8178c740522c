/*
 * Defines the promotions and e-coupons and works out what they take off a payment. Each offer
 * carries its own off function, and a result of 0 means that it doesn't fit, which both
 * matchOffers and priceOf rely on. matchOffers suggests offers for the chosen fees; priceOf then
 * checks what the resident picked and computes the sum, throwing a Refusal if the choice can't
 * stand. Sums are whole fen until a reply is made.
 */
import { DateFormat } from "../../../../src/common/DateFormat";
import { yuan } from "../../../estate/replies/money";
import { Refusal } from "../../../estate/service";
import { type Fee, feesIn, isOwed, monthNumber, owedOf, thisMonth } from "./fees";
import type { Ledger } from "./ledger";

interface Offer {
  /** What it takes off the price of these fees, in fen; 0: it isn't for them. */
  off(fees: Fee[]): number;
  begins: Date;
  ends: Date;
}

export interface Promotion extends Offer {
  promId: number;
  promTitle: string;
  promInfo: string;
  /**
   * Comes as a number or a text, so it has to go through Number before it is compared.
   */
  canUseWithEc: number | string;
}

/** Unused, used, expired. */
type ECouponStatus = 0 | 1 | 2;

export interface ECoupon extends Offer {
  recordId: string;
  ecName: string;
  ecInfo: string;
  ecGiveNum: number | string;
  ecGiveUnit: "元" | "折";
  /** For what it is. */
  accsetName?: string;
  status: ECouponStatus;
}

/**
 * Local midnight on a date some months from now. Date 0 is the last day of the month before: in
 * March, day(2, 0) is 30 April.
 */
const day = (months: number, date: number): Date => {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth() + months, date);
};

/**
 * Leaves out fees that are paid already, so that no discount is given on them.
 */
const named = (fees: Fee[], name: string): Fee[] => fees.filter(fee => fee.dueName === name && isOwed(fee));

const FEE = "物业管理费";

export const promotions = (): Promotion[] => [
  {
    promId: 501,
    promTitle: "单次缴费满1000元立减30元",
    promInfo: "一次缴清的账单合计满1000元，立减30元，可与电子券同时使用。",
    canUseWithEc: "1",
    // The limit is 1000 yuan in fen, measured on what is owed before any offer.
    off: fees => (owedOf(fees) >= 100_000 ? 3000 : 0),
    begins: day(-1, 1),
    ends: day(2, 0),
  },
  {
    promId: 502,
    promTitle: "物业管理费95折",
    promInfo: "所缴账单中的物业管理费享95折，不可与电子券同时使用。",
    canUseWithEc: 0,
    // Five per cent is a twentieth, rounded down to whole fen: 28640 gives 1432.
    off: fees => Math.floor(owedOf(named(fees, FEE)) / 20),
    begins: day(0, 1),
    ends: day(1, 0),
  },
  {
    promId: 503,
    promTitle: "预缴一年物业管理费减免一个月",
    promInfo: "一次预缴满12个月的物业管理费，减免其中1个月。",
    canUseWithEc: 1,
    off(fees) {
      // This month and arrears don't count, only later months. With twelve of them the first one's
      // sum comes off: 28640 of 343680.
      const ahead = named(fees, FEE).filter(fee => monthNumber(fee) > thisMonth());
      return ahead.length >= 12 ? ahead[0].owed : 0;
    },
    begins: day(-2, 1),
    ends: day(10, 0),
  },
];

const amountCoupon = (recordId: string, fen: number, status: ECouponStatus, accsetName = FEE) => ({
  recordId,
  ecName: `${accsetName}抵用券`,
  ecInfo: `抵扣${accsetName}${fen / 100}元`,
  ecGiveNum: fen / 100,
  ecGiveUnit: "元" as const,
  accsetName,
  status,
  // Never takes off more than is owed for its kind of fee: a coupon of 1000 fen takes 1000 from
  // 28640, but 800 from 800, and 0 if there is no such fee.
  off: (fees: Fee[]) => Math.min(fen, owedOf(named(fees, accsetName))),
  begins: day(status === 2 ? -6 : -1, 1),
  ends: day(status === 2 ? -3 : 3, 0),
});

/**
 * ec-303 is sent without accsetName but still works for water alone, because its off keeps the
 * name that amountCoupon was given.
 */
export const eCoupons = (): ECoupon[] => [
  amountCoupon("ec-301", 1000, 0),
  {
    recordId: "ec-302",
    ecName: "停车优惠券",
    ecInfo: "停车费享9折",
    ecGiveNum: "9",
    ecGiveUnit: "折",
    accsetName: "停车费",
    status: 0,
    // Ten per cent off, rounded down: 15000 fen of parking gives 1500.
    off: fees => Math.floor(owedOf(named(fees, "停车费")) / 10),
    begins: day(0, 1),
    ends: day(2, 0),
  },
  { ...amountCoupon("ec-303", 550, 0, "水费"), accsetName: undefined },
  amountCoupon("ec-290", 2000, 1),
  amountCoupon("ec-291", 500, 1, "公摊电费"),
  amountCoupon("ec-280", 1500, 2),
];

const dates = ({ begins, ends }: Offer) => ({
  effDate: DateFormat.formatDate(begins.getTime(), "yyyy-MM-dd"),
  expDate: DateFormat.formatDate(ends.getTime(), "yyyy-MM-dd"),
});

/**
 * Without fees, as in promotionList, each off gives 0, so the record shows no saving yet.
 */
const promotionRecord = (promotion: Promotion, fees: Fee[] = []) => {
  const { promId, promTitle, promInfo, canUseWithEc } = promotion;
  const promGiveUnitAmount = yuan(promotion.off(fees));
  return { promId, promTitle, promInfo, canUseWithEc, promGiveUnitAmount, ...dates(promotion) };
};

/** All promotions of the community, whatever a house is about to pay. */
export const promotionList = ({ promotions }: Ledger) => promotions.map(one => promotionRecord(one));

export const couponsWith = ({ eCoupons }: Ledger, status: unknown): ECoupon[] =>
  eCoupons.filter(one => one.status === Number(status));

/** The promotions and the resident's e-coupons for what is about to be paid. */
export function matchOffers(ledger: Ledger, { dueList }: { dueList?: { dueId?: unknown }[] }) {
  // An unknown dueId is refused here. Without a dueList there are no fees, so both lists come back
  // empty. Offers are tested one by one, so the lists may hold a pair that priceOf refuses, such
  // as promotion 502 with ec-301.
  const fees = feesIn(ledger, dueList);
  return {
    matchPromList: ledger.promotions.filter(one => one.off(fees) > 0).map(one => promotionRecord(one, fees)),
    matchEcList: couponsWith(ledger, 0)
      .filter(one => one.off(fees) > 0)
      .map(one => {
        const { recordId, ecName, ecInfo, ecGiveNum, ecGiveUnit } = one;
        const ecGiveUnitAmount = one.off(fees) / 100;
        return { recordId, ecName, ecInfo, ecGiveNum, ecGiveUnit, ecGiveUnitAmount, ...dates(one) };
      }),
  };
}

/** What a request says the resident has chosen. Some screens send an empty entry for nothing. */
export interface Choices {
  useProms?: { promId?: unknown }[];
  useEcards?: { recordId?: unknown }[];
}

interface Price {
  fees: number;
  promotion: number;
  eCoupon: number;
  pay: number;
  /** The coupons that it takes. */
  coupons: ECoupon[];
}

/** What fees come to, in fen, with at most one promotion and one e-coupon that go together. */
export function priceOf(ledger: Ledger, fees: Fee[], { useProms = [], useEcards = [] }: Choices = {}): Price {
  // Entries without an id vanish here: [{}] becomes an empty list, which counts as no choice.
  const promIds = useProms.flatMap(({ promId }) => promId ?? []).map(String);
  const cardIds = useEcards.flatMap(({ recordId }) => recordId ?? []).map(String);
  const proms = ledger.promotions.filter(({ promId }) => promIds.includes(String(promId)));
  const coupons = couponsWith(ledger, 0).filter(({ recordId }) => cardIds.includes(recordId));
  // With nothing chosen, every is true and the lengths are 0, so the plain price goes through. An
  // unknown id, a used coupon or the same id sent twice makes the lengths differ and is refused.
  const fit = [...proms, ...coupons].every(offer => offer.off(fees) > 0);
  if (!fit || proms.length !== promIds.length || coupons.length !== cardIds.length)
    throw new Refusal("500", "优惠已失效，请重新选择");
  if (proms.length > 1 || coupons.length > 1)
    throw new Refusal("500", "每次缴费限用一个优惠活动和一张电子券");
  // One promotion that doesn't go with e-coupons is enough to refuse the pair; 1 and "1" both
  // allow it.
  if (coupons.length > 0 && proms.some(({ canUseWithEc }) => Number(canUseWithEc) === 0))
    throw new Refusal("500", "该优惠活动不能与电子券同时使用");
  // Both savings are worked out on the full fees, not one after the other. Four months of 28640
  // make 114560; promotion 501 takes 3000 and ec-301 1000, which leaves 110560.
  const [promotion, eCoupon] = [proms, coupons].map(offers =>
    offers.reduce((sum, offer) => sum + offer.off(fees), 0),
  );
  const total = owedOf(fees);
  // The sum to pay stops at 0. Nothing is marked as used here; the coupons are handed back to the
  // caller.
  return { fees: total, promotion, eCoupon, pay: Math.max(total - promotion - eCoupon, 0), coupons };
}
