import { formatMoneyNumber, type Yuan } from "../../../common/payment/money";
import { listFrom } from "../../../common/replies";
import type { HouseRecord } from "../../../host/HouseRecord";

/** For how long fees are paid in advance. */
interface TimeSelection {
  timeStr: string;
  month: number;
}

export const timeSelection: readonly TimeSelection[] = [
  { timeStr: "3个月", month: 3 },
  { timeStr: "6个月", month: 6 },
  { timeStr: "1年", month: 12 },
  { timeStr: "1年半", month: 18 },
  { timeStr: "2年", month: 24 },
];

export interface PaymentDiscountModel {
  id: number | string;
  name: string;
  discountAmount: Yuan;
}

/** A fee that can be paid in advance, at its price for the months. */
export interface PaymentConfig {
  id: number | string;
  showLable: string;
  money: Yuan;
  isChoice?: boolean;
  /** Discounts of which the resident gets one. */
  coupons?: PaymentDiscountModel[] | null;
  /** Which one, by its place; -1 for none. */
  couponIndex?: number;
  /** A discount that comes off in any case. */
  normalCoupons?: PaymentDiscountModel | null;
}

/** Fees that are to be paid in advance, as they are handed on for the resident's last word. */
export interface Prepayment {
  xid: string;
  unitId: string;
  house: HouseRecord;
  time: TimeSelection;
  paymentConfigs: PaymentConfig[];
}

export const couponOf = ({ coupons, couponIndex = -1 }: PaymentConfig): PaymentDiscountModel | undefined =>
  listFrom(coupons)[couponIndex];

/** All that comes off the price of a fee. */
export const discountsOf = (fee: PaymentConfig): PaymentDiscountModel[] =>
  [fee.normalCoupons, couponOf(fee)].filter(discount => !!discount);

const fenOf = (amounts: Yuan[]): number =>
  amounts.reduce<number>((sum, amount) => sum + formatMoneyNumber(amount), 0);

/** Yuan. */
export const priceOf = (fees: PaymentConfig[]): number => fenOf(fees.map(({ money }) => money)) / 100;

/** What is to pay for fees, and what they cost less, in yuan. */
export function amountsOf(fees: PaymentConfig[]): { payable: number; discount: number } {
  const price = fenOf(fees.map(({ money }) => money));
  const discount = fenOf(fees.flatMap(discountsOf).map(({ discountAmount }) => discountAmount));
  return { payable: Math.max(price - discount, 0) / 100, discount: discount / 100 };
}
