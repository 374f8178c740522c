import type { Question } from "../../dialogs/Questions";

/** Put before a payment for what may be paid already: its money can still arrive. */
export const payTwice: Question = {
  text: "上一笔付款的结果还未确认，再次支付可能会重复扣款。",
  yes: "继续支付",
  danger: true,
};
