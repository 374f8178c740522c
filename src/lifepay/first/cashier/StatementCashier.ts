import { CashierOrders, ORDER_PATH } from "../../../common/payment/cashier/CashierOrders";
import type { PayOrder, PayOrderInfo } from "../../../common/payment/orders";
import { type PaymentOutcome, unknown } from "../../../common/payment/outcome";
import { settleOrder } from "../../../common/payment/paymentTries";
import { PayConstants, type PayTypeCode, payWays } from "../../../common/payment/payTypes";
import type { Answer } from "../../../common/Requests";
import { events } from "../../../host/events";
import { askLifePay, PAYMENT } from "../../askLifePay";
import { type BankVisit, LifePayCashier } from "../../cashier/LifePayCashier";
import type { PayCheckSceneParams } from "./PayCheckSceneParams";

const { PayTypeLocalPay, PayTypeRuifengBankPay, PayTypeWeiXin, PayStatusSuc, PayStatusFail } = PayConstants;
const REPORT = `${PAYMENT}/house/payed/callback`;

/** The first edition's cashier for what stands on its statement, and for fees in advance. */
export class StatementCashier extends LifePayCashier<PayCheckSceneParams> {
  protected override readonly payWays = payWays.filter(({ payType }) => payType !== PayTypeWeiXin);

  protected override readonly orders = new CashierOrders({
    life: this.life,
    paysFor: () => this.paysFor(),
    // The server can't be asked. The order's record tells what there is.
    lookUp: async () => unknown,
    ended: (order, outcome) => this._payCallBack(order, outcome),
  });

  protected override paysFor(): string[] {
    return this.params.paysFor?.() ?? [];
  }

  protected override async _retrieveOrderInfo(
    payType: PayTypeCode,
    { clientIp, before }: BankVisit,
  ): Promise<Answer<PayOrderInfo | undefined>> {
    const { fields } = this;
    const wanted = before ? { orderNo: before.orderNo, asIds: "" } : { asIds: fields.asIds?.join() };
    const payRemark = this.state.localPayAddtionText;
    const order = { ...fields, ...wanted, clientIp, payType, payRemark };
    const answer = await askLifePay<PayOrderInfo | undefined>(ORDER_PATH, order);
    // The next try makes an order of its own, so this one is given up.
    if (before && !(answer.ok && answer.data)) this.report(before, PayStatusFail);
    return answer;
  }

  protected override async _payCallBack(order: PayOrder, outcome: PaymentOutcome): Promise<void> {
    events.emit("payResult");
    return super._payCallBack(order, outcome);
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
    // It knows of the money now. What is given up may be paid all the same: a bank can be slower than the resident.
    if (answer.ok && status === PayStatusSuc) settleOrder(order.orderNo);
    return answer;
  }

  /** What was ordered here is given up. */
  protected override _backPage(): void {
    this.giveUp();
    super._backPage();
  }

  private async giveUp(): Promise<void> {
    const orders = (await this.orders.unpaid()).filter(({ payType }) => payType !== PayTypeLocalPay);
    await Promise.all(orders.map(order => this.report(order, PayStatusFail)));
    // One may be paid all the same, and the statement beneath still has its fees.
    if (orders.length > 0) this.params.paySuccess?.();
  }

  /** Nobody can say whether the resident has paid there. */
  protected override returnFromBank(): void {}

  protected override _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { popN } = this;
    this.openScreen("PayRecordDetailScene", { title: "交易详情", orderNo, popN });
  }
}
