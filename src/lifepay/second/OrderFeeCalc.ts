import type { Yuan } from "../../common/payment/money";
import { type Answer, NO_REPLY, post, type SuccessRule } from "../../common/Requests";

/** What the server makes of some fees and the offers chosen for them. */
export interface OrderFeeCalc {
  /** The fees alone. */
  feeInitAmount: Yuan;
  /** What promotions and e-coupons take off. May be left out where that is nothing. */
  feePromAmount?: Yuan;
  feeEccardAmount?: Yuan;
  /** What is left to pay; the same sum under both names. */
  feePriceAmount: Yuan;
  feePayAmount: Yuan;
}

/** Has some fees priced. An answer without the sum to pay is none: it must not pass for a price of 0. */
export async function askOrderFee(
  address: string,
  fees: object,
  toPay: "feePriceAmount" | "feePayAmount",
  rule?: SuccessRule,
): Promise<Answer<OrderFeeCalc>> {
  const answer = await post<OrderFeeCalc>(address, fees, rule);
  const hasPrice = answer.ok && (answer.data?.[toPay] ?? "") !== "";
  return answer.ok && !hasPrice ? { ok: false, desc: NO_REPLY } : answer;
}
