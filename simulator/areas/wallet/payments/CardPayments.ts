import { makeAutoObservable } from "mobx";
import { DateFormat } from "../../../../src/common/DateFormat";
import type { BankCard } from "../../../../src/wallet/base/BankCard";
import { Refusal } from "../../../estate/service";

/** A discount that a bank gives, in the form in which screens get it. */
interface Coupon {
  ticketId: string;
  ticketName: string;
  /** 1 and 3: `ticketValue` fen less. 2: that many ten-thousandths are to pay. */
  ticketRuleTp: number | string;
  ticketValue: number | string;
}

/** What was paid with a bank card. All sums are whole fen. */
export interface CardPayment {
  /** The payment's own serial, and that of the scanned order. */
  transSeq: string;
  order: string;
  bankCardNo: string;
  payee: string;
  /** The price, the discount, and what the card was charged. */
  amount: number;
  ticketAt: number;
  transAt: number;
  time: string;
}

export interface PaymentCode {
  qrNo: string;
  bankCardNo: string;
  /** Set once a shop has charged it: a code pays once. */
  payment?: CardPayment;
}

/** The first coupon needs a price of ten yuan. */
const coupons: Record<string, (Coupon & { from: number })[]> = {
  CCB: [
    { ticketId: "ccb-5", ticketName: "满10元立减5元", ticketRuleTp: 1, ticketValue: 500, from: 1000 },
    { ticketId: "ccb-95", ticketName: "云闪付95折", ticketRuleTp: "2", ticketValue: "9500", from: 1 },
  ],
  CMB: [{ ticketId: "cmb-1", ticketName: "消费立减1元", ticketRuleTp: "3", ticketValue: "100", from: 100 }],
};

export const couponsFor = ({ bankShortName = "" }: BankCard, amount: number): Coupon[] =>
  (coupons[bankShortName] ?? []).filter(({ from }) => amount >= from).map(({ from: _, ...coupon }) => coupon);

function charged(amount: number, { ticketRuleTp, ticketValue }: Coupon): number {
  const value = Number(ticketValue);
  return Number(ticketRuleTp) === 2 ? Math.floor((amount * value) / 10_000) : amount - value;
}

/** What one payment with a bank card may come to, in fen. */
const LIMIT = 100_000;

type Ordered = Pick<CardPayment, "order" | "payee" | "amount" | "ticketAt" | "transAt">;

/** The payments with bank cards: from scanned codes, and with codes that shops scan. */
export class CardPayments {
  readonly codes: PaymentCode[] = [];
  readonly payments: CardPayment[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  issueCode({ bankCardNo }: BankCard): PaymentCode {
    const code = { qrNo: `62${Date.now()}${String(this.codes.length).padStart(4, "0")}`, bankCardNo };
    this.codes.push(code);
    return code;
  }

  /** A shop has scanned a code: the one that was issued last, unless it names another. */
  chargeCode(amount: number, payee: string, qrNo?: string): PaymentCode & { payment: CardPayment } {
    const code = qrNo ? this.codes.find(one => one.qrNo === qrNo) : this.codes.at(-1);
    if (!code) throw new Refusal("500", "没有付款码");
    if (code.payment) throw new Refusal("500", "付款码已使用，请刷新");
    const order = { order: code.qrNo, payee, amount, ticketAt: 0, transAt: amount };
    code.payment = this.book(code.bankCardNo, order);
    return { ...code, payment: code.payment };
  }

  /** Charges a card, if the sums are right and nobody has paid the order yet. */
  pay(card: BankCard, order: Ordered, ticketId?: string): CardPayment {
    const coupon = couponsFor(card, order.amount).find(one => one.ticketId === ticketId);
    if (ticketId !== undefined && !coupon) throw new Refusal("500", "该银行卡不能使用此优惠券");
    const due = coupon ? charged(order.amount, coupon) : order.amount;
    if (order.transAt !== due || order.amount - order.ticketAt !== due)
      throw new Refusal("500", "付款金额有误，请重新扫码");
    if (this.payments.some(payment => payment.order === order.order))
      throw new Refusal("500", "该订单已支付，请勿重复付款");
    return this.book(card.bankCardNo, order);
  }

  private book(bankCardNo: string, order: Ordered): CardPayment {
    if (!(order.amount > 0)) throw new Refusal("500", "付款金额需要大于0元");
    if (order.transAt > LIMIT) throw new Refusal("500", "超过该银行卡单笔限额");
    const transSeq = `S${Date.now()}${this.payments.length}`;
    const payment = { ...order, bankCardNo, transSeq, time: DateFormat.currentDate() };
    this.payments.push(payment);
    return payment;
  }
}
