import { makeAutoObservable } from "mobx";
import { DateFormat } from "../../../../src/common/DateFormat";
import { Refusal } from "../../../estate/service";
import type { Scenario } from "../../../estate/state";

export interface Transfer {
  orderNo: string;
  kind: "payment" | "recharge";
  /** Whole fen, as all sums here. */
  amount: number;
  /** Whether the card's balance has changed by it. */
  done: boolean;
  remark: string;
  time: string;
}

/** The text by which a wallet knows a recharge. */
export const payInfoOf = ({ orderNo }: Transfer): string => `consume-card:${orderNo}`;

/** A stored-value card that an outside issuer keeps for the resident. */
export class ConsumeCard {
  readonly cardId = "udo-880012";
  readonly cardName = "锦绣一卡通";
  readonly merchantId = "shop-501";
  readonly merchantName = "锦绣花园食堂";
  balance = 0;
  readonly transfers: Transfer[] = [];

  constructor() {
    makeAutoObservable(this);
  }

  pay(amount: number, remark: string): Transfer {
    if (amount > this.balance) throw new Refusal("445", "余额不足");
    this.balance -= amount;
    return this.note({ kind: "payment", amount, remark, done: true });
  }

  /** Waits for the money. */
  orderRecharge(amount: number): Transfer {
    return this.note({ kind: "recharge", amount, remark: "", done: false });
  }

  /** The money for a recharge has come. */
  credit(recharge: Transfer): void {
    if (recharge.done) return;
    recharge.done = true;
    this.balance += recharge.amount;
  }

  transfer(orderNo: string): Transfer {
    const found = this.transfers.find(transfer => transfer.orderNo === orderNo);
    if (!found) throw new Refusal("404", "交易不存在");
    return found;
  }

  private note(transfer: Omit<Transfer, "orderNo" | "time">): Transfer {
    const orderNo = `U${20_000_001 + this.transfers.length}`;
    this.transfers.push({ ...transfer, orderNo, time: DateFormat.currentDate() });
    return this.transfers[this.transfers.length - 1];
  }
}

export function createConsumeCard(household: Scenario): ConsumeCard {
  const card = new ConsumeCard();
  if (household === "first-time") return card;
  card.credit(card.orderRecharge(20_000));
  card.pay(3650, "午餐");
  return card;
}
