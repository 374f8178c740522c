import type { ReactNode } from "react";
import { dataEntries } from "../../common/dataEntries";
import { ConfirmDialog } from "../../common/dialogs/ConfirmDialog";
import type { Params } from "../../common/Navigation";
import { CashierPage } from "../../common/payment/cashier/CashierPage";
import { PayWayRows } from "../../common/payment/cashier/PayWayRows";
import type { Yuan } from "../../common/payment/money";
import type { PayOrder, PayOrderInfo } from "../../common/payment/orders";
import type { PaymentOutcome } from "../../common/payment/outcome";
import { type PayChannelAvailability, PayConstants, type PayTypeCode } from "../../common/payment/payTypes";
import { payWordingOfDesc } from "../../common/payment/payWording";
import { type Answer, askHost, callBackKey, isUnanswered } from "../../common/Requests";
import { refusalText } from "../../common/refusals";
import { events } from "../../host/events";
import { NetworkManager } from "../../host/NetworkManager";
import { device } from "../../phone/device";
import { PaymentStateStore } from "../state/PaymentStateStore";
import { LocalPayCell } from "./LocalPayCell";

export interface CashierParams extends Params {
  xid?: string;
  unitId?: string;
  /** Shown as it is. */
  amount: Yuan;
  /** For the record of the payment, which leaves so many screens fewer. */
  minus?: number;
}

interface State {
  localPayAddtionText: string;
  hasNoAccount: boolean;
}

const {
  PayTypeNone,
  PayTypeUnchoose,
  PayTypeAliPay,
  PayTypeCCB,
  PayTypeLocalPay,
  PayTypeWeiXin,
  PayTypeRuifengBankPay,
  PayStatusSuc,
  PayStatusFail,
} = PayConstants;

/** Life payment's cashier, as far as its two editions agree. */
export abstract class LifePayCashier<P extends CashierParams> extends CashierPage<P, State> {
  override state: State = { localPayAddtionText: "", hasNoAccount: false };
  protected readonly store = new PaymentStateStore();
  protected override readonly texts = { heading: "线上支付方式", confirm: "确认" };
  protected override readonly wording = payWordingOfDesc;

  /** Whether residents can say that they have transferred the money. */
  protected readonly takesTransfers: boolean = true;
  /** The phone's address for 建行悦生活, which takes the money for an order only from where it was made. */
  protected clientIp?: string;
  private orderedFrom?: string;
  /** What was ordered there from another network. */
  protected outdated?: PayOrder;
  /** The screen that Ruifeng's page has left on top. */
  private beneath?: string;

  /** The request for an order. */
  protected abstract _retrieveOrderInfo(payType: PayTypeCode): Promise<Answer<PayOrderInfo | undefined>>;
  /** Opens the record of an order. */
  protected abstract _gotoPayRecordDetail(order: PayOrder): void;
  /** Tells whomever an outcome concerns besides the resident. */
  protected passOn(_order: PayOrder, _state: PaymentOutcome["state"]): unknown {
    return undefined;
  }

  override componentDidMount(): void {
    this.store.actions.initPayScene();
    super.componentDidMount();
  }

  /** What of the parameters the host gets with a payment. */
  protected get fields(): Partial<P> {
    return dataEntries(this.params);
  }

  /**
   * How many screens a payment's record counts: itself, the one that led to the cashier, and the cashier with whatever
   * lies above it, unless it has closed.
   */
  protected get popN(): number {
    return 3 + this.screensAbove;
  }

  /** There is nothing to pay, and so no way to choose. */
  protected get canNotSelect(): boolean {
    return false;
  }

  protected get payType(): PayTypeCode {
    return this.store.payCheckScene?.payType ?? PayTypeUnchoose;
  }

  protected override _getPayWay(): Promise<Answer<PayChannelAvailability>> {
    const { unitId, xid } = this.params;
    return askHost("tessel-ecommunity-api/outapi/switchapi/app/wygl/unit/bankdetail", { unitId, xid });
  }

  /** A second tap gives the way up again. */
  private readonly _checkChanged = (payType: PayTypeCode): void =>
    this.store.actions.changePayType(payType === this.payType ? PayTypeUnchoose : payType);

  protected override choice({ bankName }: PayChannelAvailability): PayTypeCode | undefined {
    if (this.offered.length === 0 && !bankName) {
      this.setState({ hasNoAccount: true });
      return undefined;
    }
    if (this.canNotSelect) return PayTypeNone;
    if (this.payType !== PayTypeUnchoose) return this.payType;
    this.showToast("请选择支付方式");
    return undefined;
  }

  protected override async payBy(payType: PayTypeCode): Promise<void> {
    if (payType !== PayTypeCCB || (await this.findAddress())) await super.payBy(payType);
  }

  protected override async held(payType: PayTypeCode): Promise<PayOrder | undefined> {
    const held = await super.held(payType);
    this.outdated = payType === PayTypeCCB && this.clientIp !== this.orderedFrom ? held : undefined;
    return this.outdated ? undefined : held;
  }

  protected override async requestOrder(payType: PayTypeCode): Promise<PayOrderInfo | undefined> {
    const answer = await this.lasting(this._retrieveOrderInfo(payType));
    const info = answer.ok ? answer.data : undefined;
    if (this.life.closed) return info;
    const { orderNo = "", payInfo = "" } = info ?? {};
    if (!isUnanswered(answer)) this.store.actions.retrieveOrderInfo({ payType, orderNo, payInfo });
    if (!info) this.showToast(answer.ok ? "创建订单失败" : refusalText(answer, this.wording));
    return info;
  }

