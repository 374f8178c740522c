import { CashierOrders, ORDER_PATH } from "../../../common/payment/cashier/CashierOrders";
import type { PayOrder, PayOrderInfo } from "../../../common/payment/orders";
import { type PaymentOutcome, unknown } from "../../../common/payment/outcome";
import { settleOrder } from "../../../common/payment/paymentTries";
import { PayConstants, type PayTypeCode, payWays } from "../../../common/payment/payTypes";
import { type Answer, askHost } from "../../../common/Requests";
import { events } from "../../../host/events";
import { LifePayCashier } from "../../cashier/LifePayCashier";
import { PAYMENT } from "../paymentService";
import type { PayCheckSceneParams } from "./PayCheckSceneParams";

const { PayTypeCCB, PayTypeLocalPay, PayTypeWeiXin, PayStatusSuc, PayStatusFail } = PayConstants;
const REPORT = `${PAYMENT}/house/payed/callback`;

/** The first edition's cashier for what stands on its statement, and for fees in advance. */
export class StatementCashier extends LifePayCashier<PayCheckSceneParams> {
  protected override readonly payWays = payWays.filter(({ payType }) => payType !== PayTypeWeiXin);

  protected override readonly orders = new CashierOrders({
    life: this.life,
    paysFor: () => this.paysFor(),
    // The server can't be asked. The order's record tells what there is.
    lookUp: async () => unknown,
    ended: async (order, outcome, before) => {
      events.emit("payResult");
      await this._payCallBack(order, outcome, before);
      // The record is open already, and the server knows only now.
      if (before === "unknown") events.emit("payResult");
    },
    cancel: order => this.cancel(order),
  });

  protected override paysFor(): string[] {
    return this.params.paysFor?.() ?? [];
  }

  protected override async _retrieveOrderInfo(
    payType: PayTypeCode,
  ): Promise<Answer<PayOrderInfo | undefined>> {
    const { fields, clientIp, outdated } = this;
    const wanted = outdated ? { orderNo: outdated.orderNo, asIds: "" } : { asIds: fields.asIds?.join() };
    const payRemark = this.state.localPayAddtionText;
    const from = payType === PayTypeCCB && { clientIp };
    const order = { ...fields, ...wanted, ...from, payType, payRemark };
    const answer = await askHost<PayOrderInfo | undefined>(ORDER_PATH, order);
    // The next try makes an order of its own, so this one is given up.
    if (outdated && !(answer.ok && answer.data)) this.orders.cancel(outdated);
    return answer;
  }

  protected override async passOn(order: PayOrder, state: PaymentOutcome["state"]): Promise<void> {
    // For Ruifeng's page this screen has closed by itself, and left the orders of other ways open.
    if (state === "failed" && this.life.closed) return this.orders.cancelAll();
    if (state !== "paid") return;
    await this.lasting(this.report(order, PayStatusSuc));
  }

  private async cancel(order: PayOrder): Promise<boolean> {
    if (order.payType === PayTypeLocalPay) return true;
    const { ok } = await this.lasting(this.report(order, PayStatusFail));
    if (ok && !this.life.closed) this.store.actions.clearOrderNo({ payType: this.payType });
    return ok;
  }

  private async report({ orderNo }: PayOrder, status: number): Promise<Answer<unknown>> {
    const answer = await askHost(REPORT, { ...this.fields, orderNo, status });
    // It knows of the money now. What is given up may be paid all the same: a bank can be slower than the resident.
    if (answer.ok && status === PayStatusSuc) settleOrder(orderNo);
    return answer;
  }

  /** What was ordered here is given up. */
  protected override _backPage(): Promise<void> {
    super._backPage();
    return this.orders.cancelAll();
  }

  /** Nobody can say whether the resident has paid there. */
  protected override returnFromBank(): void {}

  protected override _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { popN } = this;
    this.openScreen("PayRecordDetailScene", { title: "交易详情", orderNo, popN });
  }
}
