import { runInAction } from "mobx";
import { LatestQuestion } from "../../common/LatestQuestion";
import { makeStore } from "../../common/makeStore";
import { formatMoneyNumber } from "../../common/payment/money";
import type { Refused } from "../../common/Requests";
import { listFrom } from "../../common/replies";
import type { BankCard } from "../base/BankCard";
import { cardList } from "../base/requests";
import { withUser } from "../base/withUser";
import { couponsOf, type ScanPayment } from "./payScanned";
import { chargedWith, type ScanPayCoupon } from "./ScanPayCoupon";
import type { ScanPayParams } from "./ScanPayParams";

/** A scanned order with the card that is to pay it, and what that card takes off the price. */
export class Checkout {
  cards: BankCard[];
  card: BankCard | undefined;
  coupons: ScanPayCoupon[] = [];
  coupon: ScanPayCoupon | undefined = undefined;
  /** Nobody knows whether the card gets a coupon. */
  lacksCoupons = false;
  /** The price in whole fen. */
  readonly amount: number;
  private readonly questions = new LatestQuestion();

  /** `refused` tells the resident. */
  constructor(
    private readonly order: ScanPayParams,
    money: string,
    cards: BankCard[],
    private readonly refused: (answer: Refused) => void,
  ) {
    this.amount = formatMoneyNumber(money);
    this.cards = cards;
    this.card = cards[0];
    makeStore(this, {
      plain: ["amount", "order", "refused", "questions"],
      ref: ["cards", "card", "coupons", "coupon"],
    });
  }

  /** What the card is charged, in whole fen. */
  get charged(): number {
    return chargedWith(this.coupon, this.amount);
  }

  /** The same in yuan, as the resident reads it. */
  get realMoney(): string {
    return this.charged === 0 ? "0.00" : String(this.charged / 100);
  }

  /** What would be paid now; nothing without a card. */
  get payment(): ScanPayment | undefined {
    const { order, card, amount, coupon } = this;
    return card && { order, card, amount, coupon };
  }

  /** Another card gets other coupons, so those of the card before are gone at once. */
  choose(card: BankCard | undefined): void {
    if (card?.orderId !== this.card?.orderId) this.offer([]);
    this.card = card;
  }

  useCoupon(coupon: ScanPayCoupon): void {
    this.coupon = coupon;
  }

  private offer(coupons: ScanPayCoupon[]): void {
    this.questions.forget();
    this.coupons = coupons;
    this.coupon = coupons[0];
    this.lacksCoupons = false;
  }

  /** Only the answer to the latest question counts, and only while its card is the one that pays. */
  async findCoupons(): Promise<void> {
    const { card, order, amount } = this;
    if (!card) return;
    const isLatest = this.questions.ask();
    const answer = await couponsOf(order, card, amount);
    if (!isLatest()) return;
    runInAction(() => {
      if (answer.ok) this.offer(listFrom(answer.data?.couponList));
      else this.lacksCoupons = this.coupons.length === 0;
    });
    if (!answer.ok && answer.lost) this.refused(answer);
  }

  /** Answers whether the cards are known now. The first one is to pay. */
  async reloadCards(): Promise<boolean> {
    this.cards = [];
    this.choose(undefined);
    const answer = await withUser("userId", cardList);
    if (!answer.ok) {
      this.refused(answer);
      return false;
    }
    runInAction(() => {
      this.cards = answer.data;
      this.choose(answer.data[0]);
    });
    await this.findCoupons();
    return true;
  }
}
