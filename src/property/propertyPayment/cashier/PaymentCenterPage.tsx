/*
 * Fetches an order for the bills or the service in its parameters and has it paid. The overridden
 * methods fill in the general cashier: choice names the way to pay, requestOrder gets the order,
 * and pay passes it to `orders` or, if nothing is left to pay, to the record. The outcome comes
 * back through _payCallBackResult, which shows a toast, opens the record, or tells the hub when
 * the page is already closed.
 */
import type { ReactNode } from "react";
import { CashierOrders } from "../../../common/payment/cashier/CashierOrders";
import { CashierPage } from "../../../common/payment/cashier/CashierPage";
import { PayLeaveDialog } from "../../../common/payment/cashier/PayLeaveDialog";
import { PayWayRows } from "../../../common/payment/cashier/PayWayRows";
import type { PaymentCenterParams, PayOrder, PayOrderInfo } from "../../../common/payment/orders";
import { lookUpPayment, type PaymentOutcome, queryPayResult } from "../../../common/payment/outcome";
import {
  type PayChannelAvailability,
  PayConstants,
  type PayTypeCode,
  payWays,
} from "../../../common/payment/payTypes";
import { payWording } from "../../../common/payment/payWording";
import { type Answer, any200, get, post } from "../../../common/Requests";
import { refusalText } from "../../../common/refusals";
import { events } from "../../../host/events";
import { device } from "../../../phone/device";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

interface State {
  /** What the resident has chosen themselves; before that the first way that the estate accepts. */
  payType?: PayTypeCode;
}

const { URL_WY2_PAY } = ServiceUrlTable;
const { PayTypeWeiXin, PayTypeAliPay } = PayConstants;

/** Takes the payment for bills and for services of the property office. */
export class PaymentCenterPage extends CashierPage<PaymentCenterParams, State> {
  override state: State = {};
  protected override readonly texts = { heading: "选择支付方式", confirm: "确定" };
  protected override readonly wording = { ...payWording, silent: [403] };
  protected override readonly LeaveDialog = PayLeaveDialog;
  /**
   * Other ways in the common list are dropped here, since this cashier handles just these two.
   */
  protected override readonly payWays = payWays.filter(
    ({ payType }) => payType === PayTypeWeiXin || payType === PayTypeAliPay,
  );

  protected override readonly orders = new CashierOrders({
    life: this.life,
    // Wrapped in functions, so the parameters are read when a payment needs them and not when the
    // page is built.
    paysFor: () => this.paysFor(),
    confirm: order => this.lasting(queryPayResult(URL_WY2_PAY.queryPayResult, order)),
    lookUp: order => this.lasting(lookUpPayment(URL_WY2_PAY.queryPayResult, order)),
    ended: (order, outcome, before) => this._payCallBackResult(order, outcome, before),
  });

  protected override paysFor(): string[] {
    return this.params.paysFor();
  }

  protected override _getPayWay(): Promise<Answer<PayChannelAvailability>> {
    // The community's id travels as unitId here, though the parameters and the order call it xqId.
    const { xid, xqId } = this.params;
    return get(URL_WY2_PAY.payWay, { xid, unitId: xqId }, any200);
  }

  /**
   * The resident's own choice wins over the first way offered. It is undefined as long as they
   * have chosen nothing and no way is offered.
   */
  private get payType(): PayTypeCode | undefined {
    return this.state.payType ?? this.offered[0]?.payType;
  }

  protected override choice(): PayTypeCode | undefined {
    if (this.payType === undefined) this.showToast("暂无可用的支付方式");
    return this.payType;
  }

  /**
   * isPayed is compared as a string. With "1" a wallet would have nothing to collect, so the
   * record opens at once.
   */
  protected override pay(order: PayOrder): unknown {
    return order.isPayed === "1" ? this._gotoPayRecordDetail(order) : this.orders.pay(order);
  }

  /**
   * Gives undefined once the failure has been told. A successful answer without data counts as a
   * failure too, since there is no order to pay.
   */
  protected override async requestOrder(payType: PayTypeCode): Promise<PayOrderInfo | undefined> {
    const answer = await this.waitFor(this._retrieveOrderInfo(payType));
    if (answer.ok && answer.data) return answer.data;
    const otherwise = "创建订单失败";
    const wording = { first: "desc", otherwise, lost: payWording.otherwise } as const;
    this.showToast(answer.ok ? otherwise : refusalText(answer, wording));
    return undefined;
  }

  private async _retrieveOrderInfo(payType: PayTypeCode): Promise<Answer<PayOrderInfo>> {
    const { body, askFee } = this.params;
    // The fee is checked again before an order is made, if the opener gave a way to do so. A
    // refusal is returned in place of the order's answer, so requestOrder tells it like any other
    // failure.
    const fee = await askFee?.();
    if (fee && !fee.ok) return fee;
    // An entityId of 12 goes to doServPrePay; a body without one, or with 0, goes to doPrePay.
    const address = "entityId" in body && body.entityId ? URL_WY2_PAY.doServPrePay : URL_WY2_PAY.doPrePay;
    return post<PayOrderInfo>(address, { ...body, payType }, any200);
  }

  /**
   * `before` is the state already reported for this order, if any. An unclear outcome shows its
   * text and opens the record; a later "paid" after "unknown" opens no second one. A failed
   * payment shows its text and leaves the resident at the cashier.
   */
  private _payCallBackResult(order: PayOrder, { state, desc }: PaymentOutcome, before?: string): void {
    if (this.life.closed) {
      // Without its record nobody else tells the hub, which would still ask for the money.
      if (state !== "failed") events.emit("payResult", true);
      return;
    }
    if (state !== "paid") this.showToast(desc);
    // Only the server knows how an unclear payment has ended, and its record tells. So it may be open already.
    if (state !== "failed" && before !== "unknown") this._gotoPayRecordDetail(order);
  }

  private _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { xid, xqId } = this.params;
    // The record has to close one screen more than the cashier would, besides those above it:
    // popValue 1 with none above gives 2.
    const popValue = this.params.popValue + 1 + this.screensAbove;
    const paid = { paySuccess: true, xid, xqId, orderId: orderNo, recId: "", popValue };
    this.openFresh("PaymentRecordDetailPage", paid);
  }

  protected override _wantLawRead(): void {
    this.openFresh(device().os === "android" ? "PaymentProtocolAndroidPage" : "PaymentProtocolPage", {
      title: "生活缴费服务协议",
    });
  }

  /**
   * With a popCallback the opener is told first and popValue screens close; without one just the
   * cashier closes.
   */
  protected override _backPage(): void {
    const { popCallback, popValue } = this.params;
    popCallback?.();
    this.closeScreen(popCallback ? popValue : 1);
  }

  protected override renderWays(): ReactNode {
    // The chosen way comes from the getter and not from the state, so the first way is marked
    // before anybody has tapped.
    return (
      <PayWayRows ways={this.offered} chosen={this.payType} onPress={payType => this.setState({ payType })} />
    );
  }
}
