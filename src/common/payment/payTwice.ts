import type { Question } from "../dialogs/Questions";
import type { BasePage } from "../pages/BasePage";
import type { PayOrder } from "./orders";
import { triesFor } from "./paymentTries";

const payTwice: Question = {
  text: "上一笔付款的结果还未确认，再次支付可能会重复扣款。",
  yes: "继续支付",
  danger: true,
};

/** For whoever has heard nothing of a payment that was made. */
export const payMore: Question = { text: "上一笔付款已支付成功，是否继续支付？", yes: "继续支付" };

/**
 * Whether something may be paid for now. While the money of another payment for it may still arrive, the resident
 * decides. Paying one order again charges nobody twice.
 */
export async function mayPay(
  page: Pick<BasePage, "life" | "asks">,
  paysFor: readonly string[],
  again?: Pick<PayOrder, "orderNo">,
): Promise<boolean> {
  const tries = await page.life.until(triesFor(paysFor));
  return tries.every(({ orderNo }) => again && orderNo === again.orderNo) || page.asks(payTwice);
}
