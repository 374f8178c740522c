import { formatMoneyNumber, type Yuan } from "../../../../common/payment/money";
import { listFrom } from "../../../../common/replies";

/** A fee that an order has paid. */
export interface PaidFeeItem {
  id: string | number;
  name: string;
  amount?: Yuan;
  /** The same before discounts. */
  amountShould?: Yuan;
  timeStr?: string;
  formula?: string;
  calcText?: string;
  dosage?: number | string;
  /** 2: what the resident had paid in advance has settled it. */
  preDeposit?: number | string;
}

/** What has become of an order, its fees by month. */
export interface PaidOrderDetail {
  orderNo?: string;
  orderName?: string;
  amount?: Yuan;
  /** The discount of a bill. */
  amountDiscount?: Yuan;
  /** The discount of a scanned merchant's order. */
  ticketAt?: Yuan;
  /** What was paid in the end, where the server tells. */
  transAt?: Yuan;
  recipient?: string;
  userName?: string;
  userTypeStr?: string;
  roomName?: string;
  timeStr?: string;
  statusStr?: string;
  payTypeStr?: string;
  asList?: { month: string; list?: PaidFeeItem[] | null }[] | null;
}

export const isGiven = (value: unknown): boolean => (value ?? "") !== "";

/** Until then an order has no day of payment. */
export const isPaid = ({ timeStr, statusStr }: PaidOrderDetail): boolean =>
  isGiven(timeStr) && statusStr !== "待支付";

/** Servers also send 0 for a sum that they don't know. */
const known = (sum?: Yuan): Yuan | undefined => (isGiven(sum) && sum !== 0 ? sum : undefined);

export const paidSum = ({ transAt, amount }: PaidOrderDetail): Yuan | undefined =>
  known(transAt) ?? (isGiven(amount) ? amount : undefined);

/** The price and what was taken off it; nothing without a discount. */
export function discountOf({ amount, amountDiscount, ticketAt }: PaidOrderDetail, isScanned: boolean) {
  const discount = isScanned ? ticketAt : amountDiscount;
  if (formatMoneyNumber(discount) <= 0) return undefined;
  const price = known(amount);
  return { price: price === undefined ? "" : `${price}元`, discount: `${isScanned ? "-" : ""}${discount}元` };
}

/** A month that comes twice keeps its first place and its later fees. */
export const feesByMonth = ({ asList }: PaidOrderDetail): { month: string; data: PaidFeeItem[] }[] =>
  Array.from(
    new Map(listFrom(asList).map(({ month, list }) => [month, listFrom(list)])),
    ([month, data]) => ({
      month,
      data,
    }),
  );