  private async findAddress(): Promise<boolean> {
    const answer = await this.waitFor(askHost<string>("app/tools/myip", {}));
    if (!answer.ok) {
      this.tell(answer, this.wording);
      return false;
    }
    this.clientIp = answer.data;
    this.store.actions.getClientIp(answer.data);
    return true;
  }

  protected override pay(order: PayOrder): unknown {
    if (order.isPayed === "1") return this._gotoPayRecordDetail(order);
    switch (order.payType) {
      case PayTypeWeiXin:
      case PayTypeAliPay:
        return this.orders.pay(order, this.fields);
      case PayTypeCCB:
        return this._ccbPay(order);
      case PayTypeRuifengBankPay:
        return this.payInRuifeng(order);
      case PayTypeLocalPay:
        return this._gotoPayRecordDetail(order);
      default:
        return undefined;
    }
  }

  private async _ccbPay(order: PayOrder): Promise<void> {
    this.orderedFrom = this.clientIp;
    await this.life.until(this.orders.begin(order));
    // From the bank's page nothing is heard, and its title bar leads back to here.
    const stop = this.props.navigation.addListener("focus", () => {
      stop();
      this.returnFromBank(order);
    });
    this.life.whenClosed(stop);
    this.openScreen(device().os === "android" ? "WebPageAndroid" : "WebPageScene", {
      title: "建行悦生活",
      uri: order.payInfo,
      popUri: () => this.leaveBank(order),
    });
  }

  /** By the button of the bank's page. */
  protected returnFromBank(order: PayOrder): void {
    this.orders.lookInto(order);
  }

  /** The back key on the bank's page. */
  protected leaveBank(order: PayOrder): void {
    this._gotoPayRecordDetail(order);
  }

  /** The host covers the phone with the bank's page, and beneath it this screen closes. */
  protected payInRuifeng(order: PayOrder): unknown {
    this.openRuifeng(order);
    this.closeScreen();
    this.beneath = this.top;
    return undefined;
  }

  protected openRuifeng(order: PayOrder): Promise<void> {
    const { signature = "", plain = "", transId = "", gateway = "" } = order;
    const signed = { signature, plain, transId, gateway, callBackKey: callBackKey() };
    const record = { ...this.fields, ...signed, action: "ruifengpay" } as const;
    return this.orders.launch(order, answer => NetworkManager.startRuifengPay(record, answer));
  }

  private get top(): string | undefined {
    return this.props.navigation.getState().routes.at(-1)?.key;
  }

  protected async _payCallBack(
    order: PayOrder,
    { state, desc }: PaymentOutcome,
    before?: string,
  ): Promise<void> {
    // Whoever has left gave the order up, and hears no more than that money has gone all the same.
    const silent = this.isAwaited(order) ? "paid" : "failed";
    if (state !== silent) this.showToast(desc);
    this.keepStatus(order, state);
    await this.passOn(order, state);
    // Only the server knows how an unclear payment has ended, and its record tells. So it may be open already.
    if (state !== "failed" && before !== "unknown" && this.isAwaited(order)) this._gotoPayRecordDetail(order);
    // Nobody else tells the lists beneath, where somebody may have paid meanwhile.
    if (this.life.closed) events.emit("payResult", true);
  }

  /**
   * For Ruifeng's page this screen has closed by itself. The resident still waits for its outcome, unless they have gone on
   * from the screen beneath.
   */
  protected isAwaited({ payType }: PayOrder): boolean {
    return !this.life.closed || (payType === PayTypeRuifengBankPay && this.top === this.beneath);
  }

  protected keepStatus({ payType }: PayOrder, state: PaymentOutcome["state"]): void {
    if (state === "unknown") return;
    const payStatus = state === "paid" ? PayStatusSuc : PayStatusFail;
    this.store.actions.changePayStatus({ payType, payStatus });
  }

  protected override _wantLawRead(): void {
    this.openScreen(device().os === "android" ? "LawDetailAndroid" : "LawDetailScene");
  }

  protected override _backPage(): void {
    if (!this.params.keyPage) this.store.actions.quitPayScene();
    this.closeScreen();
  }

  protected override renderWays(): ReactNode {
    const { offered, payType, canNotSelect, _checkChanged, channels } = this;
    const { localPayAddtionText, hasNoAccount } = this.state;
    return (
      <>
        <PayWayRows ways={offered} chosen={payType} canNotSelect={canNotSelect} onPress={_checkChanged} />
        {this.takesTransfers && channels.data?.bankName && (
          <LocalPayCell
            account={channels.data}
            checked={payType === PayTypeLocalPay}
            onPress={() => _checkChanged(PayTypeLocalPay)}
            remark={localPayAddtionText}
            onRemark={text => this.setState({ localPayAddtionText: text })}
          />
        )}
        <ConfirmDialog
          _dialogVisible={hasNoAccount}
          _dialogContent="收款账号未设置，请联系管理处"
          _dialogConfirmTitle="知道了"
          _dialogConfirmAction={() => {
            this.setState({ hasNoAccount: false });
            this.leave();
          }}
        />
      </>
    );
  }
}
