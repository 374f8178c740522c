import type { Yuan } from "../../common/payment/money";

/** What the server makes of some fees and the offers chosen for them. */
export interface OrderFeeCalc {
  /** The fees alone. */
  feeInitAmount: Yuan;
  /** What promotions and e-coupons take off. */
  feePromAmount: Yuan;
  feeEccardAmount: Yuan;
  /** What is left to pay; the same sum under both names. */
  feePriceAmount: Yuan;
  feePayAmount: Yuan;
}
