import { DateFormat } from "../../../../src/common/DateFormat";
import { payWays } from "../../../../src/common/payment/payTypes";
import { people } from "../../../estate/home/people";
import { yuan } from "../../../estate/replies/money";
import { Refusal } from "../../../estate/service";
import { houseOf } from "../../../host/houses";
import { type Fee, monthNumber } from "./fees";
import type { Ledger } from "./ledger";
import type { Order } from "./orders";

/** Money that the office has received, or given back. All sums are whole fen. */
export interface Receipt {
  recId: string;
  orderId?: string;
  refund: boolean;
  roomCode: string;
  dueName: string;
  /** "2024-05-12 10:20:00". */
  time: string;
  amount: number;
  /** How it was paid: mostly in one way. */
  ways: [name: string, amount: number][];
  lines: (Pick<Fee, "year" | "month" | "dueName"> & { amount: number })[];
}

const wayName = (payType: number): string =>
  payWays.find(way => way.payType === payType)?.name ?? (payType === 3 ? "银行转账" : "优惠抵扣");

/** What it is for, in a few words. */
export const titleOf = (fees: Pick<Fee, "dueName">[]): string => {
  const names = [...new Set(fees.map(({ dueName }) => dueName))];
  return names.length > 1 ? `${names[0]}等${names.length}项` : names[0];
};

/** The receipt for an order that has just been paid. What offers took off is missing on its first lines. */
export function receiptFor(order: Order): Receipt {
  const { orderNo, roomCode, amount, payType, fees } = order;
  let off = fees.reduce((sum, { owed }) => sum + owed, 0) - amount;
  const lines = fees.map(({ year, month, dueName, owed }) => {
    const less = Math.min(off, owed);
    off -= less;
    return { year, month, dueName, amount: owed - less };
  });
  return {
    recId: `R${orderNo}`,
    orderId: orderNo,
    refund: false,
    roomCode,
    dueName: titleOf(fees),
    time: DateFormat.currentDate(),
    amount,
    ways: [[wayName(payType), amount]],
    lines,
  };
}

/** How many months a page of the records has. */
const PAGE = 6;

const monthKey = ({ year, month }: Pick<Fee, "year" | "month">): string =>
  `${year}-${String(month).padStart(2, "0")}`;

/** A page of a house's receipts and refunds: whole months by their names, the newest first, and in the end none. */
export function receiptPage({ receipts }: Ledger, roomCode: string, page: number) {
  const months: Record<string, object[]> = {};
  for (const receipt of receipts.filter(one => one.roomCode === roomCode)) {
    const { recId, orderId, refund, dueName, time, amount } = receipt;
    const name = time.slice(0, 7);
    months[name] ??= [];
    months[name].push({
      recId,
      orderId,
      dueName,
      recType: refund ? "Refund" : "Payment",
      payTime: time,
      payAmount: yuan(amount),
      status: "已到账",
    });
  }
  return Object.fromEntries(Object.entries(months).slice((page - 1) * PAGE, page * PAGE));
}

/** A receipt by its own number, or by that of the order. An order that isn't paid has no months yet. */
export function receiptDetail(ledger: Ledger, { recId, orderId }: Record<string, string>) {
  const receipt = ledger.receipts.find(one => (recId ? one.recId === recId : one.orderId === orderId));
  if (!receipt) {
    const order = ledger.orders.find(({ orderNo }) => orderNo === orderId);
    if (recId || !order) throw new Refusal("404", "交易记录不存在");
    return { recId: "", payAmount: yuan(order.amount), detailNum: 0, detailMap: {} };
  }
  const { amount, roomCode, time, ways, lines } = receipt;
  const months: Record<string, { countAmount: string; details: object[] }> = {};
  for (const line of [...lines].sort((a, b) => monthNumber(b) - monthNumber(a))) {
    const inMonth = lines.filter(one => monthNumber(one) === monthNumber(line));
    months[monthKey(line)] ??= {
      countAmount: yuan(inMonth.reduce((sum, one) => sum + one.amount, 0)),
      details: inMonth.map(one => ({ dueName: one.dueName, matchAmount: one.amount / 100 })),
    };
  }
  return {
    recId: receipt.recId,
    payAmount: yuan(amount),
    wyName: "锦绣花园物业服务中心",
    custName: people.resident.username,
    recChannel: "移动物业APP",
    assetName: houseOf(roomCode)?.address,
    payTime: time,
    payType: ways[0][0],
    payTypes:
      ways.length > 1
        ? ways.map(([payType, payAmount]) => ({ payType, payAmount: payAmount / 100 }))
        : undefined,
    detailNum: lines.length,
    detailMap: months,
  };
}
