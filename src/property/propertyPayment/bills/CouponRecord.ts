/** What a coupon gives, for what, and when. */
export interface CouponRecord {
  /** "折" for a rate; anything else for an amount in yuan. */
  ecGiveUnit: string;
  ecGiveNum: number | string;
  ecInfo: string;
  /** Epoch milliseconds. */
  effDateLong?: number;
  expDateLong?: number;
  /** What it applies to. */
  accsetName?: string;
}

/** The numbers that the server knows the states of coupons by. */
export type CouponStatus = 0 | 1 | 2;

export const couponTabs: readonly { status: CouponStatus; title: string }[] = [
  { status: 0, title: "未使用" },
  { status: 1, title: "已使用" },
  { status: 2, title: "已过期" },
];
