import type { ReactNode } from "react";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { CashierOrders, hasWeChat } from "../../../common/payment/CashierOrders";
import { CashierFrame } from "../../../common/payment/cashier/CashierFrame";
import { PayLeaveDialog } from "../../../common/payment/cashier/PayLeaveDialog";
import { PayWayRows } from "../../../common/payment/cashier/PayWayRows";
import { payTwice } from "../../../common/payment/cashier/payTwice";
import {
  type PaymentCenterParams,
  type PayOrder,
  type PayOrderInfo,
  thingsIn,
} from "../../../common/payment/orders";
import { lookUpPayment, type PaymentOutcome, queryPayResult } from "../../../common/payment/outcome";
import { payTelling } from "../../../common/payment/payTelling";
import {
  type PayChannelAvailability,
  PayConstants,
  type PayTypeCode,
  type PayWay,
  payWays,
} from "../../../common/payment/payTypes";
import { any200, get, post } from "../../../common/Requests";
import { refusalText } from "../../../common/refusals";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { events } from "../../../host/events";
import { device } from "../../../phone/device";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

interface State {
  /** What the resident has chosen themselves; before that the first way that the estate accepts. */
  payType?: PayTypeCode;
  lawConfirm: boolean;
  isDialogVisible: boolean;
}

const { URL_WY2_PAY } = ServiceUrlTable;
const { PayTypeWeiXin, PayTypeAliPay } = PayConstants;
const known = payWays.filter(({ payType }) => payType === PayTypeWeiXin || payType === PayTypeAliPay);

/** Takes the payment for bills and for services of the property office. */
export class PaymentCenterPage extends CommunityBasePage<PaymentCenterParams, State> {
  override state: State = { lawConfirm: true, isDialogVisible: false };

  private readonly ways = new Loaded(
    () => this._getPayWay(),
    refused => this.tell(refused, { ...payTelling, silent: [403] }),
  );

  private readonly orders = new CashierOrders({
    life: this.life,
    things: () => thingsIn(this.params.body),
    confirm: order => this.confirm(order),
    lookUp: order => this.waitFor(lookUpPayment(URL_WY2_PAY.queryPayResult, order)),
    ended: (order, outcome) => this._payCallBackResult(order, outcome),
  });

  override componentDidMount(): void {
    this.ways.load();
  }

  private _getPayWay() {
    const { xid, xqId } = this.params;
    return this.waitFor(get<PayChannelAvailability>(URL_WY2_PAY.payWay, { xid, unitId: xqId }, any200));
  }

  private get offered(): PayWay[] {
    const { data } = this.ways;
    return known.filter(({ offered }) => data?.[offered]);
  }

  private get payType(): PayTypeCode | undefined {
    return this.state.payType ?? this.offered[0]?.payType;
  }

  /** Its button is free again when the resident may try once more. */
  private readonly _onConfirm = async (): Promise<void> => {
    const { payType, ways } = this;
    if (!this.state.lawConfirm) return this.showToast("请勾选免责声明");
    if (!ways.data) return ways.load();
    if (payType === undefined) return this.showToast("暂无可用的支付方式");
    if (payType === PayTypeWeiXin && !(await this.life.until(hasWeChat())))
      return this.showToast("您还未安装微信或微信版本过低!");
    if ((await this.orders.wouldPayTwice(payType)) && !(await this.asks(payTwice))) return;
    const order = await this.life.until(this.orders.order(payType, () => this._retrieveOrderInfo(payType)));
    if (!order) return;
    if (order.isPayed === "1") this.orders.end(order, { state: "paid", desc: "" });
    else await this.orders.pay(order);
  };

  private async _retrieveOrderInfo(payType: PayTypeCode): Promise<PayOrderInfo | undefined> {
    const { body } = this.params;
    const address = "entityId" in body && body.entityId ? URL_WY2_PAY.doServPrePay : URL_WY2_PAY.doPrePay;
    const answer = await this.waitFor(post<PayOrderInfo>(address, { ...body, payType }, any200));
    if (answer.ok && answer.data) return answer.data;
    // Perhaps somebody else has paid: what lies beneath asks anew for what is owed.
    if (answer.reply) events.emit("payResult", true);
    const otherwise = "创建订单失败";
    const telling = { first: "desc", otherwise, lost: payTelling.otherwise } as const;
    this.showToast(answer.ok ? otherwise : refusalText(answer, telling));
    return undefined;
  }

  /** The answer counts even when the resident has left. */
  private confirm(order: PayOrder): Promise<PaymentOutcome> {
    const outcome = queryPayResult(URL_WY2_PAY.queryPayResult, order);
    this.waitFor(outcome);
    return outcome;
  }

  private _payCallBackResult(order: PayOrder, { state, desc }: PaymentOutcome): void {
    if (this.life.closed) {
      // Without its record nobody else tells the hub, which would still ask for the money.
      if (state !== "failed") events.emit("payResult", true);
      return;
    }
    if (state !== "paid") this.showToast(desc);
    // Only the server knows how an unclear payment has ended, and its record tells.
    if (state !== "failed") this._gotoPayRecordDetail(order);
  }

  private _gotoPayRecordDetail({ orderNo }: PayOrder): void {
    const { xid, xqId } = this.params;
    const popValue = this.params.popValue + 1 + this.screensAbove;
    const paid = { paySuccess: true, xid, xqId, orderId: orderNo, recId: "", popValue };
    this.openFresh("PaymentRecordDetailPage", paid);
  }

  private readonly _wantLawRead = (): void =>
    this.openFresh(device().os === "android" ? "PaymentProtocolAndroidPage" : "PaymentProtocolPage", {
      title: "生活缴费服务协议",
    });

  override _handleBackPress(): void {
    this.setState({ isDialogVisible: true });
  }

  private readonly hideDialog = (): void => this.setState({ isDialogVisible: false });

  private readonly _backPage = (): void => {
    this.hideDialog();
    const { popCallback, popValue } = this.params;
    popCallback?.();
    this.closeScreen(popCallback ? popValue : 1);
  };

  override renderView(): ReactNode {
    const { lawConfirm, isDialogVisible } = this.state;
    return (
      <>
        <CashierFrame
          amount={this.params.amount}
          heading="选择支付方式"
          accepted={lawConfirm}
          onToggle={() => this.setState({ lawConfirm: !lawConfirm })}
          onRead={this._wantLawRead}
          confirm="确定"
          onConfirm={this._onConfirm}
          onBack={this._handleBackPress}
        >
          {this.ways.hasFailed ? (
            <NetworkErrorView _clickToRefresh={this.ways.load} />
          ) : (
            <PayWayRows
              ways={this.offered}
              chosen={this.payType}
              onPress={payType => this.setState({ payType })}
            />
          )}
        </CashierFrame>
        <PayLeaveDialog
          _dialogVisible={isDialogVisible}
          _dialogContent={"确定离开支付中心？\n您离开支付中心后，订单将被取消"}
          _dialogRightBtnTitle="确认"
          _dialogLeftBtnAction={this.hideDialog}
          _dialogRightBtnAction={this._backPage}
        />
      </>
    );
  }
}
