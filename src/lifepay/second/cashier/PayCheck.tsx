/*
 * Fits the shared cashier to the second edition's requests: one makes an order, another tells what
 * became of it. Orders go out with the caller's body, and `CashierOrders` follows them and reports
 * how each ended. A paid one reaches the caller's callback, and the record page is opened by the
 * order's number.
 */
import { CashierOrders } from "../../../common/payment/cashier/CashierOrders";
import { formatMoneyNumber } from "../../../common/payment/money";
import type { PayOrder, PayOrderBody, PayOrderInfo } from "../../../common/payment/orders";
import { lookUpPayment, type PaymentOutcome, queryPayResult } from "../../../common/payment/outcome";
import { PayConstants, type PayTypeCode, payWays } from "../../../common/payment/payTypes";
import { type Answer, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { type CashierParams, LifePayCashier } from "../../cashier/LifePayCashier";

interface PayCheckParams extends CashierParams {
  body: PayOrderBody;
  /** By the names of `paidThings`. */
  paysFor(): string[];
  paySuccessCallback?(): void;
}

const { UNPAY_URL } = ServiceUrlTable;

/** The cashier of the second edition. */
export class PayCheck extends LifePayCashier<PayCheckParams> {
  protected override readonly payWays = payWays;

  /**
   * `this.life` is read while this field is being set, so the base class must have it by then. The
   * arrows read `this` only when they are called.
   */
  protected override readonly orders = new CashierOrders({
    life: this.life,
    paysFor: () => this.paysFor(),
    lookUp: order => this.lasting(lookUpPayment(UNPAY_URL.queryPayResult, order)),
    confirm: order => this.lasting(queryPayResult(UNPAY_URL.queryPayResult, order)),
    ended: (order, outcome, before) => this._payCallBack(order, outcome, before),
  });

  protected override paysFor(): string[] {
    return this.params.paysFor();
  }

  /**
   * Compares a number, as the amount may be a text: "0.00" closes the choice, 0.01 leaves it open.
   */
  protected override get canNotSelect(): boolean {
    return formatMoneyNumber(this.params.amount) <= 0;
  }

  protected override _retrieveOrderInfo(payType: PayTypeCode): Promise<Answer<PayOrderInfo | undefined>> {
    // False for every other way, and perhaps an empty text for a transfer. Spreading either adds
    // no key, so `payRemark` goes out only when filled in.
    const remark = payType === PayConstants.PayTypeLocalPay && this.state.localPayAddtionText;
    return post(UNPAY_URL.doPrePay, { ...this.params.body, payType, ...(remark && { payRemark: remark }) });
  }

  protected override passOn(_: PayOrder, state: PaymentOutcome["state"]): void {
    if (state === "paid") this.params.paySuccessCallback?.();
  }

  protected override _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { popN } = this;
    this.openScreen("PayDetailPage", { paySuccess: true, orderId: orderNo, recId: "", popN });
  }
}
