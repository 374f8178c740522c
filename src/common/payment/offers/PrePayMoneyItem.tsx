import type { Yuan } from "../money";
import { AmountLines } from "./AmountLines";

interface Props {
  total: Yuan;
  promotion?: Yuan;
  eCoupon?: Yuan;
}

/** What fees come to, and what offers take off. */
export const PrePayMoneyItem = ({ total, promotion, eCoupon }: Props) => (
  <AmountLines
    lines={[
      ["费用金额：", `${total}元`],
      ["优惠金额：", `-${promotion ?? 0}元`],
      ["券抵扣：", `-${eCoupon ?? 0}元`],
    ]}
  />
);
