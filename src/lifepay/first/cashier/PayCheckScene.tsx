import { CashierOrders, ORDER_PATH } from "../../../common/payment/cashier/CashierOrders";
import { settleDoubt } from "../../../common/payment/cashier/doubts";
import type { PayOrder, PayOrderInfo } from "../../../common/payment/orders";
import { type PaymentOutcome, unknown } from "../../../common/payment/outcome";
import { PayConstants, type PayTypeCode, payWays } from "../../../common/payment/payTypes";
import type { Answer } from "../../../common/Requests";
import { events } from "../../../host/events";
import { askLifePay, PAYMENT } from "../../askLifePay";
import { type BankVisit, LifePayCashier } from "../../cashier/LifePayCashier";
import { requestHostOrder } from "./hostOrder";
import type { PayCheckSceneParams } from "./PayCheckSceneParams";

const { PayTypeLocalPay, PayTypeRuifengBankPay, PayTypeWeiXin, PayStatusSuc, PayStatusFail } = PayConstants;
const REPORT = `${PAYMENT}/house/payed/callback`;

/** The cashier of the first edition. It also takes the money for orders that the host has made. */
export class PayCheckScene extends LifePayCashier<PayCheckSceneParams> {
  protected override readonly payWays = payWays.filter(({ payType }) => payType !== PayTypeWeiXin);

  protected override readonly orders = new CashierOrders({
    life: this.life,
    things: () => this.params.asIds ?? [],
    // The server can't be asked. The order's record tells what there is.
    lookUp: async () => unknown,
    ended: (order, outcome) => this._payCallBack(order, outcome),
  });

  protected override order(payType: PayTypeCode, visit?: BankVisit): Promise<PayOrder | undefined> {
    // What pays the host's order is made anew for each try.
    if (this.params.tradition) this.orders.forget(payType);
    return super.order(payType, visit);
  }

  protected override async _retrieveOrderInfo(
    payType: PayTypeCode,
    { clientIp, before }: Partial<BankVisit> = {},
  ): Promise<Answer<PayOrderInfo | undefined>> {
    const { fields } = this;
    if (fields.tradition) return requestHostOrder(fields, payType, clientIp);
    const wanted = before ? { orderNo: before.orderNo, asIds: "" } : { asIds: fields.asIds?.join() };
    const payRemark = this.state.localPayAddtionText;
    const order = { ...fields, ...wanted, clientIp, payType, payRemark };
    const answer = await askLifePay<PayOrderInfo | undefined>(ORDER_PATH, order);
    // The next try makes an order of its own, so this one is given up.
    if (before && !(answer.ok && answer.data)) this.report(before, PayStatusFail);
    return answer;
  }

  protected override pay(order: PayOrder): unknown {
    const inWallet = order.payType === PayConstants.PayTypeAliPay;
    // By this field the host tells its own order.
    if (this.params.tradition && inWallet) return this.orders.pay(order, { requestUrl: ORDER_PATH });
    return super.pay(order);
  }

  protected override async _payCallBack(order: PayOrder, outcome: PaymentOutcome): Promise<void> {
    events.emit("payResult");
    if (!this.params.tradition) return super._payCallBack(order, outcome);
    this.keepStatus(order, outcome.state);
    this.showToast(outcome.desc);
    // What has become of an unclear payment the host knows, whose order it is.
    if (outcome.state !== "failed" && !this.life.closed) this.stepBack();
  }

  protected override async passOn(order: PayOrder, state: PaymentOutcome["state"]): Promise<void> {
    if (state === "unknown") return;
    const report = await this.lasting(this.report(order, state === "paid" ? PayStatusSuc : PayStatusFail));
    // Whoever has left sees a statement that still has what is paid now.
    if (state === "paid" && !this.isAwaited(order)) this.params.paySuccess?.();
    if (state === "paid" || !report.ok) return;
    this.orders.forget(order.payType);
    // For that page this screen has closed by itself, and left the orders of other ways open.
    if (order.payType === PayTypeRuifengBankPay) this.giveUp();
    else if (!this.life.closed) this.store.actions.clearOrderNo({ payType: this.payType });
  }

  private async report(order: PayOrder, status: number): Promise<Answer<unknown>> {
    const answer = await askLifePay(REPORT, { ...this.fields, orderNo: order.orderNo, status });
    // The server takes no money any more for an order that it has freed.
    if (answer.ok && status === PayStatusFail) settleDoubt(order.orderNo);
    return answer;
  }

  /** The host's order returns to the host; those made here are given up. */
  protected override _backPage(): void {
    if (!this.params.tradition) this.giveUp();
    super._backPage();
  }

  private async giveUp(): Promise<void> {
    const orders = (await this.orders.unpaid()).filter(({ payType }) => payType !== PayTypeLocalPay);
    await Promise.all(orders.map(order => this.report(order, PayStatusFail)));
    // One may be paid all the same, and the statement beneath still has its fees.
    if (orders.length > 0) this.params.paySuccess?.();
  }

  protected override returnFromBank(order: PayOrder): void {
    this.orders.doubt(order);
  }

  protected override leaveBank(order: PayOrder): void {
    if (this.params.tradition) this.stepBack();
    else super.leaveBank(order);
  }

  protected override _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { popN } = this;
    this.openScreen("PayRecordDetailScene", { title: "交易详情", orderNo, popN });
  }
}
