import { formatMoneyNumber } from "../../../../src/common/payment/money";
import type { PayOrderBody, ServiceFeeOrderBody } from "../../../../src/common/payment/orders";
import { PayConstants } from "../../../../src/common/payment/payTypes";
import { yuan } from "../../../estate/replies/money";
import { Refusal } from "../../../estate/service";
import type { Payable } from "../../Area";
import { type Fee, feesIn, isOwed, monthAt, roomOf, thisMonth } from "./fees";
import type { Ledger } from "./ledger";
import { type Choices, type ECoupon, priceOf } from "./offers";
import { receiptFor } from "./receipts";

export interface Order {
  orderNo: string;
  /** The text by which wallets know it. */
  payInfo: string;
  payType: number;
  payRemark?: string;
  title: string;
  roomCode: string;
  fees: Fee[];
  /** What is to be paid, in fen. */
  amount: number;
  coupons: ECoupon[];
  /** The service of the property office that is paid. */
  entityId?: unknown;
  paid: boolean;
  /** The resident has given it up. */
  cancelled: boolean;
}

interface Wish extends Choices {
  roomCode: string;
  fees: Fee[];
  /** What the resident has read, in fen. An order for any other sum is refused. */
  amount: number;
  payType: number;
  payRemark?: string;
  title?: string;
  entityId?: unknown;
  /** What the service itself takes off, in fen. */
  off?: number;
}

const { PayTypeLocalPay, PayTypeNone } = PayConstants;

const payInfoOf = (orderNo: string): string => `wallet:${orderNo}`;

/**
 * An order for fees that are still owed, and for exactly their price. Where nothing is left to pay in a wallet, it is
 * settled at once.
 */
export function placeOrder(ledger: Ledger, wish: Wish): Order {
  const { roomCode, fees, amount, payRemark, title = "物业费", entityId, payType, off = 0 } = wish;
  if (fees.length === 0) throw new Refusal("500", "请选择缴费项");
  if (!fees.every(isOwed)) throw new Refusal("500", "账单已缴清，请刷新后重试");
  if (fees.some(fee => fee.roomCode !== roomCode)) throw new Refusal("500", "账单不属于该房屋");
  const { pay, coupons } = priceOf(ledger, fees, wish);
  if (amount !== Math.max(pay - off, 0)) throw new Refusal("500", "订单金额有误，请刷新后重试");
  const orderNo = `P${Date.now()}${ledger.orders.length}`;
  const order: Order = {
    orderNo,
    payInfo: payInfoOf(orderNo),
    payType: Number(payType),
    payRemark,
    title,
    roomCode,
    fees,
    amount,
    coupons,
    entityId,
    paid: false,
    cancelled: false,
  };
  ledger.orders.push(order);
  if (amount === 0 || order.payType === PayTypeLocalPay) settle(ledger, order);
  return order;
}

export function orderOf(ledger: Ledger, orderNo: unknown): Order {
  const order = ledger.orders.find(one => one.orderNo === orderNo);
  if (!order) throw new Refusal("404", "订单不存在");
  return order;
}

/** Pays the same order in another way. The text that a wallet knew it by counts no longer. */
export function payAnew(order: Order, payType: number): void {
  if (order.paid || order.cancelled) throw new Refusal("500", "订单已支付或已取消");
  order.payType = payType;
  order.payInfo = payInfoOf(`${order.orderNo}.${Date.now()}`);
}

/** Frees what it was for, unless it is paid. */
export function cancel(order: Order): void {
  order.cancelled = !order.paid;
}

/** Its fees become received, its coupons used, and there is a receipt. Money for one order comes in once. */
export function settle(ledger: Ledger, order: Order): void {
  if (order.paid) return;
  order.paid = true;
  ledger.receipts.unshift(receiptFor(order));
  for (const coupon of order.coupons) coupon.status = 1;
  for (const fee of order.fees) {
    fee.received += fee.owed;
    fee.owed = 0;
  }
}

/** What a wallet or a bank finds behind the text that it was given. */
export function payable(payInfo: string, ledger: Ledger): Payable | undefined {
  const order = ledger.orders.find(one => one.payInfo === payInfo);
  if (!order || order.paid || order.cancelled || !order.fees.every(isOwed)) return undefined;
  return { title: order.title, amount: yuan(order.amount), pay: () => settle(ledger, order) };
}

/** What a server answers to an order. */
export const orderInfo = ({ orderNo, payInfo, paid }: Pick<Order, "orderNo" | "payInfo" | "paid">) => ({
  orderNo,
  payInfo,
  isPayed: paid ? "1" : "0",
  // Ruifeng bank's page reads the order out of the signed text.
  plain: payInfo,
  signature: `signed:${orderNo}`,
  transId: `R${orderNo}`,
  gateway: "https://bank.estate.invalid/ruifeng",
});

/** An order for bills, as both services take it. */
export function doPrePay(ledger: Ledger, body: PayOrderBody & { payRemark?: string }) {
  const { totalAmount: amount, payType = PayTypeNone, payRemark, useProms, useEcards } = body;
  const [roomCode, fees] = [roomOf(body), feesIn(ledger, body.dueList)];
  return orderInfo(placeOrder(ledger, { roomCode, fees, amount, payType, payRemark, useProms, useEcards }));
}

const services: [field: "rewardAmount" | "humanAmount" | "materialAmount", dueName: string][] = [
  ["rewardAmount", "服务打赏"],
  ["humanAmount", "维修人工费"],
  ["materialAmount", "维修材料费"],
];

/** An order for a service of the property office. Its sums come as yuan, and one service is paid once. */
export function doServPrePay(ledger: Ledger, body: ServiceFeeOrderBody) {
  if (ledger.orders.some(({ entityId, paid }) => paid && String(entityId) === String(body.entityId)))
    throw new Refusal("500", "该服务已支付");
  const roomCode = roomOf(body);
  const fees = services
    .map(([field, dueName]) => ({
      dueId: 0,
      dueName,
      roomCode,
      ...monthAt(thisMonth()),
      owed: formatMoneyNumber(body[field] ?? 0),
      received: 0,
      discount: 0,
    }))
    .filter(isOwed);
  const amount = fees.reduce((sum, { owed }) => sum + owed, 0);
  const { payType = PayTypeNone, entityId } = body;
  return orderInfo(placeOrder(ledger, { roomCode, fees, amount, payType, entityId, title: "物业服务费" }));
}

/** 2: paid. 6: nobody has paid yet. */
export function queryPayResult(ledger: Ledger, { orderNo, payType }: Record<string, string>) {
  const order = orderOf(ledger, orderNo);
  if (order.payType !== Number(payType)) throw new Refusal("500", "支付方式与订单不符");
  return { payInfo: JSON.stringify({ status: order.paid ? 2 : 6 }) };
}
