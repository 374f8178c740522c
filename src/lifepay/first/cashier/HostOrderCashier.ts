import { CashierOrders, ORDER_PATH } from "../../../common/payment/cashier/CashierOrders";
import type { PayOrder, PayOrderInfo } from "../../../common/payment/orders";
import { type PaymentOutcome, unknown } from "../../../common/payment/outcome";
import { hostOrder } from "../../../common/payment/paidThings";
import { beginTry, settleOrder } from "../../../common/payment/paymentTries";
import { PayConstants, type PayTypeCode, payWays } from "../../../common/payment/payTypes";
import type { Answer } from "../../../common/Requests";
import { events } from "../../../host/events";
import { LifePayCashier } from "../../cashier/LifePayCashier";
import { requestHostOrder } from "./hostOrder";
import type { PayCheckSceneParams } from "./PayCheckSceneParams";

/** Takes the money for an order that the host has made. The host has opened this screen alone, and keeps the order. */
export class HostOrderCashier extends LifePayCashier<PayCheckSceneParams> {
  protected override readonly payWays = payWays.filter(
    ({ payType }) => payType !== PayConstants.PayTypeWeiXin,
  );
  protected override readonly takesTransfers = false;

  protected override readonly orders = new CashierOrders({
    life: this.life,
    paysFor: () => this.paysFor(),
    // The server can't be asked. The host knows.
    lookUp: async () => unknown,
    ended: (order, outcome) => this._payCallBack(order, outcome),
  });

  protected override paysFor(): string[] {
    const { orderNo = "", amount } = this.params;
    return hostOrder(orderNo, amount);
  }

  /** All ways pay under the order's one number, so each try counts as another payment of it. */
  protected override async held(): Promise<undefined> {}

  protected override _retrieveOrderInfo(payType: PayTypeCode): Promise<Answer<PayOrderInfo | undefined>> {
    return requestHostOrder(this.fields, payType, this.clientIp);
  }

  protected override pay(order: PayOrder): unknown {
    // By this field the host tells its own order.
    if (order.payType === PayConstants.PayTypeAliPay)
      return this.orders.pay(order, { requestUrl: ORDER_PATH });
    return super.pay(order);
  }

  /** There is no other screen beneath the bank's page. */
  protected override payInRuifeng(order: PayOrder): Promise<void> {
    return this.openRuifeng(order);
  }

  protected override returnFromBank(): void {}

  protected override async _payCallBack(order: PayOrder, { state, desc }: PaymentOutcome): Promise<void> {
    events.emit("payResult");
    if (state === "paid") await this.keepPaid(order);
    this.keepStatus(order, state);
    this.showToast(desc);
    if (state !== "failed" && !this.life.closed) this._gotoPayRecordDetail();
  }

  /** The host may open the order once more before the server has the money. Others of that price are free again. */
  private async keepPaid(order: PayOrder): Promise<void> {
    await settleOrder(order.orderNo);
    await beginTry(this.paysFor().slice(0, 1), order);
  }

  /** The host has it, and what has become of an unclear payment. */
  protected override _gotoPayRecordDetail(): void {
    this.stepBack();
  }
}
