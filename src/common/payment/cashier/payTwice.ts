import type { Question } from "../../dialogs/Questions";

/** Put before another way to pay is opened, when the money of the first one may still arrive. */
export const payTwice: Question = {
  text: "上一笔付款的结果还未确认，换一种方式支付可能会重复扣款。",
  yes: "继续支付",
  danger: true,
};
